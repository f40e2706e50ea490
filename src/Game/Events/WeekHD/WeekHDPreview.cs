/*
 * Stages the weekly boss event for previews. The constructor registers the steps, whose factories
 * prepare a state and then build a window on it. They work on one shared run, so the coins, the
 * beaten boss and the bought packs stay in it for whatever is opened later.
 */
namespace Game.Events;

/// <summary>The weekly boss event: its four pages, the second boss, an offer, and gifts for packs.</summary>
public sealed class WeekHDPreview : EventPreview
{
    public WeekHDPreview() : base(week: 4)
    {
        Open("the day's first boss", () => new WeekHDWindow(Event));
        Open("the second one", () =>
        {
            // The list is empty while no boss entry is current, so the index relies on the run
            // having taken its first period.
            var boss = Event.getTrialList(Hub)[0];
            boss.dataRoot.passChapter(boss, 1, pass: true);
            Hub.addWeekHDCount(85, Event);
            return new WeekHDWindow(Event);
        });
        Open("the exchange", () => new WeekHDWindow(Event, HDModule.Store));
        Step("an offer", () => PopupManager.Instance.ShowWindow(new WeekHDPurchaseWindow(Event, Event.unlockRewardList[0])));
        Open("the packs", () =>
        {
            var pack = Hub.storeDataRoot.getData(2351)!;
            // A pack counts only while the event is open and has current packs; the result is
            // ignored here.
            for (var bought = 0; bought < 4; bought++)
                Event.buyStoreItem(pack);
            return new WeekHDWindow(Event, HDModule.Reward);
        });
        Open("the pass", () =>
        {
            // A due day is begun on the passes before the window reads them.
            Event.updateByNTPTime(NTPManager.Instance.time);
            return new WeekHDWindow(Event, WeekHDData.PassModule);
        });
        Step("a track bought", () => Hub.paidWeekHDBP(Event.id));
    }

    /// <summary>
    /// Looked up at each use, so a step gets the run that exists when it executes, not when it was
    /// registered.
    /// </summary>
    private static WeekHDData Event => Hub.weekHDData3!;
}
