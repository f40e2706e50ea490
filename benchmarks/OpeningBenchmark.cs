using System.Runtime;
using Engine;
using Engine.Drawing;
using Engine.UI;
using Engine.UI.Previews;
using Engine.Window;
using Game.Samples;
using Game.UI;
using SkiaSharp;

namespace Benchmarks;

/// <summary>
/// The longest frame that the first opening of a window makes, in all previews that play on the main screen. The code is compiled in a first
/// round: the player gets it as machine code. For the second one, all that the game loads is gone again. Frames in which garbage was collected
/// don't count here, but in <see cref="PlayBenchmark"/>. `PREVIEW=House` plays only some previews.
/// Their players have no server, so the warnings that open orders or an upload did not arrive are right. One about a picture is a mistake.
/// </summary>
public sealed class OpeningBenchmark : IBenchmark
{
    private const int FramesOfOpening = 20, FramesAfterStep = 60, FramesToExpect = 600;

    private const int Told = 25;

    private readonly Canvas canvas = new(new SKNoDrawCanvas(Screen.Width, Screen.Height));
    private readonly Dictionary<string, double> times = [];

    public string Name => "opening";

    public void Run(Action<string, double> report)
    {
        var wanted = Environment.GetEnvironmentVariable("PREVIEW") ?? "";
        var previews = PreviewWalk.Find(typeof(DevSteps).Assembly).Values
            .Where(type => type.IsSubclassOf(typeof(PlayerPreview)) && type.Name.Contains(wanted)).ToList();
        previews.ForEach(Play);
        times.Clear();
        previews.ForEach(Play);
        foreach (var (name, time) in times.OrderByDescending(static pair => pair.Value).Take(Told))
            report($"opening {name}, ms", time);
        report("windows", times.Count);
        report("slowest-window-ms", times.Values.Max());
    }

    private void Play(Type preview)
    {
        using var program = new FreshGame();
        PackageBinders.BindAll();
        var (seen, opening) = (new HashSet<string>(), 0);
        foreach (var step in ((Preview)Activator.CreateInstance(preview)!).Steps)
        {
            var act = step.Act;
            for (var frame = 0; frame < (step.IsSo == null ? FramesAfterStep : FramesToExpect) && step.IsSo?.Invoke() != true; frame++)
            {
                var collections = GC.CollectionCount(0);
                var time = Frame(act);
                act = null;
                if (UIRoot.Instance.TopWindow?.GetType().Name is not { } top)
                    continue;

                opening = seen.Add(top) ? FramesOfOpening : opening - 1;
                if (opening > 0 && GC.CollectionCount(0) == collections)
                    times[top] = Math.Max(times.GetValueOrDefault(top), time);
            }
        }
    }

    /// <summary>Milliseconds of a frame that begins with this action, without what the compiler takes of them.</summary>
    private double Frame(Action? act)
    {
        MainThread.WaitForWork();
        var compiling = JitInfo.GetCompilationTime(currentThread: true);
        return FrameCost.Record(target =>
        {
            canvas.Target = target;
            act?.Invoke();
            GameLoop.Frame(Time.FixedStep);
            GameLoop.Draw(canvas);
        }) - (JitInfo.GetCompilationTime(currentThread: true) - compiling).TotalMilliseconds;
    }
}
