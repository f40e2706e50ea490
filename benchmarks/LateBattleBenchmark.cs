/*
 * Measures processor time and allocation of a heavy fight, once for each type of weapon. Run
 * prepares one LateGame, then for each type equips the weapon of the highest quality, meets the
 * foe, plays a stretch unmeasured and records the next frames. Each weapon gets its own rows, and
 * the worst median becomes the overall result.
 */
using Engine;
using Game.Meta;
using Game.Samples;

namespace Benchmarks;

/// <summary>The busiest fight there is: the late player with every book and the best weapon of each kind against a master, at double speed.</summary>
public sealed class LateBattleBenchmark : IBenchmark
{
    private const int Master = 2550;
    private const int Frames = 600;

    public string Name => "late-battle";

    public void Run(Action<string, double> report)
    {
        using var game = new LateGame();
        var hub = LateGame.Main.mainData;
        foreach (var book in hub.bookDataRoot.dataList.Where(static book => !book.IsLearned).ToList())
            hub.gainBook(book);
        var kinds = hub.equipmentDataRoot.dataList.Select(static data => data.config).Where(static kind => kind.type == EquipmentSlot.Weapon);
        Time.Scale = 2;
        var slowest = 0.0;
        // The groups are fixed in a list before the loop, as its body adds equipment to the same
        // hub that they are read from.
        foreach (var school in kinds.GroupBy(static kind => kind.weaponType).ToList())
        {
            var best = school.MaxBy(static kind => kind.quality.id)!;
            hub.setSuitSlot(hub.heroData.suitList[0], EquipmentSlot.Weapon, hub.addEquipmentInstance(best.id, SampleShare.Channel)!);
            DevSteps.MeetFoe(Master);
            // Lets the fight get going for 600 frames, so that its start isn't in the figures.
            game.Play(Frames * Time.FixedStep);
            var times = new List<double>();
            var allocated = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < Frames; i++)
                times.Add(game.Frame());
            // Includes what FrameCost's recorder and the growing list of times allocate on this
            // thread.
            report($"late-battle-bytes, weapon {best.id}", (GC.GetAllocatedBytesForCurrentThread() - allocated) / (double)Frames);
            report($"late-battle-cpu-ms, weapon {best.id}", FrameCost.Median(times));
            slowest = Math.Max(slowest, FrameCost.Median(times));
        }

        report("late-battle-cpu-ms", slowest);
    }
}
