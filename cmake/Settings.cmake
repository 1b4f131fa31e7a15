set(CMAKE_CXX_STANDARD 20)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_CXX_EXTENSIONS OFF)
set(CMAKE_EXPORT_COMPILE_COMMANDS ON)
add_compile_options(-Wall -Wextra -Wno-missing-field-initializers)
if(CMAKE_CXX_COMPILER_ID STREQUAL GNU)
    add_compile_options(-Wno-subobject-linkage)   # in a joined unit it takes every source for a header
    add_compile_options(-Wno-maybe-uninitialized)   # mere guesses at -O1
    if(CMAKE_CXX_COMPILER_VERSION VERSION_LESS 13)
        add_compile_options(-Wno-restrict)   # GCC 12 sees overlaps in "text" + std::string
    else()
        add_compile_options(-Wno-dangling-reference)   # GCC 13 takes every reference that a temporary hands out for its own
    endif()
endif()

# A compiler takes up to 640 MB, and a worker that makes pictures runs beside each of them. Without room for all of
# them the machine would stand still.
cmake_host_system_information(RESULT megabytes QUERY TOTAL_PHYSICAL_MEMORY)
math(EXPR compilers "(${megabytes} + 750) / 1500")
set_property(GLOBAL PROPERTY JOB_POOLS compilers=${compilers})
set(CMAKE_JOB_POOL_COMPILE compilers)

find_program(CCACHE ccache)
if(CCACHE)
    set(CMAKE_CXX_COMPILER_LAUNCHER ${PROJECT_SOURCE_DIR}/cmake/cached)
endif()

find_program(MOLD mold)
if(MOLD)
    add_link_options(-fuse-ld=mold)
endif()

# Most of the app decides a few things in a step, and is optimised lightly, which takes half the time to compile.
# The folders that work through pixels, samples and vertices get all the compiler has.
set(PIXEL_FOLDERS "^src-(Platform|Brastel-Assets|ColoringApp-SceneInfra)")
set(PIXEL_OPTIMISATION -O0)
set(CMAKE_CXX_FLAGS_RELEASE "-O1 -DNDEBUG")
if(CMAKE_BUILD_TYPE STREQUAL Release)
    set(PIXEL_OPTIMISATION -O3)
endif()

if(QUILLAMORE_SANITIZERS)
    add_compile_options(-fsanitize=address,undefined -fno-sanitize-recover=undefined -fno-omit-frame-pointer)
    set(CMAKE_CXX_FLAGS_DEBUG "-g1")   # lines in reports, and a quicker build
    set(PIXEL_OPTIMISATION -O1)
    add_link_options(-fsanitize=address,undefined)
endif()
