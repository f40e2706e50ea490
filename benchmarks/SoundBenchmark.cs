using Engine;
using Engine.Sound;
using Game.Samples;
using Game.UI;

namespace Benchmarks;

/// <summary>
/// What a player hears in a minute of a fight: how many blows drown in the rest, how near the loudest moment comes to clipping, and how many
/// sounds begin each second.
/// </summary>
public sealed class SoundBenchmark : IBenchmark
{
    private const int Seconds = 60;

    /// <summary>Seconds in which a blow has to be heard.</summary>
    private const double Moment = 0.08;

    /// <summary>A blow that makes up a smaller share of what is heard in its moment is masked.</summary>
    private const double HeardShare = 0.1;

    private static readonly string[] Blows = ["HitBySwordAndKnife", "Hit"];

    public string Name => "sound";

    public void Run(Action<string, double> report)
    {
        foreach (var player in (SamplePlayer[])[SamplePlayer.Mid, SamplePlayer.Late])
            Listen(player, $", {player.Key} player", report);
    }

    private static void Listen(SamplePlayer player, string of, Action<string, double> report)
    {
        using var game = new LateGame(player, byFrames: true);
        Fight(game, 5);
        var record = AudioPlayer.Record = new SoundRecord();
        Fight(game, Seconds);
        AudioPlayer.Record = null;

        var heard = Array.ConvertAll(record.Samples.ToArray(), static sample => sample / (double)short.MaxValue);
        var blows = record.Starts.Where(static start => Blows.Contains(start.Clip.Name.Split('-', '.')[0])).ToList();
        report($"sound-masked-percent{of}", 100.0 * blows.Count(blow => IsMasked(blow, heard)) / blows.Count);
        report($"sound-peak-db{of}", 20 * Math.Log10(heard.Max(static sample => Math.Abs(sample))));
        report($"sound-starts-per-second{of}", record.Starts.Count / (double)Seconds);
    }

    /// <summary>Closes what opens meanwhile: it would pause the fight.</summary>
    private static void Fight(LateGame game, int seconds)
    {
        for (; seconds > 0; seconds--)
        {
            PopupManager.Instance.HideAllWindow();
            game.Play(1);
        }
    }

    private static bool IsMasked(SoundStart blow, double[] heard)
    {
        var length = (int)Math.Min(Moment * AudioClip.Rate, blow.Clip.FrameCount);
        var from = (int)(blow.At * AudioClip.Rate);
        var own = Enumerable.Range(0, length).Select(i => blow.Clip.From(i)[0] / (double)short.MaxValue * blow.Volume);
        var all = heard.Skip(from * 2).Where(static (_, i) => i % 2 == 0).Take(length);
        return EnergyOf(own) < HeardShare * EnergyOf(all);
    }

    /// <summary>Without the lowest tones, which a laptop doesn't play.</summary>
    private static double EnergyOf(IEnumerable<double> samples)
    {
        var share = Math.Exp(-2 * Math.PI * 250 / AudioClip.Rate);
        var (low, sum) = (0.0, 0.0);
        foreach (var sample in samples)
        {
            low = share * low + (1 - share) * sample;
            sum += (sample - low) * (sample - low);
        }

        return sum;
    }
}
