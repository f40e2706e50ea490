using System.Diagnostics;
using Engine;
using Engine.Drawing;
using Engine.UI;
using Game.Battle;
using Game.UI;

namespace Benchmarks;

/// <summary>
/// By how much the game grows while the late player lets his hero fight, in full sight. What it takes in the first ten minutes it needs.
/// `HOURS=1` plays a shorter time. A wave of more than two minutes is one that nobody wins.
/// </summary>
public sealed class HoursBenchmark : IBenchmark
{
    private const double Settling = 600;

    private BattleObject? battle;
    private int foesBeaten;
    private int waveSeconds;
    private int longestWave;

    public string Name => "hours";

    public bool TakesLong => true;

    public void Run(Action<string, double> report)
    {
        var hours = Wanted.Number("HOURS", 8);
        using var game = new LateGame();
        LateGame.Main.mainData.setPowerSavingSetting(false);
        Play(game, Settling);
        var settled = Megabytes();
        report("settled-mb", settled);
        report("settled-heap-mb", GC.GetTotalMemory(false) / (double)(1 << 20));
        report("settled-textures", Texture.Count);
        for (var hour = 1; hour < hours; hour++)
        {
            Play(game, 3600);
            report($"growth-after-{hour}-mb", Megabytes() - settled);
            report($"foes-beaten-after-{hour}", foesBeaten);
        }

        Play(game, hours % 1 == 0 ? 3600 : hours % 1 * 3600);
        report("hours", hours);
        report("foes-beaten", foesBeaten);
        report("longest-wave-s", longestWave);
        report("growth-mb", Megabytes() - settled);
        report("heap-mb", GC.GetTotalMemory(false) / (double)(1 << 20));
        report("textures", Texture.Count);
    }

    /// <summary>One frame of each second is drawn as well.</summary>
    private void Play(LateGame game, double seconds)
    {
        for (; seconds > 0; seconds--)
        {
            if (UIRoot.Instance.TopWindow != null)
                PopupManager.Instance.HideAllWindow();
            if (LateGame.Main.battleObject is { } running && running != battle)
            {
                battle = running;
                battle.enemyDeadEvent += (_, way) => foesBeaten += way == LeaveBattleType.Death ? 1 : 0;
            }

            waveSeconds = battle?.battleStatus == BattleStatus.WaveStay ? waveSeconds + 1 : 0;
            longestWave = Math.Max(longestWave, waveSeconds);
            game.Frame();
            for (var frame = 1; frame < 60; frame++)
            {
                MainThread.WaitForWork();
                GameLoop.Frame(Time.FixedStep);
            }
        }
    }

    private static double Megabytes()
    {
        for (var i = 0; i < 2; i++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
            GC.WaitForPendingFinalizers();
        }

        using var self = Process.GetCurrentProcess();
        return self.WorkingSet64 / (double)(1 << 20);
    }
}
