using System.Diagnostics;
using System.Numerics;
using Engine.Drawing;
using Engine.Scenes;
using Engine.Sound;
using Engine.UI;
using SkiaSharp;

namespace Engine.Window;

/// <summary>
/// Plays the game without a window, as fast as the machine allows. Every frame counts as a sixtieth of a second, and only
/// frames of which a picture is taken are drawn. A script acts as the player.
/// </summary>
/// <param name="width">Width of the pictures in pixels.</param>
public sealed class Capture(string folder, int width = Screen.Width) : IDisposable
{
    /// <summary>The width of the window on a common monitor, 558 x 993: the size at which pictures are judged.</summary>
    public const int WindowWidth = 558;

    /// <summary>Number of frames for which a tap holds the finger down.</summary>
    private const int TapFrames = 4;

    private const int DragFrames = 20;

    /// <summary>Frames between two looks for pictures that are not drawn any more.</summary>
    private const int FramesToFree = 600;

    /// <summary>Seconds that a script waits for the element to tap, or for the game to be ready.</summary>
    private const float Patience = 10;

    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(width, HeightFor(width)));
    private readonly Stopwatch watch = new();
    private readonly FrameCost cost = new();
    private readonly WindowWatch windows = new();
    private Canvas? canvas;
    private Film? film;
    private int warnings;

    /// <summary>Plays the script, then continues until <paramref name="seconds"/> of game time are over.</summary>
    /// <param name="steps">Null takes four pictures on the way.</param>
    public void Run(IReadOnlyList<CaptureStep> steps, float seconds)
    {
        Directory.CreateDirectory(folder);
        void CountWarnings(LogLevel level, string text) => warnings += level == LogLevel.Warning ? 1 : 0;
        Log.Written += CountWarnings;
        var last = Time.FrameCount + FramesIn(seconds);
        foreach (var step in steps.Count > 0 ? steps : Overview(seconds))
            Play(step);
        Frames((int)(last - Time.FrameCount));
        Log.Written -= CountWarnings;
    }

    /// <summary>Plays steps as they come. No game time passes between them.</summary>
    public void Follow(IEnumerable<CaptureStep> steps)
    {
        Directory.CreateDirectory(folder);
        foreach (var step in steps)
            Play(step);
    }

    /// <summary>Plays frames until the condition holds; false if it doesn't within ten seconds of game time.</summary>
    public static bool PlayUntil(Func<bool> isSo)
    {
        for (var frames = FramesIn(Patience); !isSo(); frames--)
        {
            if (frames == 0 || GameLoop.HasQuit)
                return false;

            MainThread.WaitForWork();
            GameLoop.Frame(Time.FixedStep);
        }

        return true;
    }

    /// <summary>Writes rows `name: value` about the run.</summary>
    public void Report(TextWriter output)
    {
        var frames = Math.Max(1, Time.FrameCount);
        output.WriteLine($"scene: {SceneLoader.Active?.Name ?? "none"}");
        output.WriteLine($"frames: {Time.FrameCount}");
        output.WriteLine(FormattableString.Invariant($"frame-ms: {watch.Elapsed.TotalMilliseconds / frames:0.###}"));
        cost.Report(output);
        windows.Report(output);
        output.WriteLine($"warnings: {warnings}");
        output.WriteLine($"errors: {Log.ErrorCount}");
    }

    public void TakePicture(string name)
    {
        Draw();
        using var image = surface.Snapshot();
        using var file = File.Create(Path.Combine(folder, name + ".png"));
        // Light compression: a picture is looked at once, and packing must not delay the run.
        using var pixels = image.PeekPixels();
        pixels.Encode(file, new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3));
    }

    public void Dispose()
    {
        Cut();
        Texture.Drawn = null;
        surface.Dispose();
    }

    /// <summary>Ends the film and the recording, if there are any.</summary>
    private void Cut()
    {
        film?.Dispose();
        film = null;
        Entrance.IsDrawn = false;
        AudioPlayer.Record?.Dispose();
        AudioPlayer.Record = null;
    }

    private static int HeightFor(int width) => (int)Math.Ceiling((double)width * Screen.Height / Screen.Width);

    private static int FramesIn(float seconds) => (int)MathF.Round(seconds / Time.FixedStep);

    private static IEnumerable<CaptureStep> Overview(float seconds)
    {
        const int pictures = 4;
        for (var i = 1; i <= pictures; i++)
        {
            yield return new CaptureStep(CaptureAction.Wait) { Seconds = seconds / pictures };
            yield return new CaptureStep(CaptureAction.Picture) { Text = i.ToString() };
        }
    }

    private void Frames(int count)
    {
        Texture.Drawn ??= [];
        watch.Start();
        for (var i = 0; i < count && !GameLoop.HasQuit; i++)
        {
            MainThread.WaitForWork(); // only a capture's frames wait for it, so it is none of their work
            cost.Begin();
            GameLoop.Frame(Time.FixedStep);
            cost.End();
            film?.Look();
            if (Time.FrameCount % FramesToFree == 0)
                Texture.FreeUndrawn();
            if (windows.Look())
                TakePicture("long-in-" + UIRoot.Instance.TopWindow!.GetType().Name);
            if (Time.FrameCount == FrameCost.Settled)
                cost.Settle();
        }

        watch.Stop();
    }

    private void Draw()
    {
        canvas ??= new Canvas(surface.Canvas);
        surface.Canvas.Clear(SKColors.Black);
        var state = surface.Canvas.Save();
        ScreenFit.Into(width, HeightFor(width)).Apply(surface.Canvas);
        Entrance.IsDrawn = false; // a single picture shows what has come in
        GameLoop.Draw(canvas);
        Entrance.IsDrawn = film != null;
        surface.Canvas.RestoreToCount(state);
    }

    private void Touch(Vector2 from, Vector2 to, int frames)
    {
        Act(new InputEvent(InputKind.TouchBegan) { Position = from });
        for (var i = 1; i <= frames; i++)
        {
            if (from == to)
                Frames(1);
            else
                Act(new InputEvent(InputKind.TouchMoved) { Position = Vector2.Lerp(from, to, (float)i / frames) });
        }

        Act(new InputEvent(InputKind.TouchEnded) { Position = to });
    }

    private bool TryTap(string name)
    {
        var element = UIRoot.VisibleIn(UIRoot.Instance)
            .Where(it => it.Name == name || it.Text == name || it.GetType().Name == name)
            .Where(it => ButtonOf(it) is not { } button || UIRoot.Instance.IsInReach(it, button))
            .OrderBy(static it => ButtonOf(it) == null) // a window's title often says the same as its button
            .ThenBy(static it => it.ToScreen(Vector2.Zero).Y)
            .FirstOrDefault();
        if (element == null)
            return false;

        var place = element.ToScreen(element.Size / 2);
        Touch(place, place, TapFrames);
        return true;

        static UIObject? ButtonOf(UIObject? thing)
        {
            while (thing is not (null or Button) && !thing.Clicked.HasHandlers)
                thing = thing.Parent;
            return thing;
        }
    }

    /// <summary>Repeats the attempt in each frame until it succeeds, and logs the complaint after <see cref="Patience"/>.</summary>
    private void Insist(Func<bool> attempt, string complaint)
    {
        for (var frames = FramesIn(Patience); frames > 0 && !GameLoop.HasQuit; frames--)
        {
            if (attempt())
                return;

            Frames(1);
        }

        Log.Error(complaint);
    }

    private void Act(in InputEvent happened)
    {
        Input.Add(happened);
        Frames(1);
    }

    /// <summary>
    /// Random taps, drags and keys all over the screen, except for the key that asks to quit. Every third tap hits the middle of an
    /// element that answers to taps, so that small buttons, which close windows, get their share.
    /// </summary>
    private void Fumble(float seconds, Random chance)
    {
        var keys = Enum.GetValues<Key>().Except([Key.None, Key.Escape]).ToArray();
        var end = Time.FrameCount + FramesIn(seconds);
        while (Time.FrameCount < end && !GameLoop.HasQuit)
        {
            var place = Somewhere();
            Play(chance.Next(10) switch
            {
                < 6 => new CaptureStep(CaptureAction.Tap) { From = place },
                < 8 => new CaptureStep(CaptureAction.Drag) { From = place, To = Somewhere() },
                8 => new CaptureStep(CaptureAction.Key) { Key = keys[chance.Next(keys.Length)] },
                _ => new CaptureStep(CaptureAction.Wait) { Seconds = chance.NextSingle() },
            });
        }

        Vector2 Somewhere()
        {
            var place = Screen.Size * new Vector2(chance.NextSingle(), chance.NextSingle());
            if (chance.Next(3) > 0)
                return place;

            var buttons = UIRoot.VisibleIn(UIRoot.Instance.TopWindow ?? (UIComponent)UIRoot.Instance)
                .Where(static thing => thing is Button || thing.Clicked.HasHandlers).ToArray();
            if (buttons.Length == 0)
                return place;

            var button = buttons[chance.Next(buttons.Length)];
            return button.ToScreen(button.Size / 2);
        }
    }

    private void Play(CaptureStep step)
    {
        switch (step.Action)
        {
            case CaptureAction.Wait:
                Frames(FramesIn(step.Seconds));
                break;
            case CaptureAction.Tap when step.Text.Length > 0:
                Insist(() => TryTap(step.Text), $"the script can't tap '{step.Text}': it isn't on the screen, or something covers it");
                break;
            case CaptureAction.Tap:
                Touch(step.From, step.From, TapFrames);
                break;
            case CaptureAction.Drag:
                Touch(step.From, step.To, DragFrames);
                break;
            case CaptureAction.Type:
                Act(new InputEvent(InputKind.Text) { Text = step.Text });
                break;
            case CaptureAction.Key:
                Act(new InputEvent(InputKind.KeyDown) { Key = step.Key });
                Act(new InputEvent(InputKind.KeyUp) { Key = step.Key });
                break;
            case CaptureAction.Fumble:
                Fumble(step.Seconds, new Random(step.Seed));
                break;
            case CaptureAction.Own:
                Guard.Run(() => Insist(step.Try!, $"the game never got ready for '{step.Text}'"), step.Text);
                Frames(1);
                break;
            case CaptureAction.Picture:
                TakePicture(step.Text);
                break;
            case CaptureAction.Sound:
                AudioPlayer.Record?.Dispose();
                AudioPlayer.Record = new SoundRecord(Path.Combine(folder, step.Text));
                break;
            case CaptureAction.Film:
                film?.Dispose();
                film = new Film(Path.Combine(folder, step.Text), step.Every, step.Area, width / 2);
                Entrance.IsDrawn = true;
                break;
            case CaptureAction.Cut:
                Cut();
                break;
        }
    }
}
