namespace Server.Tests;

/// <summary>The late player looks at everything that the main screen leads to.</summary>
[BeginsFirst]
public sealed class LateVisitTests : VisitTest
{
    /// <summary>Of the events' calendar. WEEK=3 visits another.</summary>
    private static readonly int Week = int.TryParse(Environment.GetEnvironmentVariable("WEEK"), out var week) ? week : 1;

    [Fact]
    public void Every_tab_and_every_event_of_a_week_opens() => Visit(() =>
    {
        SetWeek(Week);
        LaunchAs(SamplePlayer.Late);
        foreach (var tab in Enum.GetValues<EduTab>().Where(static tab => tab != EduTab.None))
        {
            var button = Main.uiNode.tabNode.GetChild($"tabBtn{(int)tab}")!;
            Tap(button);
            PlayUntil(() => Main.uiNode.eduTab == tab);
            TurnPages($"{(int)tab} {tab}", Main.uiNode.contentNode);
            Tap(button);
            PlayUntil(() => IsOnMainScreen && Main.uiNode.eduTab == EduTab.None);
        }

        foreach (var entry in Hub.LiveEvents.Listed.Where(static entry => entry.Data.isOpen))
        {
            OpenFromList<Window>(entry.Data);
            PlayUntil(() => Top is { Touchable: true } and not HDListWindow, $"'{entry.Data.name}' opens");
            TurnPages($"event {entry.Data.redPointKey}", Top!.Content!);
            Popups.HideAllWindow();
        }
    });

    /// <summary>Taps each tab within the view, also those that come to light by it.</summary>
    private void TurnPages(string place, UIComponent view)
    {
        var seen = new HashSet<UIObject>();
        for (var page = 1; ; page++)
        {
            Play(1);
            Look($"{place} {page}");
            var tabs = UIRoot.VisibleIn(view).OfType<Button>().Where(static button => button.Mode == ButtonMode.Radio).ToList();
            seen.UnionWith(tabs.Where(static tab => tab.Selected));
            if (tabs.Find(tab => !seen.Contains(tab)) is not { } next)
                return;

            seen.Add(next);
            Tap(next);
        }
    }
}
