using EducationUI;
using Game.Meta;
using Game.State;

namespace Benchmarks;

/// <summary>
/// What the player of a journey reports to tasks and events: a row for each sitting, with the date, his best stage, how far he is in some tracks
/// (for the long trial, how often he has entered each chapter), and each kind by its name.
/// </summary>
internal sealed class JourneyDeeds(string file) : IDisposable
{
    private readonly StreamWriter rows = new(file) { AutoFlush = true };
    private readonly SortedDictionary<int, double> counts = [];
    private EducationData? followed;

    /// <summary>Listens to the game of this sitting once it has loaded.</summary>
    public void Follow()
    {
        if (EducationNode.Instance?.mainData is not { } hub || hub == followed)
            return;

        followed = hub;
        hub.statAction += report => counts[report.type] = counts.GetValueOrDefault(report.type) + Math.Max(report.cnt, report.cnt2);
    }

    public void Write(DateTimeOffset when)
    {
        var names = TaskType.Types.ToDictionary(static type => type.Value, static type => type.Key);
        if (EducationNode.Instance?.mainData is not { } hub)
            return;

        rows.WriteLine(FormattableString.Invariant($"{when:MM-dd HH:mm} stage {hub.chapterData?.maxStage + 1} pass {hub.bpDataRoot.active.totalCount} ")
            + $"house {hub.houseDataRoot.currentHouse}:{hub.houseDataRoot.currentPartLevel} stickers {hub.stickerDataRoot?.curOwnStickerCount} "
            + $"TDSHD {string.Join(',', hub.tdsHDDataRoot!.getData(1)!.trialDataRoot!.dataList.Select(static chapter => chapter.battleCount))} | "
            + string.Join(' ', counts.Select(one => FormattableString.Invariant($"{names[one.Key]} {one.Value:0}"))));
        counts.Clear();
    }

    public void Dispose() => rows.Dispose();
}
