/*
 * Packs small skeleton and drawing files with FigureKind, reads them back with SkeletonPack and
 * checks the figure that comes out: its pose, slots, attachments, animations and drawn pixels. A
 * test fills the content example with files first, some of them taken from content/figures.md, and
 * then calls Make, which accepts no mistakes from the packing. The two tests about mistakes call
 * FigureKind.Pack themselves and compare the messages it leaves behind.
 */
using Bake.Figures;
using Engine;
using Engine.Drawing;
using Engine.Figures;
using Engine.Scenes;
using SkiaSharp;

namespace Bake.Tests.Figures;

public sealed class FigureTests : IDisposable
{
    private readonly ContentExample content = new();

    /// <summary>
    /// xUnit creates the class anew for each test case, so a case starts with a reset game loop and
    /// its own content example, and no figure or file of an earlier case can change its result.
    /// </summary>
    public FigureTests() => GameLoop.Reset();

    public void Dispose() => content.Dispose();

    [Fact]
    public void The_example_of_the_page_about_figures_plays()
    {
        content.WithFilesOf("content/figures.md", "skeletons");
        var lantern = Make("lantern");
        Assert.Equal(0.37f, lantern.Play("atk2", false, startAt: 0.13f));
        Assert.True(lantern.FindSlot("atkbox")!.HasBox);
        lantern.BuildMesh();
        Assert.Equal(12, lantern.Renderer!.Mesh!.VertexCount);

        // The pole is 10 wide and 200 high, with its joint at the foot.
        lantern.ResetPose();
        // A hundred units of the drawing make one unit of the scene, and y points up. The width of
        // 10 therefore runs from -0.05 to 0.05 and the height of 200 from 0 to 2. Corner 2 lies
        // diagonally across from corner 0.
        Span<System.Numerics.Vector2> corners = stackalloc System.Numerics.Vector2[4];
        lantern.FindSlot("pole")!.TryGetCorners(corners);
        Assert.Equal(new System.Numerics.Vector2(-0.05f, 0), corners[0]);
        Assert.Equal(new System.Numerics.Vector2(0.05f, 2), corners[2]);
    }

    [Fact]
    public void A_light_brightens_what_lies_behind_it()
    {
        content.With("skeletons/sun.skeleton.json", """{ "slots": [{ "name": "glow", "blend": "additive" }] }""")
            .With("skeletons/sun.svg", """<svg xmlns="http://www.w3.org/2000/svg"><g id="glow"><circle r="50" fill="#804020"/></g></svg>""");
        var sun = Make("sun");
        sun.Opacity = 0.5f;
        sun.BuildMesh();
        using var surface = SKSurface.Create(new SKImageInfo(40, 40));
        surface.Canvas.Clear(new SKColor(100, 150, 240));
        // One scene unit becomes 40 pixels, y is turned over and the origin lands on pixel (20,
        // 20). The circle with its radius of 0.5 units thus covers the pixel read below.
        var canvas = new Canvas(
            surface.Canvas)
        { Visible = new Rect(0, 0, 40, 40), View = new System.Numerics.Matrix3x2(40, 0, 0, -40, 20, 20) };
        sun.Renderer!.Draw(canvas);
        canvas.Flush();
        using var pixels = surface.PeekPixels();
        var middle = pixels.GetPixelColor(20, 20);
        // Half of the fill #804020 is (64, 32, 16). Added to the background (100, 150, 240) it
        // gives (164, 182, 256), and blue stops at 255. Ordinary blending would give a blue of
        // about 136.
        Assert.InRange(middle.Red, 162, 166);
        Assert.InRange(middle.Green, 180, 184);
        Assert.Equal(255, middle.Blue);
    }

    [Fact]
    public void A_figure_changes_only_what_it_names_of_another()
    {
        content.WithFilesOf("content/figures.md", "skeletons")
            .With("skeletons/tall.skeleton.json", """
                {
                  "extends": "lantern",
                  "bones": { "lamp": { "at": [0, 300] } },
                  "slots": [{ "name": "flag", "on": "pole", "place": "below lamp", "group": "lamp" }, { "name": "glow", "show": null }],
                  "animations": {
                    "atk2": { "pole": { "turn": [[0.2, 9]] } },
                    "hold": { "keep": true, "pole": { "turn": [[0.4, 9], [0.8, 5]] } }
                  }
                }
                """)
            .With("skeletons/tall.svg", """<svg xmlns="http://www.w3.org/2000/svg"><g id="lamp"><rect width="50" height="50"/></g></svg>""");
        var tall = Make("tall");
        Assert.Equal(3, tall.BonePosition("lamp").Y);
        Assert.Equal(4, tall.BoneRotation("lamp"));
        // Slots are listed from the lowest to the topmost, so "below lamp" puts the flag just
        // before the lamp. The glow has lost its picture but keeps its place.
        Assert.Equal(["pole", "flag", "lamp", "glow", "atkbox"], tall.Slots.ToArray().Select(slot => slot.Name));
        Assert.Null(tall.FindSlot("glow")!.Attachment);
        // The new atk2 has no "keep" and replaces the inherited one, so it ends at its only key,
        // 0.2. The figure says nothing of atk1, which comes over unchanged.
        Assert.Equal(0.2f, tall.DurationOf("atk2"));
        Assert.Equal(0.37f, tall.DurationOf("atk1"));
        // With "keep", only the track of the pole is replaced: its key at 0.8 gives 5. The lamp
        // still turns as in the older animation.
        tall.Play("hold", loop: false, startAt: 0.8f);
        Assert.Equal((5, 1), (tall.BoneRotation("pole"), MathF.Round(tall.BoneRotation("lamp"))));
    }

    [Fact]
    public void What_a_costume_covers_stays_empty_whatever_is_put_on()
    {
        content.WithFilesOf("content/figures.md", "skeletons")
            .With("skeletons/covered.skeleton.json", """
                { "extends": "lantern", "without": ["lamp"], "slots": [{ "name": "hood", "on": "lamp", "group": "pole", "place": "above lamp" }] }
                """);
        var covered = Make("covered");
        // Without this call the test would only show that the slot starts empty. The emptied slot
        // also stays in the list, because the hood needs it to find its place.
        covered.SetAttachment("lamp", "lamp");
        Assert.Equal(["pole", "lamp", "hood", "glow", "atkbox"], covered.Slots.ToArray().Select(slot => slot.Name));
        Assert.Equal([true, false, true], covered.Slots.ToArray().Take(3).Select(slot => slot.Attachment != null));
    }

    /// <summary>
    /// One entry with a star takes in the groups of the lantern that begin with "l", each under its
    /// own name, so "lamp" can be put on. The entry "rod" gives a single group another name.
    /// </summary>
    [Fact]
    public void A_slot_can_hang_up_a_whole_family_of_drawings()
    {
        content.WithFilesOf("content/figures.md", "skeletons")
            .With("skeletons/rack.skeleton.json", """
                { "slots": [{ "name": "hand", "show": null, "pictures": { "l*": { "group": "lantern#l*", "scale": 2 }, "rod": "lantern#pole" } }] }
                """);
        var rack = Make("rack");
        foreach (var picture in (string[])["lamp", "rod"])
        {
            rack.SetAttachment("hand", picture);
            Assert.Equal(picture, rack.FindSlot("hand")!.Attachment);
        }
    }

    [Theory]
    [InlineData("""{ "slots": ["lump"] }""", "content/skeletons/bad.skeleton.json(1): there is no group 'lump' in bad.svg")]
    [InlineData("""{ "slots": [] """, "content/skeletons/bad.skeleton.json(1): ")]
    [InlineData("""{ "extends": "bad" }""", "content/skeletons/bad.skeleton.json(1): 'bad' extends itself")]
    [InlineData("""{ "extends": "nobody" }""", "content/skeletons/bad.skeleton.json(1): there is no figure 'nobody' to extend")]
    [InlineData("""{ "animations": { "run": { "keep": true } } }""", "content/skeletons/bad.skeleton.json(1): there is no older 'run' to keep")]
    [InlineData("""{ "without": ["hat"] }""", "content/skeletons/bad.skeleton.json(1): there is no slot 'hat' to leave empty")]
    [InlineData("""{ "slots": ["lamp"] }""", "content/skeletons/bad.svg(2): there is no 'paint' in this drawing")]
    public void Mistakes_name_file_and_line(string json, string expected)
    {
        var fill = expected.Contains("paint") ? "url(#paint)" : "#FFF";
        content.With("skeletons/bad.skeleton.json", json)
            .With("skeletons/bad.svg", $"<svg xmlns=\"http://www.w3.org/2000/svg\">\n<g id=\"lamp\" fill=\"{fill}\"><circle r=\"5\"/></g></svg>");
        var job = content.Job();
        var mistakes = new List<string>();
        try
        {
            FigureKind.Pack("bad", job);
        }
        catch (ContentException mistake)
        {
            mistakes.Add(mistake.Message);
        }

        // Some mistakes are thrown and end the packing, others are gathered in the job. Both go
        // into one list, so a mistake told twice fails the test too.
        mistakes.AddRange(job.Mistakes.Select(mistake => mistake.Message));
        Assert.StartsWith(expected, Assert.Single(mistakes));
    }

    [Fact]
    public void What_the_game_asks_for_must_be_there()
    {
        content.WithFilesOf("content/figures.md", "skeletons")
            .With("skeletons/enemy7.skeleton.json", """{ "extends": "lantern" }""")
            .With("skeletons/names.json", """
                {
                  "enemy#": { "animations": "atk1! atk2(event.sfx.play) jump", "bones": "top tail", "slots": "atkbox" },
                  "enemy7": "hold! atk1",
                  "lantern": "hold"
                }
                """);
        var job = content.Job();
        FigureKind.Pack("enemy7", job);
        FigureKind.Pack("lantern", job);
        // The pattern "enemy#" also applies to enemy7, and each row of names.json that isn't met
        // gives one message. A name with "!" must have event.atk.trigger as well: atk1 has it,
        // hold does not. The lantern asks for hold without the mark and so adds no message.
        Assert.Equal(
        [
            "content/skeletons/enemy7.skeleton.json(1): the game also asks 'enemy7' for jump, the bone tail (names.json, line 2)",
            "content/skeletons/enemy7.skeleton.json(1): the game also asks 'enemy7' for event.atk.trigger in hold (names.json, line 3)",
        ], job.Mistakes.Select(mistake => mistake.Message));
    }

    private Skeleton Make(string key)
    {
        var job = content.Job();
        var data = SkeletonPack.Read(key, FigureKind.Pack(key, job));
        Assert.Empty(job.Mistakes);
        var figure = new SceneObject(key).Add<Skeleton>();
        figure.Data = data;
        return figure;
    }
}
