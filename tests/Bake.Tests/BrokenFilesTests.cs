/*
 * Bakes a figure, a picture package and a sound, then loads 300 damaged copies of one baked file
 * through the game's asset code. A round passes if nothing throws and at most one line, a warning,
 * is logged. Log and GameLoop are shared by the whole process, so the constructor resets the loop
 * and starts listening, and Dispose undoes both before it deletes the folder.
 */
using Engine;
using Engine.Assets;
using Engine.Drawing;
using Engine.Figures;
using Engine.Scenes;
using Engine.Sound;
using Engine.UI.Layouts;

namespace Bake.Tests;

/// <summary>Damaged content files: the game lacks what was in them, reports it once, and goes on.</summary>
public sealed class BrokenFilesTests : IDisposable
{
    private readonly ContentExample content = new();
    private readonly List<(LogLevel Level, string Line)> lines = [];

    public BrokenFilesTests()
    {
        GameLoop.Reset();
        Log.Written += Listen;
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        GameLoop.Reset();
        content.Dispose();
    }

    /// <summary>
    /// The first value is the baked file and the second an asset within it. The ending of the asset
    /// picks the type in Load; sheet0 has none and is loaded as a Texture.
    /// </summary>
    [Theory]
    [InlineData("figures/lantern", "lantern_SkeletonData.asset")]
    [InlineData("ui/CommonUI", "CommonUI_fui.bytes")]
    [InlineData("ui/CommonUI", "sheet0")]
    [InlineData("sounds/Tap", "Tap.wav")]
    public void One_line_for_each_and_the_game_goes_on(string thing, string asset)
    {
        content.WithFilesOf("content/figures.md", "skeletons").With("sounds/Tap.json", """{ "layers": [{ "play": "wood" }] }""")
            .With("art/CommonUI/Dot.svg", """<svg xmlns="http://www.w3.org/2000/svg" width="40" height="20"><rect width="20" height="10"/></svg>""")
            .With("ui/CommonUI/dots.xml", """<items><component name="DotNode"><image src="Dot" /></component></items>""");
        Assert.Empty(new Baker(Path.Join(content.Root, "content"), Path.Join(content.Root, "baked"), ContentKinds.All).Run());
        var whole = File.ReadAllBytes(Path.Join(content.Root, "baked", "content", thing + ".resource"));
        // The whole file has to load silently first, or failures further down would prove nothing
        // about the damage.
        Assert.NotNull(Load(whole, asset));
        Assert.Empty(lines);

        // The fixed seed repeats the same damage in every run, so a failure can be reproduced.
        var chance = new Random(7);
        for (var i = 0; i < 300; i++)
        {
            // Every third round cuts the file short, possibly to nothing. The others keep its
            // length and flip bits: two when i % 3 is 1, four when it is 2, so round 5 flips four.
            // Flips may hit the same bit and cancel out, which is one reason why no warning at all
            // is accepted too.
            var broken = i % 3 == 0 ? whole[..chance.Next(whole.Length)] : whole.ToArray();
            for (var flips = i % 3 * 2; flips > 0; flips--)
                broken[chance.Next(broken.Length)] ^= (byte)(1 << chance.Next(8));
            lines.Clear();
            if (Load(broken, asset) is SkeletonData data)
                PlayAll(data);
            Assert.True(lines.Count <= 1, string.Join("\n", lines));
            Assert.All(lines, line => Assert.Equal(LogLevel.Warning, line.Level));
        }
    }

    /// <summary>
    /// Damage may show only when an animation runs, so each one is played for two frames while the
    /// lines are still being collected.
    /// </summary>
    private static void PlayAll(SkeletonData data)
    {
        var figure = new SceneObject("figure").Add<Skeleton>();
        figure.Data = data;
        foreach (var animation in data.Animations)
        {
            figure.Play(animation, loop: true);
            GameLoop.Frame(0.1);
            GameLoop.Frame(0.1);
        }

        // The figure has to go at once, or it would still be there during the frames of later
        // rounds.
        figure.Owner.DestroyNow();
    }

    private object? Load(byte[] bytes, string asset)
    {
        Log.Reset(); // each of them counts as the first of its kind
        var path = Path.Join(content.Root, "broken.resource");
        File.WriteAllBytes(path, bytes);
        // A container that cannot be opened is a proper outcome here, not a failure of the test.
        if (AssetFile.Open(path) is not { } container)
            return null;

        object? loaded = Path.GetExtension(asset) switch
        {
            ".asset" => container.Load<SkeletonData>(asset),
            ".bytes" => container.Load<LayoutFile>(asset),
            ".wav" => container.Load<AudioClip>(asset),
            _ => container.Load<Texture>(asset),
        };
        // Every round writes to the same path, so the container is closed before the next one.
        container.Close();
        _ = (loaded as SkeletonData)?.Texture?.Image; // its pictures are decoded beside the game
        return loaded;
    }

    private void Listen(LogLevel level, string line) => lines.Add((level, line));
}
