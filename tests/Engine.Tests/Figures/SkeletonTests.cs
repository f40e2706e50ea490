/*
 * Drives a Skeleton built from a small JSON figure and checks its poses, events, attachments and
 * hit boxes, then the messages that faulty data gives. The constructor resets the engine, reads
 * the figure and subscribes a handler that collects event names in heard; the tests then call
 * Play, mostly run frames, and compare. That handler is subscribed before a test's own, so heard
 * holds an event even if a later handler replaces the animation on it. The class doesn't derive
 * from EngineTest, so it resets the loop itself and doesn't count logged errors.
 */
using System.Numerics;
using Engine.Assets;
using Engine.Figures;
using Engine.Scenes;

namespace Engine.Tests.Figures;

public sealed class SkeletonTests : IDisposable
{
    /// <summary>
    /// A hundred of these units make one world unit, so a move of 100 reads as X = 1. Turn keys are
    /// added to the bone's own angle: the pole stands at 10, "hold" ends at 10 + 20 = 30 and "hurt"
    /// holds it at 10 - 40 = -30. The expected numbers in the tests rest on these values.
    /// </summary>
    private const string Lantern = """
        {
          "bones": { "pole": { "turn": 10 }, "lamp": { "on": "pole", "at": [0, 200], "scale": 2 } },
          "slots": [
            { "name": "lamp", "pictures": { "round": "round", "square": "square" } },
            { "name": "flag", "on": "pole", "show": null },
            { "name": "atkbox", "on": "lamp", "box": [100, 60], "at": [0, -50] }
          ],
          "animations": {
            "hold": { "pole": { "turn": [[1, 20]] }, "lamp": { "alpha": [[1, 0]] } },
            "atk1": {
              "pole": { "move": [[0.5, 100, 0], [1, 0, 0]] },
              "lamp": { "show": [[0.2, "square"], [0.9, null]] },
              "atkbox": { "show": [[0.4, "atkbox"], [0.6, null]] },
              "events": [[0, "start"], [0.5, "strike", "Hit"], [0.5, "again"], [1, "end"]]
            },
            "beat": { "events": [[0.01, "beat"]], "duration": 0.04 },
            "hurt": { "pole": { "turn": [[0, -40], [0.2, -40]] }, "lamp": { "show": [[0, "round"]] } }
          },
          "aliases": { "atk2": "atk1" }
        }
        """;

    private readonly List<string> heard = [];
    private readonly Skeleton figure;

    public SkeletonTests()
    {
        GameLoop.Reset();
        figure = new SceneObject("lantern").Add<Skeleton>();
        figure.Data = Read(Lantern);
        figure.EventReached += (_, track, news) => heard.Add(news.Text == null ? news.Name : $"{news.Name}({news.Text})");
    }

    public void Dispose() => GameLoop.Reset();

    [Fact]
    public void Play_shows_the_pose_at_once_and_tells_the_duration()
    {
        figure.Speed = 3;
        // The duration stays 1, the time of the last key, whatever the speed. At 0.25 the move is
        // halfway to its key of 100 at 0.5, so X is 0.5, and the lamp has been "square" since 0.2.
        // No frame has run yet, so no event is told.
        Assert.Equal(1, figure.Play("atk2", false, startAt: 0.25f));
        Assert.Equal(0.5f, figure.BonePosition("pole").X, 0.001f);
        Assert.Equal("square", figure.FindSlot("lamp")!.Attachment);
        Assert.Empty(heard);
    }

    [Fact]
    public void Unknown_and_empty_names_leave_the_figure_as_it_is()
    {
        var lines = new List<string>();
        Log.Written += (_, line) => lines.Add(line);
        figure.Play("atk1", false);
        var track = figure.Track(0);
        Assert.Equal(0, figure.Play("jump", false));
        Assert.Equal(0, figure.Play("jump", true));
        Assert.Equal(0, figure.Play("", false));
        Assert.Equal(0, figure.Play(null, false));
        Assert.Same(track, figure.Track(0));
        // Two attempts at "jump" give one line, and the empty and null names give none.
        Assert.Equal(["the figure 'lantern' has no animation 'jump'"], lines);
    }

    [Theory]
    [InlineData(1, 1 / 60.0)]
    [InlineData(2, 1 / 60.0)]
    [InlineData(1, 0.5)]
    [InlineData(7, 0.09)]
    public void No_event_is_lost_however_fast_the_game_runs(float speed, double frame)
    {
        // Game time moves by at most a tenth of a second per frame, so the frames of 0.5 need the
        // real clock to pass in full.
        figure.Clock = Clock.Real;
        figure.Speed = speed;
        figure.Play("atk1", true);
        figure.Track(0)!.Completed += _ => heard.Add("completed");
        var passes = 6;
        // The extra 0.001 covers rounding. The last frame may run past six passes: at speed 7, ten
        // frames of 0.09 make 6.3, which is why only the first thirty entries are compared below.
        for (var seconds = 0.0; seconds < passes / speed + 0.001; seconds += frame)
            GameLoop.Frame(frame);
        string[] pass = ["start", "strike(Hit)", "again", "end", "completed"];
        Assert.Equal(Enumerable.Repeat(pass, passes).SelectMany(one => one), heard.Take(pass.Length * passes));

        heard.Clear();
        figure.Play("beat", true); // an animation shorter than a frame
        // One second of animation at any speed holds 1 / 0.04 = 25 passes with one beat each. The
        // Completed handler belonged to the track of "atk1", so it adds nothing here.
        GameLoop.Frame(1 / speed);
        Assert.Equal(25, heard.Count);
    }

    [Fact]
    public void The_figure_stands_where_the_event_happens_also_in_a_long_frame()
    {
        figure.Clock = Clock.Real;
        var place = Vector2.Zero;
        var hasBox = false;
        Span<Vector2> corners = stackalloc Vector2[4];
        figure.EventReached += (_, _, news) =>
        {
            if (news.Name != "strike")
                return;

            place = figure.BonePosition("pole");
            hasBox = figure.FindSlot("atkbox")!.HasBox;
        };
        figure.Play("atk1", false);
        // One frame crosses the strike at 0.5, where X is 1 and the box is shown (0.4 to 0.6).
        // Afterwards the figure stands at 0.95, with X at 1 - 0.9 = 0.1 and the box gone.
        GameLoop.Frame(0.95);
        Assert.Equal(1, place.X, 0.001f);
        Assert.True(hasBox);
        Assert.Equal(0.1f, figure.BonePosition("pole").X, 0.001f);
        Assert.False(figure.FindSlot("atkbox")!.TryGetCorners(corners));
    }

    [Fact]
    public void A_handler_may_replace_the_animation_and_its_other_events_are_void()
    {
        figure.Clock = Clock.Real;
        figure.EventReached += (_, _, news) =>
        {
            if (news.Name == "strike")
                figure.Play("hold", true);
        };
        figure.Play("atk1", false);
        GameLoop.Frame(2);
        // "again" shares the time 0.5 with "strike" and was already due in this frame, yet it is
        // dropped with "end", since its animation is no longer on the track.
        Assert.Equal(["start", "strike(Hit)"], heard);
        Assert.Equal("hold", figure.Track(0)!.Animation);

        figure.Play("atk1", false);
        // Clears the track at the first event, so neither "strike" nor the switch to "hold" is
        // reached.
        figure.EventReached += (_, _, _) => figure.ForgetUser();
        heard.Clear();
        GameLoop.Frame(2);
        Assert.Equal(["start"], heard);
        Assert.Null(figure.Track(0));
    }

    [Fact]
    public void The_pose_stays_when_the_tracks_are_cleared()
    {
        figure.Clock = Clock.Real;
        figure.Play("hold", false);
        // Halfway to the key of 20 at 1 second, the pole stands at 10 + 10 = 20; the three seconds
        // after clearing must not move it on.
        GameLoop.Frame(0.5);
        figure.ClearTracks();
        GameLoop.Frame(3);
        Assert.Equal(20, figure.BoneRotation("pole"), 0.001f);

        // The lamp sits two units up the pole, so a pole turned to 90 degrees puts it at X = -2.
        // BonePosition follows a change made by hand without a frame in between.
        figure.FindBone("pole")!.Rotation = 90;
        Assert.Equal(-2, figure.BonePosition("lamp").X, 0.001f);
        figure.ResetPose();
        Assert.Equal(10, figure.BoneRotation("pole"));
    }

    [Fact]
    public void A_flinch_lies_over_what_the_figure_does()
    {
        figure.Play("hold", false, startAt: 1);
        figure.Play("hurt", false, track: 1);
        // Track 1 replaces the angle of track 0 instead of adding to it: -30, not 30 - 40.
        Assert.Equal(-30, figure.BoneRotation("pole"));

        // A changed Alpha shows with the next frame, which blends a quarter of the way from 30 to
        // -30 and gives 15. ClearTrack below needs no frame.
        figure.Track(1)!.Alpha = 0.25f;
        GameLoop.Frame(0.01);
        Assert.Equal(30 + 0.25f * (-30 - 30), figure.BoneRotation("pole"), 0.001f);

        figure.ClearTrack(1);
        Assert.Equal(30, figure.BoneRotation("pole"));
    }

    [Fact]
    public void Clothes_stay_on_until_the_figure_goes_back_to_the_pool()
    {
        // A picture set by the user outlives ResetPose and a new animation that has no show key
        // for the slot. "hold" only fades the lamp, so it lets the square through.
        figure.SetAttachment("lamp", "square");
        figure.SetAttachment("atkbox", "");
        figure.ResetPose();
        figure.Play("hold", false);
        Assert.Equal("square", Lamp());

        figure.Play("hurt", false); // shows its own lamp while it plays
        Assert.Equal("round", Lamp());
        // Stored while "hurt" still covers it; the null comes to light once "hold" plays.
        figure.SetAttachment("lamp", null);
        Assert.Equal("round", Lamp());
        figure.Play("hold", false);
        Assert.Null(Lamp());

        // Drops the user's choice, so the slot falls back to the figure's own "round".
        figure.ForgetUser();
        Assert.Equal("round", Lamp());

        string? Lamp() => figure.FindSlot("lamp")!.Attachment;
    }

    [Fact]
    public void Hit_boxes_follow_their_bone()
    {
        figure.Play("atk1", false, startAt: 0.5f);
        Span<Vector2> corners = stackalloc Vector2[4];
        Assert.True(figure.FindSlot("atkbox")!.TryGetCorners(corners));
        // Two units up a pole that leans by 10 degrees; the box hangs half a unit below, all doubled by the bone.
        var middle = (corners[0] + corners[2]) / 2;
        var (sin, cos) = MathF.SinCos(10 * MathF.PI / 180);
        // Two units up less one unit down leaves one along the pole, whose upward direction is
        // (-sin, cos). The 1 before the sine is the pole's own move at 0.5.
        Assert.Equal(1 - sin * 1, middle.X, 0.001f);
        Assert.Equal(cos * 1, middle.Y, 0.001f);
        // Corners 0 and 1 share the side that is 100 wide: one unit, doubled by the bone's scale.
        Assert.Equal(2, (corners[1] - corners[0]).Length(), 0.001f);
    }

    [Fact]
    public void Mistakes_name_their_line_and_cost_only_their_part()
    {
        var mistakes = new List<string>();
        var data = Read("""
            {
              "bones": { "pole": { "on": "hook" }, "lamp": { "at": [0] } },
              "slots": ["flag", { "name": "lamp", "on": "nail" }],
              "animations": {
                "hold": { "flag": { "turn": [[0.5, 3], [0.2, 1]], "alpha": [[1, 0, "soft"]] } },
                "wave": {
                  "flag": { "scale": [[1, 2, 3]] },
                  "flog": { "turn": [[1, 2]] }
                }
              },
              "aliases": { "stand": "sit" }
            }
            """, mistakes);
        Assert.Equal(
        [
            "lantern(2): there is no bone 'hook'",
            "lantern(2): two numbers [x, y] are wanted here, not a list of 1",
            "lantern(3): there is no bone 'nail'",
            "lantern(5): this key at 0.2 comes after one at 0.5",
            "lantern(5): there is no curve 'soft', only linear, step, in, out, inout, back and four numbers",
            "lantern(8): there is no bone or slot 'flog'",
            "lantern(11): there is no animation 'sit' for 'stand' to stand for",
        ], mistakes);
        // The unknown "flog" costs only its own part: the scale key of "flag" at 1 still gives
        // "wave" its length.
        Assert.Equal(1, data.DurationOf("wave"));
    }

    [Fact]
    public void Broken_files_give_one_line_and_no_figure()
    {
        var lines = new List<string>();
        Log.Written += (_, line) => lines.Add(line);
        // The figure itself is readable here and only its three picture bytes are broken; the
        // first 12 bytes alone end within the figure. Each case must return null with one logged
        // line instead of throwing.
        var pack = SkeletonPack.Write(PlacedJson.Parse("""{ "slots": ["lamp"] }""", "lantern"), [1, 2, 3]);
        Assert.Null(Load("lantern", pack));
        Assert.Null(Load("pole", pack[..12]));
        Assert.Null(Load("empty", []));
        Assert.Equal(
        [
            "figures/lantern can't be read: its pictures are broken",
            "figures/pole can't be read: the figure is cut off",
            "figures/empty can't be read: the figure is cut off",
        ], lines);

        static SkeletonData? Load(string key, byte[] bytes) =>
            AssetTypes.Load<SkeletonData>(new AssetEntry($"{key}_SkeletonData.asset", "skeleton", bytes), $"figures/{key}");
    }

    /// <summary>The figure as the game gets it: read from JSON, stored and loaded.</summary>
    private static SkeletonData Read(string json, List<string>? mistakes = null)
    {
        // Writes and reads the figure back, so the tests also cover the stored form. Each picture
        // name resolves to the same made-up picture, so no image is needed. Without a list, the
        // first mistake is thrown and fails the test.
        using var stored = new MemoryStream();
        SkeletonCodec.Write(new BinaryWriter(stored), SkeletonReader.Read(
            "lantern", PlacedJson.Parse(json, "lantern"), new Vector2(64),
            (_, _, _) => new FigurePicture(new Rect(0, 0, 32, 32), new Rect(-50, -100, 100, 100)),
            mistake => (mistakes ?? throw mistake).Add(mistake.Message)));
        // Reading starts at the stream's position, which writing has left at the end.
        stored.Position = 0;
        return SkeletonCodec.Read(new BinaryReader(stored), "lantern");
    }
}
