using HDCommonUI;

namespace TestKit;

// Live events, by the week of the events' calendar.
public abstract partial class GameTest
{
    /// <summary>
    /// Sets the clock to Monday, 9:00, of a week counted from 1. Use <c>LaunchAs</c> afterwards if the test needs the server.
    /// </summary>
    protected static void SetWeek(int week) => SetDate(new DateTimeOffset(EventCalendar.Monday(week), TimeSpan.Zero));

    /// <summary>Enters the main screen as the late player in that week, without a server.</summary>
    protected static void EnterInWeek(int week)
    {
        SetWeek(week);
        EnterAs(SamplePlayer.Late);
    }

    /// <summary>Closes the windows that greet the player, then taps the button of the event list and the event's card.</summary>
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
        for (var tries = 0; Top is not HDListWindow && tries < 5; tries++) // what comes up at this moment may take the tap
        {
            Tap(Main.uiNode.hdBtn);
            Play(0.5);
        }

        var list = Open<HDListWindow>().viewNode.list;
        var card = Enumerable.Range(0, list.ItemCount).Select(list.GetItem).OfType<HDListCellNode>()
            .Single(card => card.Entry.Data == data);
        list.ScrollToItem(list.IndexOf(card));
        Frames(1);
        Tap(card);
        return Open<T>();
    }

    /// <summary>Whether the red dot with this key is lit.</summary>
    protected static bool HasDot(string key) => Main.redPointManager.getRedPointObj(key).isRedPoint;

    protected static bool HasDot(IHDData data) => HasDot(data.redPointKey);

    /// <summary>The content of a common event's run as it is after a restart.</summary>
    protected static HDContentData Reloaded(HDData data)
    {
        var copy = new HDData();
        copy.initialize();
        copy.reloadByData(JsonParse.DeserializeObject(JsonParse.SerializeObject(data.toCacheData())), data.config);
        return copy.currData!;
    }

    /// <summary>Taps the tab of this module.</summary>
    protected static void TapTab(EventWindow window, string module) =>
        Tap(window.viewNode.tabList.GetItem(window.Event.activeModule.IndexOf(module))!);

    /// <summary>Updates the events' runs as the server would. Call it after a <c>Skip</c> in tests without a server.</summary>
    protected static void TurnCalendar() => Game.Events.OpenSample.TurnCalendar(Hub);

    /// <summary>On five days in a row, does what events ask of the player and wins this many stages.</summary>
    /// <param name="claim">Claims rewards at the end of each day.</param>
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
