/*
 * Builds a cone around the origin, with its base at -height / 2 and its tip at +height / 2. For n
 * sides the vertices are the base centre, n base points, then n + 1 pairs of base point and tip
 * for the side. Normals and texture coordinates follow this order, and GetTriangles relies on it
 * for its indices.
 */
namespace Game.Core;

public static partial class ShapeMesh
{
    public sealed class ConeShape(float height, float radius, MeshPivot meshPivot)
        : Shape("Cone Mesh", new Vector3(radius, height / 2, radius), meshPivot)
    {
        private readonly int _circularSideCount = GetCircularSideCount(radius);

        protected override IEnumerable<Vector3> GetVertices()
        {
            var middle = new Vector3(0, -height / 2, 0);
            var baseRing = Ring(_circularSideCount).Select(direction => middle + direction * radius);
            // The side has its own base points, as its normals point outwards while those of the
            // base point down.
            var side = Ring(_circularSideCount, closed: true)
                .SelectMany(direction => new[] { middle + direction * radius, -middle });
            return [middle, .. baseRing, .. side];
        }

        protected override Vector3[] GetNormals() =>
        [
            .. Enumerable.Repeat(-Vector3.UnitY, _circularSideCount + 1),
            .. Ring(_circularSideCount, closed: true).SelectMany(direction => new[] { direction, direction }),
        ];

        protected override int[] GetTriangles()
        {
            var n = _circularSideCount;
            var triangles = new List<int>();
            // The remainder leads the last triangle back to the first ring point: with n = 4 and k
            // = 3 it is 0, 4, 1.
            for (var k = 0; k < n; k++)
                triangles.AddRange([0, k + 1, (k + 1) % n + 1]);
            // Side pairs start at index n + 1, base point first: with n = 4, k = 0 gives 5, 6, 7
            // and k = 3 gives 11, 12, 5.
            for (var k = 0; k < n; k++)
                triangles.AddRange([n + 1 + 2 * k, n + 2 + 2 * k, n + 1 + 2 * ((k + 1) % n)]);
            return [.. triangles];
        }

        protected override Vector2[] GetUVs()
        {
            var n = _circularSideCount;
            // On the side, u runs from 0 to 1 around the cone and v from base to tip. The cast
            // avoids whole-number division: j = 1 of n = 4 gives 0.25, not 0.
            return
            [
                new(0.5f, 0.5f),
                .. Ring(n).Select(direction => new Vector2(direction.X, direction.Z)),
                .. Enumerable.Range(0, n + 1).SelectMany(j => new Vector2[] { new((float)j / n, 0), new((float)j / n, 1) }),
            ];
        }
    }
}
