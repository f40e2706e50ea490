/*
 * Adds corner colours and a framed rectangle to the coloured node. DrawRect allocates twenty
 * vertices, four for each of five quads, and fills in positions, texture coordinates, colours and
 * triangles before it calls UpdateMesh. The quads must share one corner order, because
 * FillTriangles repeats the same index pattern for each.
 */
namespace Game.UI;

partial class CCNodeColor
{
    /// <summary>Colours for the corners in turn, instead of <see cref="fillColor"/>.</summary>
    public Color[]? allColors
    {
        set
        {
            _allColors = value;
            _meshDirty = true;
        }
    }

    public static CCNodeColor nodeColor(Color color, Vector2 contentSize) => nodeColor(color, contentSize.X, contentSize.Y);

    public static CCNodeColor nodeColor(Color color, Vector3 position, float width, float height) =>
        nodeColor(color, new Rect(position.X, position.Y, width, height));

    /// <summary>Draws a filled rectangle with a frame, below the node's position.</summary>
    public void DrawRect(Rect vertRect, float lineSize, Color lineColor, Color fillColor, Color[]? allColors)
    {
        if (lineSize == 0)
            return;

        var (width, height) = (vertRect.Width, vertRect.Height);
        Alloc(20);
        // The left and right strips take the full height, the other two only the width between
        // them, so nothing overlaps: 100 by 50 with lines of 2 leaves an inside of 96 by 46.
        FillVerts(0, new Rect(0, 0, lineSize, height));
        FillVerts(4, new Rect(width - lineSize, 0, lineSize, height));
        FillVerts(8, new Rect(lineSize, 0, width - 2 * lineSize, lineSize));
        FillVerts(12, new Rect(lineSize, height - lineSize, width - 2 * lineSize, lineSize));
        FillVerts(16, new Rect(lineSize, lineSize, width - 2 * lineSize, height - 2 * lineSize));
        for (var quad = 0; quad < 20; quad += 4)
            FillUV(quad, new Rect(0, 0, 1, 1));
        FillColors(lineColor);
        // Vertices 16 to 19 are the inside, coloured after FillColors so that the line colour
        // doesn't cover them.
        colors.AsSpan(16).Fill(fillColor);
        UseCornerColors(allColors);
        FillTriangles();
        UpdateMesh();
    }

    public void FillVerts(int index, Rect rect)
    {
        // Heights are negated since the rectangle counts downwards; the order is bottom left, top
        // left, top right, bottom right.
        vertices[index] = new Vector2(rect.X, -rect.FarY);
        vertices[index + 1] = new Vector2(rect.X, -rect.Y);
        vertices[index + 2] = new Vector2(rect.Right, -rect.Y);
        vertices[index + 3] = new Vector2(rect.Right, -rect.FarY);
    }

    public void FillUV(int index, Rect rect)
    {
        uv[index] = new Vector2(rect.X, rect.Y);
        uv[index + 1] = new Vector2(rect.X, rect.FarY);
        uv[index + 2] = new Vector2(rect.Right, rect.FarY);
        uv[index + 3] = new Vector2(rect.Right, rect.Y);
    }

    /// <summary>Makes two triangles of each four corners.</summary>
    public void FillTriangles()
    {
        AllocTriangleArray(vertices.Length / 2 * 3);
        // Index 7, for example, belongs to the second quad and becomes 4 + TRIANGLES[1].
        for (var i = 0; i < triangles.Length; i++)
            triangles[i] = i / 6 * 4 + TRIANGLES[i % 6];
    }

    public void FillTriangles(int[] triangles) => this.triangles = triangles;

    public void ClearMesh()
    {
        vertCount = 0;
        mesh.Clear();
    }
}
