namespace Server.Tests;

/// <summary>The late player looks at everything that the main screen leads to.</summary>
[BeginsFirst]
public sealed class LateVisitTests : VisitTest
{
    /// <summary>Of the events' calendar. WEEK=3 visits another.</summary>
    private static readonly int Week = int.TryParse(Environment.GetEnvironmentVariable("WEEK"), out var week) ? week : 1;

    private readonly Ledger ledger = new("Server.Tests/Visits/late.txt");
    private readonly List<string> faults = [];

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

        if (Week == 1)
            ledger.Compare();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    });

    /// <summary>Taps each tab within the view, also those that come to light by it.</summary>
    private void TurnPages(string place, UIComponent view)
    {
        var seen = new HashSet<UIObject>();
        for (var page = 1; ; page++)
        {
            Play(1);
            Look($"{place} {page}");
            ledger.Look($"{place} {page}", view);
            faults.AddRange(Faults(view).Select(fault => $"{place} {page}: {fault}"));
            var tabs = UIRoot.VisibleIn(view).OfType<Button>().Where(static button => button.Mode == ButtonMode.Radio).ToList();
            seen.UnionWith(tabs.Where(static tab => tab.Selected));
            if (tabs.Find(tab => !seen.Contains(tab)) is not { } next)
                return;

            seen.Add(next);
            Tap(next);
        }
    }

    private static IEnumerable<string> Faults(UIComponent view)
    {
        foreach (var thing in UIRoot.VisibleIn(view))
        {
            if (thing is UIList { ItemCount: 0, Scroll: not null } list && !WaitsForOthers(PathOf(list)))
                yield return $"{PathOf(list)} is empty";
            if (thing is not Button button || !IsMeantForTaps(button))
                continue;

            if (!UIRoot.Instance.IsInReach(button))
                yield return $"a tap on {PathOf(button)} reaches {PathOf(UIRoot.Instance.ElementAt(button.ToRoot(button.Size / 2)))}";
            else if (!Answers(button))
                yield return $"{PathOf(button)} does nothing";
        }
    }

    /// <summary>Whether it lists clans, or players with a score.</summary>
    private static bool WaitsForOthers(string list) => list.Contains("clanNode", StringComparison.Ordinal) || list.Contains("Rank", StringComparison.Ordinal);

    /// <summary>Whether it is no picture of a button, and its middle is on the screen and not scrolled out of its list.</summary>
    private static bool IsMeantForTaps(Button button)
    {
        var middle = button.ToRoot(button.Size / 2);
        for (UIObject? around = button; around != null; around = around.Parent)
        {
            var corner = around.ToRoot(default);
            var end = around.ToRoot(around.Size);
            if (!around.Touchable || (around is UIRoot or UIComponent { Scroll: not null }
                && (middle.X < corner.X || middle.Y < corner.Y || middle.X > end.X || middle.Y > end.Y)))
                return false;
        }

        return true;
    }

    private static bool Answers(Button button)
    {
        if (button.Mode != ButtonMode.Plain)
            return true;

        for (UIObject? around = button; around != null; around = around.Parent)
        {
            if (around.Clicked.HasHandlers || around.TouchBegan.HasHandlers || around.TouchEnded.HasHandlers || around.Parent is UIList { HearsItems: true })
                return true;
        }

        return false;
    }

    private static string PathOf(UIObject? thing) => thing == null ? "nothing"
        : $"{(thing.Parent is { } parent and not (UIRoot or Window) ? PathOf(parent) + "/" : "")}{(thing.Name.Length > 0 ? thing.Name : thing.GetType().Name)}";
}
