/*
 * Builds the event's window and makes it known to the list of events. WeekHDEvents turns the runs
 * in the data root into entries, each with a factory that opens the window at a requested tab. The
 * window then maps the tab's name to a page.
 */
using WeekHDUI;

namespace Game.Events;

/// <summary>The weekly boss event: the day's bosses, the exchange, the packs and the pass.</summary>
public sealed class WeekHDWindow(WeekHDData data, string? tab = null) : EventWindow(data, tab)
{
    protected override string? Rules => data.config.Rules;

    /// <summary>
    /// The names must match those in the configuration's activeModule; an unknown one gives null
    /// instead of a page.
    /// </summary>
    protected override EventPage? MakePage(string module) => module switch
    {
        HDModule.Trial => WeekHDTrialNode.CreateInstance(),
        HDModule.Store => WeekHDStoreNode.CreateInstance(),
        HDModule.Reward => WeekHDRewardNode.CreateInstance(),
        WeekHDData.PassModule => WeekHDBPNode.CreateInstance(),
        _ => null,
    };

    protected override string? TitleOf(string module) => module == WeekHDData.PassModule ? "轮值簿" : base.TitleOf(module);
}

public sealed class WeekHDEvents : EventFamily
{
    /// <summary>
    /// Without a data root the result is an empty list, not null.
    /// </summary>
    public override IEnumerable<EventEntry> Events(EducationData hub) =>
        hub.weekHDDataRoot?.dataList.Select(static data => new EventEntry(data, tab => new WeekHDWindow(data, tab))) ?? [];
}
