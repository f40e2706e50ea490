using EducationUI;

namespace Server.Tests;

/// <summary>The late player goes to every page that the main screen leads to, and presses what he finds there.</summary>
public abstract class PageVisitTest : VisitTest
{
    /// <summary>Buttons that lead away from the page, or into a fight.</summary>
    protected static readonly string[] Ways = ["closeButton", "enterBtn", "goBtn"];

    /// <summary>Begins in this week of the events, on a server that always draws the same.</summary>
    protected void Arrive(int week)
    {
        SetWeek(week);
        var tables = GameTables.Load();
        tables.Chests!.Chance = new Random(7);
        StartServer(tables);
        LaunchAs(SamplePlayer.Late);
    }

    /// <summary>Opens each tab and each event, and does this on each of their pages.</summary>
    protected void GoRound(Action<string, UIComponent> atPage)
    {
        Main.increasePauseCount(); // or the pages would tell how far he has fought meanwhile
        foreach (var tab in Enum.GetValues<EduTab>().Where(static tab => tab != EduTab.None))
        {
            var button = Main.uiNode.tabNode.GetChild($"tabBtn{(int)tab}")!;
            Tap(button);
            PlayUntil(() => Main.uiNode.eduTab == tab);
            TurnPages($"{(int)tab} {tab}", Main.uiNode.contentNode, atPage);
            LeaveTab();
        }

        GoRoundEvents(atPage);
        Main.decreasePauseCount();
    }

    /// <summary>Opens each event that is open, and does this on each of its pages.</summary>
    protected void GoRoundEvents(Action<string, UIComponent> atPage)
    {
        foreach (var entry in Hub.LiveEvents.Listed.Where(static entry => entry.Data.isOpen))
        {
            OpenFromList<Window>(entry.Data);
            PlayUntil(() => Top is { Touchable: true } and not HDListWindow, $"'{entry.Data.name}' opens");
            TurnPages($"event {entry.Data.redPointKey}", Top!.Content!, atPage);
            Popups.HideAllWindow();
            LeaveTab();
        }
    }

    /// <summary>Rewards that the page had no time to show may come up meanwhile, and take the tap.</summary>
    private static void LeaveTab()
    {
        for (var second = 0; !IsOnMainScreen || Main.uiNode.eduTab != EduTab.None; second++)
        {
            Assert.True(second < 20, $"The tab {Main.uiNode.eduTab} never closes, under {Top}.");
            if (Top != null)
                Popups.HideAllWindow();
            else if (Main.uiNode.eduTab != EduTab.None)
                Tap(Main.uiNode.tabNode.GetChild($"tabBtn{(int)Main.uiNode.eduTab}")!);
            Play(1);
        }
    }

    /// <summary>The buttons of a page that he could press now, without its tabs and those with these names.</summary>
    protected static IEnumerable<Button> StepsOf(UIComponent view, string[] others) => UIRoot.VisibleIn(view).OfType<Button>().Where(button =>
        button is { Mode: ButtonMode.Plain, Greyed: false } && !others.Contains(button.Name)
        && IsMeantForTaps(button) && UIRoot.Instance.IsInReach(button));

    /// <summary>Presses a button of this window, or of a tab.</summary>
    /// <returns>The window that is on top then, or what he is told. Empty if neither is new.</returns>
    protected static string Press(Button button, Window? window)
    {
        ForgetToast();
        Tap(button);
        Play(1, framesPerSecond: 20);
        PlayUntil(static () => (Top ?? (UIObject?)EducationNode.Instance) is null or { Touchable: true }); // a draw or a chest takes its time
        FailIfAny();
        return Top != window ? Top?.GetType().Name ?? "closes" : (Told ?? Explained) is { } told ? $"'{told}'" : "";
    }

    /// <summary>Closes what has opened over a window or tab, also what follows it. If the window itself has closed, those below it stay.</summary>
    /// <param name="window">Null for a tab.</param>
    protected static void CloseAbove(Window? window)
    {
        for (var wait = 0; wait < 6 && window is not { IsInView: false } && (wait == 0 || Top != window); wait++)
        {
            while (Top is { } top && top != window)
            {
                Press(Key.Escape); // as the player does: a window that is torn away hasn't told him what he has got
                (top as RewardWindow)?.CloseBtnEvent();
                top.HideImmediately();
            }

            Play(0.5, framesPerSecond: 20);
        }
    }

    /// <summary>Taps each tab within the view, also those that come to light by it.</summary>
    protected static void TurnPages(string place, UIComponent view, Action<string, UIComponent> atPage)
    {
        var seen = new HashSet<UIObject>();
        for (var page = 1; ; page++)
        {
            Play(1);
            atPage($"{place} {page}", view);
            if (!view.IsInView)
                return;

            var tabs = UIRoot.VisibleIn(view).OfType<Button>().Where(static button => button.Mode == ButtonMode.Radio).ToList();
            seen.UnionWith(tabs.Where(static tab => tab.Selected));
            if (tabs.Find(tab => !seen.Contains(tab)) is not { } next)
                return;

            seen.Add(next);
            Tap(next);
        }
    }
}
