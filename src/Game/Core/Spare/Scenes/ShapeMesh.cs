namespace Game.Core;

/// <summary>Computed meshes: boxes, planes, cones and cylinders.</summary>
public static partial class ShapeMesh
{
    /// <summary>The point of the shape that lies at the origin.</summary>
    public enum MeshPivot { CENTER, TOP, BOTTOM, LEFT, RIGHT, FRONT, BACK }

    /// <summary>A three-dimensional shape. Each part of it is computed when it is first needed, and kept.</summary>
    public abstract class Shape(string meshName, Vector3 halfSize, MeshPivot meshPivot)
    {
        private readonly string _meshName = meshName;
        private Vector3[]? _vertices;
        private Vector3[]? _normals;
        private int[]? _triangles;
        private Vector2[]? _uvs;
        private Mesh? _shapeMesh;

        public MeshPivot MeshPivot { get; } = meshPivot;
        public Vector3[] Vertices => _vertices ??= PlacedVertices();
        public Vector3[] Normals => _normals ??= GetNormals();

        /// <summary>Three indices for each triangle.</summary>
        public int[] Triangles => _triangles ??= GetTriangles();

        public Vector2[] UVs => _uvs ??= GetUVs();

        /// <summary>The shape as a flat mesh for the battlefield: seen from the front, without depth.</summary>
        public Mesh ShapeMesh => _shapeMesh ??= GenerateMesh();

        public Mesh GenerateMesh()
        {
            (_vertices, _normals, _triangles, _uvs) = (PlacedVertices(), GetNormals(), GetTriangles(), GetUVs());
            var mesh = new Mesh { Name = _meshName };
            mesh.Set(Array.ConvertAll(_vertices, vertex => new Vector2(vertex.X, vertex.Y)), _uvs, _triangles, []);
            return mesh;
        }

        /// <summary>The number of sides at which each is about as long as <paramref name="arcLen"/>.</summary>
        public static int GetCircularSideCount(float radius, float arcLen = 0.1f) =>
            (int)Math.Clamp(MathF.Round(radius * MathF.Tau / arcLen), 3, 3000);

        /// <summary>The corners relative to the centre of the shape.</summary>
        protected abstract IEnumerable<Vector3> GetVertices();

        protected abstract Vector3[] GetNormals();

        protected abstract int[] GetTriangles();

        protected abstract Vector2[] GetUVs();

        private Vector3[] PlacedVertices()
        {
            var offset = halfSize * MeshPivot switch
            {
                MeshPivot.TOP => Vector3.UnitY,
                MeshPivot.BOTTOM => -Vector3.UnitY,
                MeshPivot.LEFT => -Vector3.UnitX,
                MeshPivot.RIGHT => Vector3.UnitX,
                MeshPivot.FRONT => Vector3.UnitZ,
                MeshPivot.BACK => -Vector3.UnitZ,
                _ => Vector3.Zero,
            };
            return [.. GetVertices().Select(vertex => vertex - offset)];
        }
    }

    // The four corners of a face form two triangles, and each face shows the whole texture.
    private static int[] FaceTriangles(int faces) =>
        [.. Enumerable.Range(0, faces).SelectMany(f => new[] { 4 * f, 4 * f + 1, 4 * f + 2, 4 * f + 2, 4 * f + 3, 4 * f })];

    private static Vector2[] FaceUVs(int faces) =>
        [.. Enumerable.Range(0, faces).SelectMany(_ => new Vector2[] { new(0, 0), new(0, 1), new(1, 1), new(1, 0) })];

    /// <summary>The directions to the corners of a regular ring; with <paramref name="closed"/>, the last one equals the first.</summary>
    private static Vector3[] Ring(int sides, bool closed = false) =>
        [.. Enumerable.Range(0, closed ? sides + 1 : sides).Select(k => FloatConvert.toV3(k % sides * MathF.Tau / sides))];
}
