# content: makes the package that the programs run from, with the recipes in content/. It is asked on every build,
# because it alone knows what changed, and answers at once when nothing did.
find_program(NODE node REQUIRED)
set(node_modules ${PROJECT_SOURCE_DIR}/node_modules/.package-lock.json)   # npm writes it last

add_custom_command(
    OUTPUT ${node_modules}
    COMMAND ${PROJECT_SOURCE_DIR}/scripts/install-node-packages
    DEPENDS ${PROJECT_SOURCE_DIR}/package-lock.json
    COMMENT "Installing node's packages"
    USES_TERMINAL)

add_custom_target(content ALL
    COMMAND ${NODE} ${PROJECT_SOURCE_DIR}/tools/contentkit/contentkit.js ${PROJECT_BINARY_DIR}/package
    DEPENDS ${node_modules}
    COMMENT "Making pictures, sounds and data.xml"
    USES_TERMINAL)

file(GLOB kit_tests CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/tools/contentkit/tests/*.test.js)
add_test(NAME contentkit COMMAND ${NODE} --test ${kit_tests})
set_tests_properties(contentkit PROPERTIES ENVIRONMENT QUILLAMORE_PACKAGE=${PROJECT_BINARY_DIR}/package)
