using System.Numerics;

namespace Engine.Drawing;

/// <summary>
/// Triangles that are computed, often anew in every frame. Write into the spans; nothing is allocated while the numbers of corners
/// and triangles don't grow.
/// </summary>
public sealed class Mesh
{
    private Vector2[] positions = [];
    private Vector2[] textureCoordinates = [];
    private Color32[] colors = [];
    private ushort[] triangles = [];

    public string Name { get; set; } = "";

    public int VertexCount { get; private set; }

    /// <summary>Three for each triangle.</summary>
    public int IndexCount { get; private set; }

    /// <summary>Corners in the object's own space, in units.</summary>
    public Span<Vector2> Positions => positions.AsSpan(0, VertexCount);

    /// <summary>Where each corner lies on the texture, from (0, 0) in the lower left to (1, 1) in the upper right.</summary>
    public Span<Vector2> TextureCoordinates => textureCoordinates.AsSpan(0, VertexCount);

    /// <summary>Multiplied with the texture.</summary>
    public Span<Color32> Colors => colors.AsSpan(0, VertexCount);

    public Span<ushort> Triangles => triangles.AsSpan(0, IndexCount);

    /// <summary>Sets the numbers of corners and indices. Write all of the spans afterwards: their contents are undefined.</summary>
    public void Resize(int vertexCount, int indexCount)
    {
        if (vertexCount is < 0 or > ushort.MaxValue)
            throw new ArgumentOutOfRangeException(nameof(vertexCount), vertexCount, "a mesh has at most 65,535 corners");

        if (positions.Length < vertexCount)
        {
            var room = Math.Max(vertexCount, positions.Length * 2);
            Array.Resize(ref positions, room);
            Array.Resize(ref textureCoordinates, room);
            Array.Resize(ref colors, room);
        }

        if (triangles.Length < indexCount)
            Array.Resize(ref triangles, Math.Max(indexCount, triangles.Length * 2));
        VertexCount = vertexCount;
        IndexCount = indexCount;
    }

    public void Clear() => Resize(0, 0);

    /// <summary>Copies a whole mesh. Missing texture coordinates are (0, 0), missing colours white.</summary>
    public void Set(
        ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> coordinates, ReadOnlySpan<int> indices, ReadOnlySpan<Color32> tints)
    {
        Resize(corners.Length, indices.Length / 3 * 3);
        corners.CopyTo(Positions);
        TextureCoordinates.Clear();
        coordinates[..Math.Min(coordinates.Length, corners.Length)].CopyTo(TextureCoordinates);
        Colors.Fill(Color32.White);
        tints[..Math.Min(tints.Length, corners.Length)].CopyTo(Colors);
        for (var i = 0; i < IndexCount; i++)
        {
            if ((uint)indices[i] >= (uint)corners.Length)
                throw new ArgumentException($"the mesh '{Name}' has a triangle to corner {indices[i]} of {corners.Length}");

            triangles[i] = (ushort)indices[i];
        }
    }
}
