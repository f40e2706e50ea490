using System.Numerics;
using System.Runtime.InteropServices;
using Engine.UI;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// The surface that everything is drawn on. It collects textured triangles and draws them with as few calls as their order allows:
/// one for each change of texture, blend mode or clipping. It allocates nothing while drawing.
/// </summary>
public sealed class Canvas
{
    private const int MostVertices = ushort.MaxValue;

    // Most of this memory is never used, so it isn't cleared. Pinned, it lies apart from the objects whose number makes the garbage collector run.
    private readonly Vector2[] positions = GC.AllocateUninitializedArray<Vector2>(MostVertices, pinned: true);
    private readonly Vector2[] coordinates = GC.AllocateUninitializedArray<Vector2>(MostVertices, pinned: true);
    private readonly Color32[] colors = GC.AllocateUninitializedArray<Color32>(MostVertices, pinned: true);
    private readonly ushort[] indices = GC.AllocateUninitializedArray<ushort>(MostVertices * 3, pinned: true);
    private int vertexCount;
    private int indexCount;
    private Texture? texture;
    private BlendMode blend;
    private bool flat;

    internal Canvas(SKCanvas target) => Target = target;

    /// <summary>From the space in which things are drawn (usually the world) to the target's units.</summary>
    internal Matrix3x2 View { get; set; } = Matrix3x2.Identity;

    /// <summary>The visible area in the target's units. Everything outside is skipped.</summary>
    internal Rect Visible { get; set; }

    /// <summary>Multiplied with the opacity of everything.</summary>
    internal float Alpha { get; set; } = 1;

    /// <summary>Draws in grey, for disabled elements. Call <see cref="Flush"/> before changing it.</summary>
    internal bool Greyed { get; set; }

    /// <summary>The graphics card's context; null when drawing in memory.</summary>
    internal GRContext? Card { get; init; }

    /// <summary>The graphics library's canvas. Call <see cref="Flush"/> before drawing on it directly.</summary>
    internal SKCanvas Target { get; set; }

    /// <summary>Adds a picture, or a part of one, in a rectangle of the object's own space; y points up in both.</summary>
    /// <param name="part">Part of the texture, from (0, 0) in the lower left to (1, 1) in the upper right.</param>
    internal void AddQuad(Texture picture, BlendMode mode, Rect area, Rect part, in Matrix3x2 toWorld, Color32 color)
    {
        var toTarget = toWorld * View;
        var a = Vector2.Transform(new Vector2(area.X, area.Y), toTarget);
        var b = Vector2.Transform(new Vector2(area.X, area.FarY), toTarget);
        var c = Vector2.Transform(new Vector2(area.Right, area.FarY), toTarget);
        var d = Vector2.Transform(new Vector2(area.Right, area.Y), toTarget);
        if (IsOutside(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d))))
            return;

        Prepare(picture, mode, 4, 6);
        var at = vertexCount;
        positions[at] = a;
        positions[at + 1] = b;
        positions[at + 2] = c;
        positions[at + 3] = d;
        coordinates[at] = new Vector2(part.X, part.Y);
        coordinates[at + 1] = new Vector2(part.X, part.FarY);
        coordinates[at + 2] = new Vector2(part.Right, part.FarY);
        coordinates[at + 3] = new Vector2(part.Right, part.Y);
        colors.AsSpan(at, 4).Fill(color);
        var index = indices.AsSpan(indexCount, 6);
        index[0] = (ushort)at;
        index[1] = (ushort)(at + 1);
        index[2] = (ushort)(at + 2);
        index[3] = (ushort)at;
        index[4] = (ushort)(at + 2);
        index[5] = (ushort)(at + 3);
        vertexCount += 4;
        indexCount += 6;
    }

    /// <param name="flat">Uses only the outline of the picture, filled with the colour.</param>
    internal void AddMesh(Mesh mesh, Texture picture, BlendMode mode, in Matrix3x2 toWorld, Color32 color, bool flat = false)
    {
        if (mesh.IndexCount == 0)
            return;

        Prepare(picture, mode, mesh.VertexCount, mesh.IndexCount, flat);
        var toTarget = toWorld * View;
        var smallest = new Vector2(float.MaxValue);
        var largest = new Vector2(float.MinValue);
        var corners = mesh.Positions;
        var placed = positions.AsSpan(vertexCount, corners.Length);
        for (var i = 0; i < corners.Length; i++)
        {
            var place = Vector2.Transform(corners[i], toTarget);
            smallest = Vector2.Min(smallest, place);
            largest = Vector2.Max(largest, place);
            placed[i] = place;
        }

        if (IsOutside(smallest, largest))
            return;

        if (Card != null && picture.GrowingSource is { } source)
            source.NoteSize(ScaleOf(mesh, placed, picture));
        mesh.TextureCoordinates.CopyTo(coordinates.AsSpan(vertexCount));
        var tints = colors.AsSpan(vertexCount, corners.Length);
        mesh.Colors.CopyTo(tints);
        if (color != Color32.White)
        {
            foreach (ref var tint in tints)
                tint *= color;
        }

        var index = indices.AsSpan(indexCount, mesh.IndexCount);
        var triangles = mesh.Triangles;
        for (var i = 0; i < triangles.Length; i++)
            index[i] = (ushort)(triangles[i] + vertexCount);
        vertexCount += corners.Length;
        indexCount += triangles.Length;
    }

    /// <summary>What is drawn within the bounds of the mesh until <see cref="EndFaint"/> is blended as one picture with this opacity.</summary>
    internal void BeginFaint(Mesh mesh, in Matrix3x2 toWorld, float alpha)
    {
        Flush();
        var toTarget = toWorld * View;
        var (smallest, largest) = (new Vector2(Visible.Right, Visible.FarY), new Vector2(Visible.X, Visible.Y));
        foreach (var corner in mesh.Positions)
        {
            var place = Vector2.Transform(corner, toTarget);
            (smallest, largest) = (Vector2.Min(smallest, place), Vector2.Max(largest, place));
        }

        using var paint = new SKPaint { ColorF = new SKColorF(1, 1, 1, alpha) };
        Target.SaveLayer(new SKRect(smallest.X, smallest.Y, largest.X, largest.Y), paint);
    }

    internal void EndFaint()
    {
        Flush();
        Target.Restore();
    }

    /// <summary>Draws what was collected.</summary>
    internal void Flush()
    {
        if (indexCount > 0 && texture is { IsDisposed: false })
        {
            if (texture.IsReady)
            {
                DrawTriangles(texture.PaintFor(blend, Greyed, Card));
            }
            else
            {
                texture.ComeBack();
                UIPackages.MissedPicture |= !texture.MayComeLate;
            }
        }

        vertexCount = indexCount = 0;
    }

    private bool IsOutside(Vector2 smallest, Vector2 largest) =>
        largest.X < Visible.X || largest.Y < Visible.Y || smallest.X > Visible.Right || smallest.Y > Visible.FarY;

    /// <summary>
    /// How many window pixels a pixel of the picture covers, taken over the whole mesh: a single part may grow for a moment.
    /// </summary>
    private float ScaleOf(Mesh mesh, ReadOnlySpan<Vector2> placed, Texture picture)
    {
        var (covered, drawn) = (0f, 0f);
        var triangles = mesh.Triangles;
        var pixels = mesh.TextureCoordinates;
        for (var i = 0; i < triangles.Length; i += 3)
        {
            var (a, b, c) = (triangles[i], triangles[i + 1], triangles[i + 2]);
            covered += Math.Abs(Cross(placed[b] - placed[a], placed[c] - placed[a]));
            drawn += Math.Abs(Cross(pixels[b] - pixels[a], pixels[c] - pixels[a]));
        }

        var toWindow = Target.TotalMatrix;
        var scale = Math.Abs(toWindow.ScaleX * toWindow.ScaleY - toWindow.SkewX * toWindow.SkewY);
        return drawn == 0 ? 0 : covered * scale / (drawn * picture.Width * picture.Height);

        static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
    }

    private void Prepare(Texture picture, BlendMode mode, int moreVertices, int moreIndices, bool isFlat = false)
    {
        var fits = vertexCount + moreVertices <= MostVertices && indexCount + moreIndices <= indices.Length;
        if (fits && texture == picture && blend == mode && flat == isFlat)
            return;

        Flush();
        texture = picture;
        blend = mode;
        flat = isFlat;
    }

    // The library's own wrapper allocates an object for every batch.
    private unsafe void DrawTriangles(SKPaint paint)
    {
        fixed (Vector2* places = positions, pixels = coordinates)
        fixed (Color32* tints = colors)
        fixed (ushort* corners = indices)
        {
            var vertices = sk_vertices_make_copy(0, vertexCount, places, pixels, tints, indexCount, corners);
            if (vertices == 0)
                return;

            sk_canvas_draw_vertices(Target.Handle, vertices, (int)(flat ? SKBlendMode.DstIn : SKBlendMode.Modulate), paint.Handle);
            sk_vertices_unref(vertices);
        }
    }

    [DllImport("libSkiaSharp")]
    private static extern unsafe nint sk_vertices_make_copy(
        int mode, int vertexCount, Vector2* positions, Vector2* coordinates, Color32* colors, int indexCount, ushort* indices);

    [DllImport("libSkiaSharp")]
    private static extern void sk_canvas_draw_vertices(nint canvas, nint vertices, int mode, nint paint);

    [DllImport("libSkiaSharp")]
    private static extern void sk_vertices_unref(nint vertices);
}
