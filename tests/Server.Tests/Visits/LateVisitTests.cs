/*
 * Opens the tabs and open events of one calendar week and looks for lists without items and for
 * buttons that a tap can't reach or that nothing listens to. GoRound hands over each page and each
 * tab within it as a numbered turn, and Faults examines what is visible then. No button is pressed
 * to judge it: Answers only looks for handlers.
 */
namespace Server.Tests;

/// <summary>The late player looks at everything that the main screen leads to.</summary>
[BeginsFirst]
public sealed class LateVisitTests : PageVisitTest
{
    /// <summary>Of the events' calendar. WEEK=3 visits another.</summary>
    private static readonly int Week = int.TryParse(Environment.GetEnvironmentVariable("WEEK"), out var week) ? week : 1;

    private readonly List<string> faults = [];

    [Fact]
    public void Every_tab_and_every_event_of_a_week_opens() => Visit(() =>
    {
        SetWeek(Week);
        LaunchAs(SamplePlayer.Late);
        GoRound(TabsAndEvents, (page, turn, view) =>
        {
            Look($"{page} {turn}");
            // Faults runs lazily; AddRange draws it out while the page still shows. Collecting
            // first lets one run report the faults of all pages.
            faults.AddRange(Faults(view).Select(fault => $"{page} {turn}: {fault}"));
        });

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    });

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

    private static bool Answers(Button button)
    {
        if (button.Mode != ButtonMode.Plain)
            return true;

        // A handler may sit on a parent instead, or a list may hear its items, so the search
        // climbs from the button to the root.
        for (UIObject? around = button; around != null; around = around.Parent)
        {
            if (around.Clicked.HasHandlers || around.TouchBegan.HasHandlers || around.TouchEnded.HasHandlers || around.Parent is UIList { HearsItems: true })
                return true;
        }

        return false;
    }

    /// <summary>
    /// Stops below the window or root, and uses the type where a name is empty: "buyBtn" in an
    /// unnamed UIList directly under a window gives "UIList/buyBtn".
    /// </summary>
    private static string PathOf(UIObject? thing) => thing == null ? "nothing"
        : $"{(thing.Parent is { } parent and not (UIRoot or Window) ? PathOf(parent) + "/" : "")}{(thing.Name.Length > 0 ? thing.Name : thing.GetType().Name)}";
}
