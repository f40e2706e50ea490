using EducationUI;

namespace Server.Tests;

/// <summary>The late player goes to pages that the main screen leads to.</summary>
public abstract class PageVisitTest : VisitTest
{
    /// <summary>A tab, a live event or a window.</summary>
    /// <param name="Open">Shows it, whatever is on the screen.</param>
    protected sealed record Page(string Name, Func<UIComponent> Open);

    /// <summary>Every page that the player finds on a tab or in the list of events.</summary>
    protected static IEnumerable<Page> TabsAndEvents => Enum.GetValues<EduTab>().Where(static tab => tab != EduTab.None).Select(Tab).Concat(Events);

    /// <summary>The events that are open.</summary>
    protected static IEnumerable<Page> Events => Hub.LiveEvents.Listed.Where(static entry => entry.Data.isOpen).Select(static entry => entry.Data)
        .Select(static data => new Page(data.redPointKey, () =>
        {
            GoTo(EduTab.None);
            OpenFromList<Window>(data);
            PlayUntil(() => Top is { Touchable: true } and not HDListWindow, $"'{data.name}' opens");
            return Top!.Content!;
        }));

    /// <param name="tab">The main screen itself if it is none.</param>
    protected static Page Tab(EduTab tab) => new(tab == EduTab.None ? "Main" : $"{tab}", () =>
    {
        GoTo(tab);
        return tab == EduTab.None ? Main.uiNode : Main.uiNode.contentNode;
    });

    /// <summary>Rewards that a page had no time to show may come up meanwhile, and take the tap.</summary>
    private static void GoTo(EduTab tab)
    {
        var tries = 0;
        for (var calm = 0; calm < 2; calm = Top == null && Main.uiNode.eduTab == tab ? calm + 1 : 0)
        {
            Assert.True(++tries < 100, $"{Top?.GetType().Name ?? $"the tab {Main.uiNode.eduTab}"} keeps him from {tab}");
            if (Top != null)
                Popups.HideAllWindow();
            else if (Main.uiNode.eduTab != tab)
                Tap(Main.uiNode.tabNode.GetChild($"tabBtn{(int)(tab == EduTab.None ? Main.uiNode.eduTab : tab)}")!);
            Play(0.5);
        }
    }

    /// <summary>Opens these pages one after the other, and does this at each, also at those behind its own tabs.</summary>
    protected static void GoRound(IEnumerable<Page> pages, Action<string, int, UIComponent> atPage)
    {
        Main.increasePauseCount(); // or the pages would tell how far he has fought meanwhile
        foreach (var page in pages.ToList())
        {
            var view = page.Open();
            var seen = new HashSet<UIObject>();
            for (var turn = 1; view.IsInView; turn++)
            {
                Play(1);
                atPage(page.Name, turn, view);
                var tabs = UIRoot.VisibleIn(view).OfType<Button>().Where(static button => button.Mode == ButtonMode.Radio).ToList();
                seen.UnionWith(tabs.Where(static tab => tab.Selected));
                if (tabs.Find(tab => !seen.Contains(tab)) is not { } next)
                    break;

                seen.Add(next);
                Tap(next);
            }
        }

        GoTo(EduTab.None);
        Main.decreasePauseCount();
    }
}
