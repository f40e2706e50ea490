/*
 * Runs the baker over a small temporary content folder and checks what it makes, what it leaves
 * alone, what it reports, and that the game's loader can open the result. Tests write files
 * through ContentExample and then call Bake, which builds a new Baker over the same two folders,
 * so a second run has to learn from disk what is already done. The pair that Bake returns is the
 * number of things made in that run and the number of things there are. One test reads the
 * repository's own folders instead, to check the names of code that the baker depends on.
 */
using Engine.Assets;
using Engine.Drawing;
using Engine.UI.Layouts;
using Game.App;

namespace Bake.Tests;

public sealed class BakerTests : IDisposable
{
    /// <summary>
    /// The rectangle fills 20 by 10 of a 40 by 20 canvas and starts at (10, 5). The empty margin is
    /// what lets a test see that pictures are trimmed.
    /// </summary>
    private const string Square = """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20" width="40" height="20"><rect x="10" y="5" width="20" height="10"/></svg>""";

    private readonly ContentExample content = new();

    public void Dispose() => content.Dispose();

    [Fact]
    public void Makes_only_what_has_changed()
    {
        // Three things come of this: the lantern figure, the CommonUI package and the foe module.
        content.WithFilesOf("content/figures.md", "skeletons").With("art/CommonUI/Dot.svg", Square).With("config/foe.json", "{}");
        Assert.Equal((3, 3), Bake());
        Assert.Equal((0, 3), Bake());

        // A second picture joins the CommonUI package that is already there, so one thing is made
        // and the count stays at 3.
        content.With("art/CommonUI/Bar.svg", Square);
        Assert.Equal((1, 3), Bake());

        content.With("skeletons/tall.skeleton.json", """{ "extends": "lantern" }""");
        Assert.Equal((1, 4), Bake());
        // The added text is an XML comment that leaves the drawing as it was, so a change of the
        // file's text is enough. Two things are made because tall extends lantern and has to
        // follow it.
        content.With(
            "skeletons/lantern.svg", File.ReadAllText(Path.Join(content.Root, "content/skeletons/lantern.svg")) + "<!-- taller -->");
        Assert.Equal((2, 4), Bake());

        // A removed source makes nothing new, but its thing no longer counts and its baked file
        // has to go too.
        File.Delete(Path.Join(content.Root, "content/config/foe.json"));
        Assert.Equal((0, 3), Bake());
        Assert.False(File.Exists(Path.Join(content.Root, "baked/content/config/foe.resource")));
    }

    [Fact]
    public void What_changed_code_has_baked_is_made_again()
    {
        // The path climbs out of content, so the file lands in src beside it, where the baker
        // looks for code. Its text need not be C#, as the test needs no more than a change in it.
        content.With("art/CommonUI/Dot.svg", Square).With("config/foe.json", "{}").With("../src/Engine/UI/Layouts/LayoutReader.cs", "reads");
        Assert.Equal((2, 2), Bake());
        content.With("../src/Engine/UI/Layouts/LayoutReader.cs", "misreads");
        Assert.Equal((1, 2), Bake());
        Assert.Equal((0, 2), Bake());
    }

    [Fact]
    public void The_baker_finds_all_code_that_it_names()
    {
        // This looks at the real repository. An empty digest counts as a missing file, and one
        // existing file is enough for each name. A name that matched nothing could not cause
        // anything to be made again.
        var project = new ContentFolder(Path.Join(ContentExample.RepositoryRoot(), "content"), []);
        foreach (var code in ContentKinds.All.SelectMany(kind => kind.Code).Concat(Baker.SharedCode))
            Assert.True(project.Code(code).Exists(file => project.DigestOf(file) != ""), $"there is no src/{code}");
    }

    [Fact]
    public void The_game_finds_everything_by_its_bare_name()
    {
        AssetTypes.Register(BundleRelation.Kind, entry => BundleRelation.Read(entry.Bytes));
        // Both files lie in a folder named foe, so they are joined into one foe.json with the rows
        // 100 and 350. The folder Battle above it leaves no trace in the name.
        content.With("art/CommonUI/Dot.svg", Square).With("config/Battle/foe/bandits.json", """{ "config": { "100": 1 } }""").With("config/Battle/foe/chiefs.json", """{ "config": { "350": 2 } }""");
        Bake();
        var folder = Path.Join(content.Root, "baked/content");
        var name = PathTool.GetBundleRelationName();
        // The index is found by a computed name and read from an offset derived from that name,
        // while the bundles it lists are opened below without one.
        var index = AssetFile.Open(Path.Join(folder, name), (long)BundleCrypto.GetQuickDecryptOffset(name))!
            .Load<BundleRelation>(PathTool.GetEditorBundleRelationAsset())!;
        var foe = index.AssetRefs.Single(asset => asset.Name == "foe.json");
        Assert.Equal("""{"config":{"100":1,"350":2}}""", Open("foe.json").Load<TextAsset>("foe.json")!.Text);
        Assert.Equal(ResPathType.BundleAssets, index.Reses.Single(file => file.Name == "foe.json").Type);

        var package = Open("CommonUI_fui.bytes").Load<LayoutFile>("CommonUI_fui.bytes")!;
        var dot = Assert.Single(package.Pictures);
        Assert.Equal((40, 20, 10, 5, 20, 10), (dot.FullWidth, dot.FullHeight, dot.OffsetX, dot.OffsetY, dot.Width, dot.Height));

        // The sheet is at least 20 and at most 39 wide, so it has room for the trimmed picture but
        // not for the full canvas of 40.
        Assert.InRange(Open("CommonUI_fui.bytes").Load<Texture>("sheet0")!.Width, dot.Width, dot.FullWidth - 1);

        // Goes from the asset's bare name to its bundle number, and from there to the bundle's
        // file name. Single throws if the name is missing or listed twice.
        AssetFile Open(string asset) =>
            AssetFile.Open(Path.Join(folder, index.Bundles[index.AssetRefs.Single(one => one.Name == asset).BundleId].Name))!;
    }

    [Fact]
    public void Tells_every_mistake_again_until_it_is_mended()
    {
        // Both foe files set health of row 100, to 5 and to 6, and both texts translate the same
        // word differently. The file that sorts later gets the blame and the message points to the
        // earlier one.
        content.With("config/foe/a.json", "{ \"config\": {\n \"100\": { \"health\": 5 } } }")
            .With("config/foe/b.json", "{\n\"config\": { \"100\": { \"health\": 6 } } }")
            .With("art/CommonUI/Dot.svg", "<svg").With("texts/battle.json", "{ \"金币\": \"金幣\" }")
            .With("texts/shop.json", "{ \"金币\": \"金錢\" }");
        // Nothing changes on disk between the two runs, so a thing that failed must not be
        // remembered as done.
        for (var run = 0; run < 2; run++)
        {
            Bake(out var mistakes);
            Assert.Equal(3, mistakes.Count);
            Assert.StartsWith("content/art/CommonUI/Dot.svg(1): ", mistakes[0]);
            Assert.Equal("content/config/foe/b.json(2): 'health' has another value in content/config/foe/a.json(2)", mistakes[1]);
            Assert.Equal("content/texts/shop.json(1): '金币' has another value in content/texts/battle.json(1)", mistakes[2]);
        }
    }

    [Fact]
    public void Files_may_lie_in_any_subfolder_if_their_names_differ()
    {
        content.WithFilesOf("content/figures.md", "skeletons/lamps").With("skeletons/tall.skeleton.json", """{ "extends": "lantern" }""")
            .With("art/CommonUI/signs/Dot.svg", Square);
        Assert.Equal((3, 3), Bake());

        // Each name now exists in two folders. The path that sorts later is told, whichever file
        // was written first: "lamps/" comes before "lantern.svg", but "Dot.svg" before "signs/".
        content.With("skeletons/lantern.svg", "<svg/>").With("art/CommonUI/Dot.svg", Square);
        Bake(out var mistakes);
        Assert.Equal(
        [
            "content/art/CommonUI/signs/Dot.svg(1): this name is taken by content/art/CommonUI/Dot.svg",
            "content/skeletons/lantern.svg(1): this name is taken by content/skeletons/lamps/lantern.svg",
        ], mistakes);
    }

    private (int Made, int Things) Bake()
    {
        var result = Bake(out var mistakes);
        Assert.Empty(mistakes);
        return result;
    }

    private (int Made, int Things) Bake(out List<string> mistakes)
    {
        // A new Baker for each run keeps counts from adding up. They are read after Run, which
        // does the work.
        var baker = new Baker(Path.Join(content.Root, "content"), Path.Join(content.Root, "baked"), ContentKinds.All);
        mistakes = baker.Run().Select(mistake => mistake.Message).ToList();
        return (baker.Made, baker.Things);
    }
}
