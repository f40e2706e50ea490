/*
 * Builds a coloured mesh from an outline and redraws it only when something changed. Setting the
 * box, points, fill colour or opacity merely marks the mesh as dirty, and the next update passes
 * the stored values to DrawPolygon, so several changes cost one rebuild. DrawPolygon sizes the
 * shared arrays, fills in corners, triangles and colours, and hands them to the mesh last.
 * Outlines have y pointing down, vertices have it pointing up.
 */
namespace Game.UI;

/// <summary>An area of one colour, or with a colour for each corner: for example a dark veil over the field.</summary>
public partial class CCNodeColor : CCNode
{
    // Triangles of a rectangle, of a frame that stretches with four by four corners, and of eight around corner 4.
    public static readonly int[] TRIANGLES = [0, 1, 2, 2, 3, 0];

    /// <summary>
    /// Corners are numbered row by row, four to a row, so the first cell has corners 0, 1, 5 and 4.
    /// Nine cells of two triangles give 54 indices.
    /// </summary>
    public static readonly int[] TRIANGLES_9_GRID =
    [
        4, 0, 1, 1, 5, 4, 5, 1, 2, 2, 6, 5, 6, 2, 3, 3, 7, 6,
        8, 4, 5, 5, 9, 8, 9, 5, 6, 6, 10, 9, 10, 6, 7, 7, 11, 10,
        12, 8, 9, 9, 13, 12, 13, 9, 10, 10, 14, 13, 14, 10, 11, 11, 15, 14,
    ];

    /// <summary>
    /// The ring around corner 4 runs 0, 5, 1, 6, 2, 7, 3, 8 and back to 0; each neighbouring pair
    /// forms a triangle with 4.
    /// </summary>
    public static readonly int[] TRIANGLES_4_GRID =
    [
        4, 0, 5, 4, 5, 1, 4, 1, 6, 4, 6, 2, 4, 2, 7, 4, 7, 3, 4, 3, 8, 4, 8, 0,
    ];

    private readonly List<int> sRestIndices = [];
    private Rect _box;
    private Vector2[]? _points;
    private Color _fillColor = Color.Clear;
    private Color[]? _allColors;
    private bool _meshDirty;

    public MeshRenderer meshRenderer { get; private set; } = null!;

    public Mesh mesh { get; } = new();

    public Vector2[] vertices { get; private set; } = [];

    public Vector2[] uv { get; private set; } = [];

    public Color32[] colors { get; private set; } = [];

    public int[] triangles { get; private set; } = [];

    public int vertCount { get; private set; }

    /// <summary>The area as a rectangle, from its lower left corner.</summary>
    public Rect box
    {
        get => _box;
        set
        {
            _box = value;
            // An outline has its y axis pointing down.
            points = [new(value.X, -value.Y), new(value.X, -value.FarY), new(value.Right, -value.FarY), new(value.Right, -value.Y)];
        }
    }

    /// <summary>The area as a convex outline, counter-clockwise with y pointing down.</summary>
    public Vector2[]? points
    {
        // Keeps the array itself, so a later change to its elements does not mark the mesh as
        // dirty. With null or fewer than three points the mesh keeps its last shape.
        set
        {
            _points = value;
            _meshDirty = true;
        }
    }

    public Color fillColor
    {
        get => _fillColor;
        set
        {
            _fillColor = value;
            _meshDirty = true;
        }
    }

    public static CCNodeColor nodeColor(Color color, Rect box)
    {
        var made = Spawn<CCNodeColor>("NodeColor");
        made.box = box;
        made.fillColor = color;
        return made;
    }

    public static CCNodeColor nodeColor(Color color, float width, float height) => nodeColor(color, new Rect(0, 0, width, height));

    public override void update(float dt)
    {
        if (!_meshDirty)
            return;

        _meshDirty = false;
        if (_points != null)
            DrawPolygon(_points, _fillColor, _allColors);
    }

    public void DrawPolygon(Vector2[] points, Color fillColor, Color[]? allColors)
    {
        var count = points.Length;
        if (count < 3)
            return;

        Alloc(count);
        for (var i = 0; i < count; i++)
            vertices[i] = new Vector2(points[i].X, -points[i].Y);
        // Cutting n corners into triangles gives n - 2 of them, so a rectangle needs 3 * 4 - 6 = 6
        // indices.
        AllocTriangleArray(3 * count - 6);
        FillOutline(points);
        FillColors(fillColor);
        UseCornerColors(allColors);
        UpdateMesh();
    }

    /// <summary>Sets the number of corners.</summary>
    public void Alloc(int vertCount)
    {
        // The parameter hides the property of the same name, which changes only in UpdateMesh.
        if (vertices.Length == vertCount)
            return;

        vertices = new Vector2[vertCount];
        uv = new Vector2[vertCount];
        colors = new Color32[vertCount];
    }

    public void AllocTriangleArray(int requestSize)
    {
        // The static tables are shared by all nodes and must not be written to, so they are
        // replaced even if their length fits.
        if (triangles.Length != requestSize || triangles == TRIANGLES || triangles == TRIANGLES_9_GRID || triangles == TRIANGLES_4_GRID)
            triangles = new int[requestSize];
    }

    public void FillColors(Color color) => Array.Fill(colors, color);

    public void UpdateMesh()
    {
        vertCount = vertices.Length;
        // Multiplies the alpha in place: 200 at an opacity of 0.5 becomes 100. The colours must be
        // filled anew before each call, or the opacity counts twice.
        foreach (ref var corner in colors.AsSpan())
            corner = corner.WithAlpha((byte)(displayColor.A * corner.A));
        mesh.Set(vertices, uv, triangles, colors);
    }

    protected override void OnCreated()
    {
        initialize();
        render = meshRenderer = go.GetOrAdd<MeshRenderer>();
        meshRenderer.Mesh = mesh;
    }

    /// <summary>Opacity is part of the corners' colours, so they are written anew.</summary>
    protected override void ShowOpacity(float opacity) => _meshDirty = true;

    /// <summary>Divides the outline into triangles by cutting off one convex corner after the other.</summary>
    private void FillOutline(Vector2[] points)
    {
        // If no ear is found, the cutting stops early, and the unused indices stay 0 and draw
        // nothing.
        Array.Clear(triangles);
        sRestIndices.Clear();
        for (var i = 0; i < points.Length; i++)
            sRestIndices.Add(i);
        var at = 0;
        while (sRestIndices.Count > 3 && FindEar() is >= 0 and var ear)
        {
            AddTriangle(ear);
            // Removes the ear's middle corner. For a rectangle, ear 0 gives triangle 0, 1, 2 and
            // leaves 0, 2, 3 for the last one.
            sRestIndices.RemoveAt((ear + 1) % sRestIndices.Count);
        }

        AddTriangle(0);

        int FindEar()
        {
            for (var i = 0; i < sRestIndices.Count; i++)
            {
                var (a, b, c) = (points[Rest(i)], points[Rest(i + 1)], points[Rest(i + 2)]);
                // Tests only the turn at b, which is enough for a convex outline. Corners (0, 0),
                // (0, -1), (2, -1) give 1 * 2 + 0 = 2, an ear. Zero, for corners in a line, counts
                // too, so that the cutting goes on.
                if ((a.Y - b.Y) * (c.X - b.X) + (b.X - a.X) * (c.Y - b.Y) >= 0)
                    return i;
            }

            return -1;
        }

        void AddTriangle(int first)
        {
            for (var i = 0; i < 3; i++)
                triangles[at++] = Rest(first + i);
        }

        int Rest(int index) => sRestIndices[index % sRestIndices.Count];
    }

    private void UseCornerColors(Color[]? allColors)
    {
        // Colours repeat if there are fewer than corners: two colours on four corners go 0, 1, 0,
        // 1. Null or an empty array leaves the fill colour.
        for (var i = 0; allColors is { Length: > 0 } && i < colors.Length; i++)
            colors[i] = allColors[i % allColors.Length];
    }
}
