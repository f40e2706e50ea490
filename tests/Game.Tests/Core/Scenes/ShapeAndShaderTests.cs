/*
 * Checks generated solids, materials lent to shaders, and what cameras and effects draw. The mesh
 * tests take shapes from a table and test counts, winding and closed edges without comparing
 * single coordinates. The shader test follows one material from the shared pool through parameters
 * and back again. The drawing tests render real pictures and read single pixels, so a flipped axis
 * or a wrong layer shows up as a wrong colour.
 */
using static Game.Core.ShapeMesh;

namespace Game.Tests.Core;

public sealed class ShapeAndShaderTests : GameTest
{
    /// <summary>
    /// A radius for which GetCircularSideCount returns 3, as tested below. It keeps the vertex
    /// counts small enough to work out by hand.
    /// </summary>
    private const float ThreeSides = 0.01f;

    /// <summary>
    /// Rows hold a shape, its vertices and its triangles. A box has 6 faces of 4 vertices and 2
    /// triangles, so 24 and 12. With n sides the cone rows follow 3n + 3 and 2n, and the cylinder
    /// rows 103n + 103 and 202n: 3 sides give 412 and 606. Radius 1 has 63 sides.
    /// </summary>
    public static TheoryData<Shape, int, int> Shapes => new()
    {
        { new BoxShape(2, 4, 6, MeshPivot.CENTER), 24, 12 },
        { new PlaneShape(2, 6), 8, 4 },
        { new ConeShape(2, ThreeSides, MeshPivot.TOP), 12, 6 },
        { new CylinderShape(2, ThreeSides, MeshPivot.BACK), 412, 606 },
        { new ConeShape(2, 1, MeshPivot.CENTER), 3 * 63 + 3, 2 * 63 },
        { new CylinderShape(2, 1, MeshPivot.CENTER), 63 * 103 + 103, 2 * 63 * 101 },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void A_shape_is_closed_and_turns_its_faces_alike(Shape shape, int vertices, int triangles)
    {
        Assert.Equal(vertices, shape.Vertices.Length);
        Assert.Equal(vertices, shape.Normals.Length);
        Assert.Equal(vertices, shape.UVs.Length);
        Assert.Equal(triangles * 3, shape.Triangles.Length);
        Assert.Equal(shape.Triangles.Length, shape.ShapeMesh.IndexCount);

        // The sign tells whether a triangle's winding agrees with the normals at its corners.
        // Either direction is accepted, but +1 and -1 must not both occur in one shape. The
        // predicate passes over a sign of 0, which a triangle without area gives.
        var turns = shape.Triangles.Chunk(3).Select(corners =>
        {
            var (a, b, c) = (shape.Vertices[corners[0]], shape.Vertices[corners[1]], shape.Vertices[corners[2]]);
            var normals = shape.Normals[corners[0]] + shape.Normals[corners[1]] + shape.Normals[corners[2]];
            return MathF.Sign(Vector3.Dot(Vector3.Cross(b - a, c - a), normals));
        }).ToList();
        Assert.Single(turns.Distinct(), turn => turn != 0);

        // Every edge of a solid belongs to two triangles.
        var edges = shape.Triangles.Chunk(3)
            .SelectMany(corners => new[] { (corners[0], corners[1]), (corners[1], corners[2]), (corners[2], corners[0]) })
            .Select(edge => (Place(edge.Item1), Place(edge.Item2)))
            .GroupBy(edge => edge.Item1.GetHashCode() < edge.Item2.GetHashCode() ? edge : (edge.Item2, edge.Item1));
        // The grouping orders both ends by hash, so a-b and b-a share a group. A hole leaves an
        // edge with an odd count, which fails.
        Assert.All(edges, edge => Assert.Equal(0, edge.Count() % 2));

        // Edges are matched by position, not by index, because corners are stored several times
        // with different normals. Rounding joins points that differ only by float error, and
        // adding zero turns -0 into 0.
        Vector3 Place(int vertex)
        {
            var place = shape.Vertices[vertex];
            return new Vector3(MathF.Round(place.X, 5), MathF.Round(place.Y, 5), MathF.Round(place.Z, 5)) + Vector3.Zero;
        }
    }

    /// <summary>
    /// The box is 4 high, so BOTTOM spans 0 to 4 and TOP -4 to 0. LEFT moves another axis and
    /// leaves the height centred at -2 to 2.
    /// </summary>
    [Theory]
    [InlineData(MeshPivot.BOTTOM, 0, 4)]
    [InlineData(MeshPivot.TOP, -4, 0)]
    [InlineData(MeshPivot.LEFT, -2, 2)]
    public void The_pivot_lies_in_the_origin(MeshPivot pivot, float lowest, float highest)
    {
        var heights = new BoxShape(2, 4, 6, pivot).Vertices.Select(vertex => vertex.Y).ToList();

        Assert.Equal((lowest, highest), (heights.Min(), heights.Max()));
    }

    /// <summary>
    /// In proportion to the 63 sides of radius 1, these radii would get about 0.6 and 6300 sides.
    /// The expected 3 and 3000 show that the count is held between limits.
    /// </summary>
    [Theory]
    [InlineData(1, 63)]
    [InlineData(0.01f, 3)]
    [InlineData(100, 3000)]
    public void Larger_circles_get_more_sides(float radius, int sides) => Assert.Equal(sides, Shape.GetCircularSideCount(radius));

    [Fact]
    public void A_thing_borrows_a_material_for_its_shader_and_gives_it_back()
    {
        var shader = new CCNodeShaderObject(Shader.Sprites);
        // An unknown shader leaves no material but its name is kept, and setting a float in that
        // state must not throw.
        shader.set("Custom/Unknown");
        Assert.Null(shader.material);
        Assert.Equal("Custom/Unknown", shader.shaderName);
        shader.setFloat("size", 1);

        shader.reset();
        var material = shader.material!;
        // A float2 is read back as a Vector4 filled up with zeros. The unknown kind "sound" has to
        // be skipped without spoiling the entries before it.
        shader.setParameter([
            new("float2", "offset", new Vector2(1, 2)),
            new("int", "count", 3),
            new("sound", "no such kind", 4),
        ]);
        Assert.Equal(new Vector4(1, 2, 0, 0), material.Get<Vector4>("offset"));
        Assert.Equal(3, material.Get<int>("count"));

        // The second stop must do nothing. If it gave the material back again, the pool would lend
        // it to two borrowers, and the sixty pops below, none of them returned, would meet it
        // twice.
        shader.stop();
        shader.stop();
        var pool = ObjectMaterialManager.Instance;
        Assert.Single(Enumerable.Range(0, 60).Select(_ => pool.popMaterial()), lent => lent == material);
    }

    [Fact]
    public void Fading_leaves_the_colour()
    {
        var thing = new SceneObject();
        var sprite = thing.Add<SpriteRenderer>();
        sprite.Color = new Color(1, 0.5f, 0);

        RendererSetter.setOpacity(sprite, 0.25f);
        RendererSetter.setVisible(sprite, false);

        Assert.Equal(new Color(1, 0.5f, 0, 0.25f), sprite.Color);
        Assert.False(sprite.Enabled);
        thing.DestroyNow();
    }

    [Fact]
    public void A_picture_shows_one_layer_the_right_way_up()
    {
        Square(new Color(1, 0, 0), 0, 2, 5);
        Square(new Color(0, 1, 0), 0, -2, (int)UnitLayer.Hero);
        var camera = new RenderTextureObject();

        var picture = camera.creatRenderTexBy2D(null, default, new Vector2(100, 100), color: new Color(0, 0, 1));

        // Pixel rows count upwards, so the red square at y = 2 is found at row 70. Row 30, where
        // the green square on the Hero layer lies, shows the blue background because that layer is
        // not drawn.
        Assert.Equal(new Color(1, 0, 0), picture.GetPixel(50, 70));
        Assert.Equal(new Color(0, 0, 1), picture.GetPixel(50, 30));
        Assert.False(camera.cam!.Enabled);

        static void Square(Color color, float x, float y, int layer)
        {
            var sprite = new SceneObject { Layer = layer }.Add<SpriteRenderer>();
            sprite.Sprite = new Sprite(Texture.White, new Rect(0, 0, 1, 1), new Vector2(0.5f), 1);
            sprite.Color = color;
            GameObjectSetter.setPosition(sprite, x, y);
        }
    }

    [Fact]
    public void An_effect_colours_a_picture_and_without_its_shader_leaves_it_alone()
    {
        var effect = new SceneObject().Add<PostEffectBase>();
        effect.sourceTexture = Texture.FromPixels(2, 1, [Color32.White, new Color32(255, 0, 0, 255)]);
        GameLoop.Frame(Time.FixedStep);
        Assert.Null(effect.material);
        // With no material the source still reaches the target unchanged, so the picture does not
        // vanish.
        Assert.Equal(Color.White, effect.targetTexture!.GetPixel(0, 0));

        effect.changeShader(Shader.Sprites);
        effect.material!.Color = new Color(1, 0, 0);
        GameLoop.Frame(Time.FixedStep);
        // The material's colour multiplies the source: white times red and red times red both give
        // red.
        Assert.Equal(new Color(1, 0, 0), effect.targetTexture!.GetPixel(0, 0));
        Assert.Equal(new Color(1, 0, 0), effect.targetTexture!.GetPixel(1, 0));
    }
}
