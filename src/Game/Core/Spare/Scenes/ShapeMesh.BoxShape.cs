/*
 * Builds the corners, normals, triangles and texture coordinates of a box centred on the origin.
 * Corners aren't shared between faces, because each face needs its own normal for hard edges,
 * which makes 6 × 4 = 24 vertices. All the lists must keep the same face order, that of the faces
 * array.
 */
namespace Game.Core;

public static partial class ShapeMesh
{
    /// <summary>A box with hard edges: four corners for each face.</summary>
    public sealed class BoxShape(float xSize, float ySize, float zSize, MeshPivot meshPivot)
        : Shape("Box Mesh", new Vector3(xSize, ySize, zSize) / 2, meshPivot)
    {
        // Bottom, top, left, right, front, back.
        private static readonly Vector3[] faces =
            [-Vector3.UnitY, Vector3.UnitY, -Vector3.UnitX, Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ];

        /// <summary>
        /// One row per face, in the order of faces, with only the signs of each corner. GetVertices
        /// scales them by half the size: (1, -1, 1) in a 2 × 4 × 6 box becomes (1, -2, 3).
        /// </summary>
        private static readonly Vector3[] Corners =
        [
            new(1, -1, -1), new(1, -1, 1), new(-1, -1, 1), new(-1, -1, -1),
            new(-1, 1, -1), new(-1, 1, 1), new(1, 1, 1), new(1, 1, -1),
            new(-1, -1, 1), new(-1, 1, 1), new(-1, 1, -1), new(-1, -1, -1),
            new(1, -1, -1), new(1, 1, -1), new(1, 1, 1), new(1, -1, 1),
            new(1, -1, 1), new(1, 1, 1), new(-1, 1, 1), new(-1, -1, 1),
            new(-1, -1, -1), new(-1, 1, -1), new(1, 1, -1), new(1, -1, -1),
        ];

        protected override IEnumerable<Vector3> GetVertices() =>
            Corners.Select(corner => corner * new Vector3(xSize, ySize, zSize) / 2);

        protected override Vector3[] GetNormals() => [.. faces.SelectMany(normal => Enumerable.Repeat(normal, 4))];

        protected override int[] GetTriangles() => FaceTriangles(faces.Length);

        protected override Vector2[] GetUVs() => FaceUVs(faces.Length);
    }
}
