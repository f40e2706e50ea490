/*
 * Builds a cylinder from two lids and a side cut into 100 bands. GetVertices fixes the index
 * layout for a ring of n sides: 0 is the bottom centre, 1 to n its ring, n + 1 the top centre, n +
 * 2 to 2n + 1 its ring, then 101 side rows of n + 1 points. GetNormals and GetUVs emit their
 * values in this same order and GetTriangles computes its indices from it, so a change to one
 * needs the others.
 */
namespace Game.Core;

public static partial class ShapeMesh
{
    /// <summary>A cylinder whose side has many rows, so that it can be bent.</summary>
    public sealed class CylinderShape(float height, float radius, MeshPivot meshPivot)
        : Shape("Cylinder Mesh", new Vector3(radius, height / 2, radius), meshPivot)
    {
        private const int _heightSubsection = 100;
        /// <summary>
        /// Radius 1 gives 63 sides: 6.283 / 0.1 is 62.8, rounded.
        /// </summary>
        private readonly int _circularSideCount = GetCircularSideCount(radius);

        protected override IEnumerable<Vector3> GetVertices()
        {
            var top = new Vector3(0, height / 2, 0);
            var ring = Ring(_circularSideCount).Select(direction => direction * radius).ToArray();
            // Each side row repeats its first point at the end, so the seam can carry both u = 0
            // and u = 1.
            var closed = Ring(_circularSideCount, closed: true).Select(direction => direction * radius).ToArray();
            return
            [
                -top, .. ring.Select(point => point - top),
                top, .. ring.Select(point => point + top),
                .. Rows().SelectMany(row => closed.Select(point => point + top * (2 * row - 1))),
            ];
        }

        protected override Vector3[] GetNormals()
        {
            var side = Ring(_circularSideCount, closed: true);
            return
            [
                .. Enumerable.Repeat(-Vector3.UnitY, _circularSideCount + 1),
                .. Enumerable.Repeat(Vector3.UnitY, _circularSideCount + 1),
                .. Rows().SelectMany(_ => side),
            ];
        }

        protected override int[] GetTriangles()
        {
            var n = _circularSideCount;
            var triangles = new List<int>();
            for (var k = 1; k < n; k++)
                triangles.AddRange([0, k, k + 1]);
            triangles.AddRange([0, n, 1]);
            // Wound the opposite way to the bottom lid, so that the two lids face opposite
            // directions.
            for (var k = n + 2; k <= 2 * n; k++)
                triangles.AddRange([n + 1, k + 1, k]);
            triangles.AddRange([n + 1, n + 2, 2 * n + 1]);

            for (var i = 0; i < _heightSubsection; i++)
            {
                for (var j = 0; j < n; j++)
                {
                    // With n = 63 the side starts at 128, and the point above 128 is 192. The
                    // repeated last point lets j + 1 reach n without wrapping.
                    var below = 2 * n + 2 + i * (n + 1) + j;
                    var above = below + n + 1;
                    triangles.AddRange([below, above, above + 1, above + 1, below + 1, below]);
                }
            }
            return [.. triangles];
        }

        protected override Vector2[] GetUVs()
        {
            var n = _circularSideCount;
            var middle = new Vector2(0.5f);
            var lid = Ring(n).Select(direction => middle + new Vector2(direction.X, direction.Z) / 2).Prepend(middle).ToArray();
            return
            [
                .. lid, .. lid,
                .. Rows().SelectMany(row => Enumerable.Range(0, n + 1).Select(j => new Vector2((float)j / n, row))),
            ];
        }

        /// <summary>Heights of the rows, from 0 at the bottom to 1 at the top.</summary>
        private static IEnumerable<float> Rows() =>
            Enumerable.Range(0, _heightSubsection + 1).Select(i => (float)i / _heightSubsection);
    }
}
