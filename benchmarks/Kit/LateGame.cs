using EducationUI;
using Engine;
using Engine.Drawing;
using Engine.Window;
using Game.Samples;
using SkiaSharp;

namespace Benchmarks;

/// <summary>A sample player on his main screen, without a server: the late one unless another is given.</summary>
internal sealed class LateGame : IDisposable
{
    private readonly FreshGame program = new();
    private readonly Canvas canvas = new(new SKNoDrawCanvas(Screen.Width, Screen.Height));

    /// <param name="byFrames">Whether the clock runs with the frames, as it does for who plays at a normal speed.</param>
    public LateGame(SamplePlayer? player = null, bool byFrames = false)
    {
        if (byFrames)
            Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch.AddYears(57));
        (player ?? SamplePlayer.Late).Enter();
        while (!SamplePlayer.IsOnMainScreen)
            Frame();
    }

    public static EducationNode Main => EducationNode.Instance!;

    /// <summary>Milliseconds of this thread. Pictures are decoded on others, as in the window.</summary>
    /// <param name="act">What the player does in this frame.</param>
    public double Frame(Action? act = null) => FrameCost.Record(target =>
    {
        canvas.Target = target;
        MainThread.WaitForWork();
        act?.Invoke();
        GameLoop.Frame(Time.FixedStep);
        GameLoop.Draw(canvas);
    });

    public void Play(double seconds)
    {
        for (var frames = seconds / Time.FixedStep; frames > 0; frames--)
            Frame();
    }

    public void Dispose() => program.Dispose();
}
