using EducationUI;
using Engine;
using Engine.Assets;
using Engine.Drawing;
using Engine.Window;
using Game.Samples;
using SkiaSharp;

namespace Benchmarks;

/// <summary>The late sample player on his main screen, without a server, in a folder that goes with him.</summary>
internal sealed class LateGame : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("late-").FullName;
    private readonly Canvas canvas = new(new SKNoDrawCanvas(Screen.Width, Screen.Height));

    public LateGame()
    {
        GameLoop.Reset();
        Folders.Use(folder, packaged: null);
        SamplePlayer.Late.Enter();
        while (!SamplePlayer.IsOnMainScreen)
            Frame();
    }

    public static EducationNode Main => EducationNode.Instance!;

    /// <summary>Milliseconds of this thread. Pictures are decoded on others, as in the window.</summary>
    public double Frame() => FrameCost.Record(target =>
    {
        canvas.Target = target;
        MainThread.WaitForWork();
        GameLoop.Frame(Time.FixedStep);
        GameLoop.Draw(canvas);
    });

    public void Play(double seconds)
    {
        for (var frames = seconds / Time.FixedStep; frames > 0; frames--)
            Frame();
    }

    public void Dispose()
    {
        GameLoop.Reset();
        Folders.Use(null, null);
        Directory.Delete(folder, recursive: true);
    }
}
