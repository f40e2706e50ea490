/*
 * Turns the visible slots of a figure into one mesh of quads, from back to front, in the figure's
 * space. Build counts the pictures, resizes the mesh to fit them exactly and then fills it, with
 * IsSeen deciding in both passes.
 */
using System.Numerics;
using Engine.Drawing;

namespace Engine.Figures;

/// <summary>Writes the pictures of a figure into one mesh.</summary>
internal static class FigureMesh
{
    public static void Build(Mesh mesh, Slot[] slots, int[]? order, float opacity)
    {
        var pictures = 0;
        foreach (var slot in slots)
        {
            if (IsSeen(slot, opacity))
                pictures++;
        }

        mesh.Resize(pictures * 4, pictures * 6);
        var positions = mesh.Positions;
        var coordinates = mesh.TextureCoordinates;
        var colors = mesh.Colors;
        var triangles = mesh.Triangles;
        var at = 0;
        for (var i = 0; i < slots.Length; i++)
        {
            // The order must hold each slot number once, since the count above took each slot
            // once.
            var slot = slots[order?[i] ?? i];
            if (!IsSeen(slot, opacity))
                continue;

            var toFigure = slot.Bone.ToFigure;
            var color = slot.Color;
            Color32 tint = color.WithAlpha(color.A * opacity);
            for (var corner = 0; corner < 4; corner++)
            {
                positions[at + corner] = Vector2.Transform(slot.Shown!.Corners[corner], toFigure);
                coordinates[at + corner] = slot.Shown.TextureCorners[corner];
                colors[at + corner] = tint;
            }

            // The two triangles share a diagonal: the second picture, with at = 4, fills indices 6
            // to 11 with 4, 5, 6 and 4, 6, 7.
            var index = triangles.Slice(at / 4 * 6, 6);
            index[0] = index[3] = (ushort)at;
            index[1] = (ushort)(at + 1);
            index[2] = index[4] = (ushort)(at + 2);
            index[5] = (ushort)(at + 3);
            at += 4;
        }
    }

    private static bool IsSeen(Slot slot, float opacity) =>
        slot.Shown is { TextureCorners.Length: > 0 } && opacity * slot.Color.A > 0.002f;
}
