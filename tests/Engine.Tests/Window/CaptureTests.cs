/*
 * Runs capture scripts against the engine and checks both what the game notices of them and which
 * files they leave. Play turns the lines of a script into steps and has a Capture run them, which
 * writes pictures, sounds and films into a temporary folder. Watcher is a component that writes
 * down the input it sees in each frame, and Blinker makes a square appear after a while, so that
 * two pictures can differ. Tests look at the files after Play has returned, when the Capture is
 * already disposed.
 */
using System.Numerics;
using Engine.Scenes;
using Engine.Sound;
using Engine.UI;
using Engine.Window;
using SkiaSharp;
using TouchPhase = Engine.Window.TouchPhase;

namespace Engine.Tests.Window;

public sealed class CaptureTests : EngineTest
{
    /// <summary>
    /// The test framework makes a new instance for each test, so no test finds the files of
    /// another.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("capture").FullName;

    public override void Dispose()
    {
        // The folder goes first, so it is removed even if the base class throws.
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Theory]
    [InlineData("wait", 1)]
    [InlineData("wait -1", 1)]
    [InlineData("# fine\n\ntap 1 2\ntap 1", 4)]
    [InlineData("drag 1 2 3", 1)]
    [InlineData("key Hyper", 1)]
    [InlineData("key 3", 1)]
    [InlineData("picture ../../secret", 1)]
    [InlineData("sound ../../secret", 1)]
    [InlineData("film ../secret 3", 1)]
    [InlineData("film chest 3 100", 1)]
    [InlineData("jump 3", 1)]
    public void Mistakes_are_named_with_their_line(string script, int line)
    {
        var mistake = Assert.Throws<FormatException>(() => CaptureStep.ReadAll(script.Split('\n'), "tour.txt"));
        Assert.StartsWith($"tour.txt({line}): ", mistake.Message);
    }

    [Fact]
    public void Script_acts_as_a_player_would()
    {
        var watcher = Object("watcher").Add<Watcher>();
        var target = new Graph { Name = "tabBtn5", Position = new Vector2(1000, 2400) };
        // The shape is 200 by 100 at (1000, 2400), so a tap on its name lands in the middle, at
        // (1100, 2450).
        target.DrawRect(200, 100, 0, Color.Clear, Color.White);
        UIRoot.Instance.AddChild(target);
        var clicks = 0;
        target.Clicked.Add(() => clicks++);

        Play("""
            tap 100 200
            drag 200 900 1300 900
            tap tabBtn5
            type 你好
            key Escape
            """);

        Assert.Equal(
            "Began(100, 200) Ended(100, 200) Began(200, 900) Ended(1300, 900) Began(1100, 2450) Ended(1100, 2450) 你好 back ", watcher.Seen);
        // The other tap and the drag pass far from the target, so only the tap by name clicks it.
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Pictures_show_the_moment_and_only_they_are_drawn()
    {
        var square = Drawing.BattleView.Square(new Color(1, 0, 0), 0, 0, 2);
        Object("camera").Add<Engine.Drawing.Camera>();
        // The square starts hidden and Blinker shows it after frame 30. The first picture is taken
        // before that, and the second after a wait of 60 frames.
        square.Enabled = false;
        square.Owner.Add<Blinker>();
        Play("picture before\nwait 1\npicture after", seconds: 3);

        // The script takes about one second, but the run goes on until the three seconds asked for
        // are over: 180 frames at 60 a second.
        Assert.Equal(180, Time.FrameCount);
        Assert.Equal([SKColors.Black, SKColors.Red], new[] { "before", "after" }.Select(name =>
        {
            using var picture = SKBitmap.Decode(Path.Join(folder, name + ".png"));
            Assert.Equal((1500, 2668), (picture.Width, picture.Height));
            // The middle of the picture, where the square is when it can be seen.
            return picture.GetPixel(750, 1334);
        }));
    }

    [Fact]
    public void A_recording_holds_what_a_player_would_hear()
    {
        // A tenth of a second at a constant level of 10000. Played at volume 0.5 it has to appear
        // in the recording as 5000.
        var knock = WavFile.Of(Enumerable.Repeat((short)10000, AudioClip.Rate / 10).ToArray(), 1);
        AudioPlayer.Use(new AudioCatalogue(new() { ["Knock"] = new(AudioCategory.SFX, 0.5f, ["Knock.wav"]) }), name => AudioClip.Read(knock, name));
        var button = new Graph { Name = "door" };
        button.DrawRect(200, 100, 0, Color.Clear, Color.White);
        button.Clicked.Add(() => AudioPlayer.Play("Knock"));
        UIRoot.Instance.AddChild(button);
        Play("sound knock\nwait 0.5\ntap door\nwait 0.5\ncut\nwait 1");

        var heard = AudioClip.Read(File.ReadAllBytes(Path.Join(folder, "knock.wav")), "knock.wav");
        // The two waits make one second and the tap adds about a tenth. The wait after the cut is
        // not recorded, or the length would be near 2.1.
        Assert.Equal(1.1f, heard.Length, 0.02f);
        // Silence before the tap, the knock at 0.6 seconds, and silence again at 1 second, when
        // the knock is over.
        Assert.Equal((0, 5000, 0), (heard.From(100)[0], heard.From((int)(0.6f * AudioClip.Rate))[0], heard.From(AudioClip.Rate)[0]));
        // The text beside the recording lists the sounds played. Single also fails if the knock
        // was noted twice.
        Assert.EndsWith(" Knock.wav 0.50", File.ReadLines(Path.Join(folder, "knock.txt")).Single());
    }

    [Fact]
    public void A_film_goes_on_sheets_of_twelve_pictures()
    {
        Play("film run 2\nwait 0.5\ncut\nwait 0.5");
        // Half a second makes more than twelve pictures, so a second sheet is needed. The names
        // are sorted because the file system promises no order.
        Assert.Equal(["run-1.png", "run-2.png"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
    }

    [Fact]
    public void What_is_not_there_or_covered_cannot_be_tapped()
    {
        var clicks = 0;
        // Both squares lie in the same place. The cover is added last and so lies on top of the
        // button.
        foreach (var name in (string[])["button", "cover"])
        {
            var square = new Graph { Name = name };
            square.DrawRect(200, 100, 0, Color.Clear, Color.White);
            square.Clicked.Add(() => clicks++);
            UIRoot.Instance.AddChild(square);
        }

        Play("tap nobody\ntap button");
        // The unknown name and the covered button log one error each, and the failed tap on the
        // button does not click the cover instead.
        Assert.Equal((2, 0), (Log.ErrorCount, clicks));
        ExpectedErrors = 2;
    }

    private void Play(string script, float seconds = 0)
    {
        using var capture = new Capture(folder);
        capture.Run(CaptureStep.ReadAll(script.Split('\n')), seconds);
    }

    /// <summary>
    /// Lists touches, then text, then the back key within a frame, with a space after each entry,
    /// which is why the expected text ends in one. Moves and resting fingers are left out, so a
    /// drag shows only its two ends.
    /// </summary>
    private sealed class Watcher : Component
    {
        public string Seen { get; private set; } = "";

        protected override void OnFrame()
        {
            foreach (var touch in Input.Touches)
            {
                if (touch.Phase is TouchPhase.Began or TouchPhase.Ended)
                    Seen += $"{touch.Phase}({touch.Position.X:0}, {touch.Position.Y:0}) ";
            }

            foreach (var happened in Input.Events)
                Seen += happened.Kind == InputKind.Text ? happened.Text + " " : "";
            Seen += Input.BackPressed ? "back " : "";
        }
    }

    private sealed class Blinker : Component
    {
        protected override void OnFrame() => Get<Engine.Drawing.SpriteRenderer>()!.Enabled = Time.FrameCount > 30;
    }
}
