using Game.Events;
using Game.Samples;
using HDCommonUI;

namespace TestKit;

// Live events, by the week of their calendar.
public abstract partial class GameTest
{
    /// <summary>Nine on the Monday of that week, from 1. Follow it with <c>LaunchAs</c> where the test needs the server.</summary>
    protected static void SetWeek(int week) => SetDate(new DateTimeOffset(EventCalendar.Monday(week), TimeSpan.Zero));

    /// <summary>The late player's main screen in that week, without a server.</summary>
    protected static void EnterInWeek(int week)
    {
        SetWeek(week);
        EnterAs(SamplePlayer.Late);
    }

    /// <summary>Closes what greets the player, and taps the list's button and the event's card.</summary>
    protected static T OpenFromList<T>(IHDData data) where T : Engine.UI.Window
    {
        PlayUntil(() =>
        {
            if (IsOnMainScreen)
                return !Game.UI.GuideAnimeManager.Instance.inAnime; // a banner would lie over the button

            PopupManager.Instance.HideAllWindow();
            return false;
        });
        Main.powerSavingObject?.wakeUp(); // a long row of banners sends the game to sleep
        Tap(Main.uiNode.hdBtn);
        var list = Open<HDListWindow>().viewNode.list;
        var card = Enumerable.Range(0, list.ItemCount).Select(list.GetItem).OfType<HDListCellNode>()
            .Single(card => card.Entry.Data == data);
        list.ScrollToItem(list.IndexOf(card));
        Frames(1);
        Tap(card);
        return Open<T>();
    }

    /// <summary>Taps the tab of that module.</summary>
    protected static void TapTab(EventWindow window, string module) =>
        Tap(window.viewNode.tabList.GetItem(window.Event.activeModule.IndexOf(module))!);

    /// <summary>Without a server: the windows turn as it would turn them. Call it after a <c>Skip</c>.</summary>
    protected static void TurnCalendar() => Hub.openGetSuccByRequest(Hub.openDataRoot.dataList.ToDictionary(
        window => window.id,
        window =>
        {
            var (schedule, zone) = (window.config.Schedule, Engine.Time.Clock.LocalTimeZone);
            return schedule.Describe(Now, zone, schedule.Turn(Now, zone, new(window.model?.Period ?? 0, window.beginTime, window.endTime)));
        }));

    /// <summary>On five days in a row the player does what events ask of him, and wins so many stages.</summary>
    /// <param name="claim">What he takes at the end of each.</param>
    protected static void VisitForFiveDays(int stages, Action claim)
    {
        for (var day = 0; day < 5; day++)
        {
            if (day > 0)
            {
                Skip(TimeSpan.FromDays(1));
                TurnCalendar();
            }

            Hub.statMRDL();
            Hub.statMRRW(new TaskParameters(3));
            Hub.statJBBOSS(new TaskParameters(5));
            Hub.statTG(new TaskParameters(stages));
            Hub.statCQBX();
            Hub.statFB(new TaskParameters(2));
            claim();
        }
    }
}
