using Engine;
using Engine.UI;
using Game.Samples;
using Game.UI;

namespace Benchmarks;

/// <summary>
/// The longest frame that the first opening of a window makes. The code is compiled in a first round: the player gets it as machine code. For
/// the second one, all that the game loads is gone again.
/// </summary>
public sealed class OpeningBenchmark : IBenchmark
{
    private const int Frames = 20;
    private const int Told = 12;

    public string Name => "opening";

    public void Run(Action<string, double> report)
    {
        OpenAll();
        var times = OpenAll();
        foreach (var (name, time) in times.OrderByDescending(static pair => pair.Value).Take(Told))
            report($"opening {name}, ms", time);
        report("windows", times.Count);
        report("slowest-window-ms", times.Values.Max());
    }

    private static Dictionary<string, double> OpenAll()
    {
        using var game = new LateGame();
        var times = new Dictionary<string, double>();
        foreach (var type in typeof(DevSteps).Assembly.GetExportedTypes().Where(static type => type.IsSubclassOf(typeof(Window)) && !type.IsAbstract))
        {
            try
            {
                Window? window = null;
                MainThread.Post(() => window = DevSteps.Open(type.Name));
                var longest = 0.0;
                for (var i = 0; i < Frames; i++)
                    longest = Math.Max(longest, game.Frame());
                if (window != null)
                    times[type.Name] = longest;
                PopupManager.Instance.HideAllWindow();
                game.Frame();
            }
            catch (Exception trouble)
            {
                Console.Error.WriteLine($"{type.Name}: {trouble.Message}"); // opened without what it shows
            }
        }

        return times;
    }
}
