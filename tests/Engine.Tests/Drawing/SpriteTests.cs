/*
 * Checks how textures, sprites and meshes become pixels: the order of rows, pivots, sliced and
 * tiled sizes, mirroring, vertex colours and unreadable files. Show puts a sprite into the scene
 * at (0, 0), and BattleView draws it and returns letters. Textures are built from a few pure
 * colours, so each letter tells which part of the picture landed at a place.
 */
using System.Numerics;
using Engine.Drawing;
using Engine.Scenes;

namespace Engine.Tests.Drawing;

public sealed class SpriteTests : IDisposable
{
    private static readonly Color32 R = new(255, 0, 0);
    private static readonly Color32 G = new(0, 255, 0);
    private static readonly Color32 B = new(0, 0, 255);

    private readonly BattleView view = new();

    public void Dispose() => view.Dispose();

    [Fact]
    public void Pixels_count_from_the_lower_left()
    {
        var texture = Texture.FromPixels(2, 2, [R, G, B, Color32.White]);
        Assert.Equal(new Color(0, 1, 0), texture.GetPixel(1, 0));
        // Column 2 lies outside a texture 2 wide, and reading there gives Clear instead of
        // failing.
        Assert.Equal(Color.Clear, texture.GetPixel(2, 0));

        // At 0.5 pixels per unit each pixel is 2 units wide, so the picture reaches from -2 to 2.
        Show(new Sprite(texture, new Rect(0, 0, 2, 2), new Vector2(0.5f), 0.5f));
        Assert.Equal("RGBW", view.Look((-1.5f, -1.5f), (1.5f, -1.5f), (-1.5f, 1.5f), (1.5f, 1.5f)));
    }

    [Fact]
    public void Part_of_an_atlas_is_held_at_its_pivot()
    {
        // The trimmed picture's pivot lies outside of it: the whole picture is to the right of and above it.
        var atlas = Stripes(R, G, B);
        // The green stripe is 10 pixels at 5 per unit, so 2 units wide. A pivot half its size to
        // the lower left puts it between 1 and 3 on both axes.
        Show(new Sprite(atlas, new Rect(10, 0, 10, 10), new Vector2(-0.5f, -0.5f), 5));

        Assert.Equal("-G-", view.Look((0, 0), (2, 2), (4, 4)));
    }

    [Fact]
    public void Sliced_keeps_its_edges_and_tiled_repeats()
    {
        var renderer = Show(new Sprite(Stripes(R, G, G, B), new Rect(0, 0, 40, 10), new Vector2(0.5f), 10, new Border(10, 0, 10, 0)));
        renderer.DrawMode = SpriteDrawMode.Sliced;
        // From -5 to 5: the edges keep their width of 1 unit, and only the green middle stretches.
        renderer.Size = new Vector2(10, 1);
        Assert.Equal("-RGGB-", view.Look((-5.5f, 0), (-4.7f, 0), (-3, 0), (3, 0), (4.7f, 0), (5.5f, 0)));

        renderer.DrawMode = SpriteDrawMode.Tiled;
        // From -4 to 4 the whole picture, 4 units wide, fits twice. Its edges repeat with it,
        // hence blue next to red in the middle.
        renderer.Size = new Vector2(8, 1);
        Assert.Equal("RGBRGB-", view.Look((-3.7f, 0), (-2, 0), (-0.3f, 0), (0.3f, 0), (2, 0), (3.7f, 0), (4.5f, 0)));
    }

    [Fact]
    public void Mirrored_and_shrunk_to_nothing()
    {
        var renderer = Show(new Sprite(Texture.FromPixels(2, 1, [R, B]), new Rect(0, 0, 2, 1), new Vector2(0.5f), 0.5f));
        Assert.Equal("RB", view.Look((-1.5f, 0), (1.5f, 0)));

        renderer.Transform.LocalScale = new Vector3(-1, 1, 0);
        Assert.Equal("BR", view.Look((-1.5f, 0), (1.5f, 0)));

        // A scale of zero has no inverse; drawing must cope with it and show nothing.
        renderer.Transform.LocalScale = Vector3.Zero;
        Assert.Equal("--", view.Look((-1.5f, 0), (1.5f, 0)));
    }

    [Fact]
    public void Mesh_takes_texture_and_colours()
    {
        var renderer = new SceneObject("mesh").Add<MeshRenderer>();
        renderer.Mesh = new Mesh();
        // Four corners, two triangles that share the diagonal, and one colour for each corner.
        renderer.Mesh.Set([new(-2, -2), new(-2, 2), new(2, 2), new(2, -2)], [], [0, 1, 2, 0, 2, 3], [R, R, R, R]);
        Assert.Equal("R-", view.Look((1, -1), (3, 0)));

        renderer.Texture = Texture.FromPixels(1, 1, [G]);
        // Changed in place, without another Set, and the next draw must use it. White lets the
        // texture's green through, where red would turn it black.
        renderer.Mesh.Colors.Fill(Color32.White);
        Assert.Equal("G", view.Look((1, -1)));
    }

    [Theory]
    [InlineData("")]
    [InlineData("no picture at all")]
    [InlineData("cut off")]
    public void Broken_picture_gives_none_and_one_line(string content)
    {
        var lines = new List<string>();
        void Hear(LogLevel level, string text) => lines.Add($"{level} {text}");
        // Listens only while decoding and is taken off afterwards, since Log is shared by all
        // tests.
        Log.Written += Hear;
        var file = content == "cut off" ? CutOffPng() : System.Text.Encoding.UTF8.GetBytes(content);
        var texture = Texture.Decode(file, "hero.png");
        Log.Written -= Hear;

        Assert.Null(texture);
        // Single demands exactly one line, and it has to name the file.
        Assert.Contains("hero.png", Assert.Single(lines));
        Assert.StartsWith("Warning", lines[0]);
    }

    /// <summary>A stripe of 10 x 10 pixels for each colour, from left to right.</summary>
    private static Texture Stripes(params Color32[] colors) =>
        Texture.FromPixels(
            colors.Length * 10, 10, Enumerable.Range(0, colors.Length * 100).Select(i => colors[i / 10 % colors.Length]).ToArray());

    private static byte[] CutOffPng()
    {
        var random = new Random(1);
        // Random reds hardly compress, so the file is large and half of it ends in the middle of
        // the pixel data.
        var pixels = Enumerable.Range(0, 64 * 64).Select(_ => new Color32((byte)random.Next(256), 0, 0)).ToArray();
        using var data = Texture.FromPixels(64, 64, pixels).Image.Encode(SkiaSharp.SKEncodedImageFormat.Png, 100);
        return data.ToArray()[..(int)(data.Size / 2)];
    }

    private static SpriteRenderer Show(Sprite sprite)
    {
        var renderer = new SceneObject("sprite").Add<SpriteRenderer>();
        renderer.Sprite = sprite;
        return renderer;
    }
}
