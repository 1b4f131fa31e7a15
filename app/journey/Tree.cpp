/*
 * Writes a display object and everything below it to standard output, one line per object, by a
 * depth-first walk in which each parent comes before its children.
 */
#include "Tree.h"

#include "Things.h"

#include "Platform/Display/TextField.h"

#include <cstdio>

using namespace Platform;

void PrintTree(const DisplayObject& object, int depth) {
    // The empty string is padded to twice the depth, so an object at depth 3 starts six columns
    // in.
    std::printf("%*s%s", depth * 2, "", object.ClassName().c_str());
    if (!object.name().empty())
        std::printf(" \"%s\"", object.name().c_str());
    if (const std::string texture = TextureNameOf(object); !texture.empty())
        std::printf(" texture:%s", texture.c_str());
    if (const auto* field = dynamic_cast<const TextField*>(&object))
        std::printf(" text:%s", field->text().c_str());
    const Rectangle bounds = object.StageBounds();
    std::printf(" %.0f,%.0f %.0fx%.0f%s%s", bounds.x, bounds.y, bounds.width, bounds.height,
                object.visible() ? "" : " invisible", object.touchable() ? "" : " untouchable");
    if (object.alpha() < 1)
        std::printf(" alpha %.2f", object.alpha());
    std::printf("\n");
    // An object that is no Container ends the recursion here.
    if (const auto* container = dynamic_cast<const Container*>(&object))
        for (const Ref<DisplayObject>& child : container->children())
            PrintTree(*child, depth + 1);
}
