/*
 * Builds a rectangle as two faces of four corners in the same place, so that each side has its own
 * normals. The shared helpers FaceTriangles and FaceUVs expect four consecutive vertices per face.
 */
namespace Game.Core;

public static partial class ShapeMesh
{
    /// <summary>A flat rectangle on the ground, visible from above and below.</summary>
    public sealed class PlaneShape(float xSize, float zSize, MeshPivot meshPivot = MeshPivot.CENTER)
        : Shape("Plane Mesh", new Vector3(xSize, 0, zSize) / 2, meshPivot)
    {
        protected override IEnumerable<Vector3> GetVertices()
        {
            var (x, z) = (xSize / 2, zSize / 2);
            Vector3[] above = [new(-x, 0, -z), new(-x, 0, z), new(x, 0, z), new(x, 0, -z)];
            // Reversing the corners reverses the winding, which turns the second face downwards.
            return above.Concat(above.AsEnumerable().Reverse());
        }

        protected override Vector3[] GetNormals() =>
            [.. Enumerable.Repeat(Vector3.UnitY, 4), .. Enumerable.Repeat(-Vector3.UnitY, 4)];

        protected override int[] GetTriangles() => FaceTriangles(2);

        protected override Vector2[] GetUVs() => FaceUVs(2);
    }
}
