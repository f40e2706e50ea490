/*
 * Feeds link parameters to the popup manager and checks which window they open. Opens queues a
 * link, triggers the waiting popups and reports whether a window came up. One test tries the known
 * links in six simulated weeks, the other varies the action and the module of a single link.
 */
namespace Game.Tests.UI;

/// <summary>Links that open the game at a window.</summary>
public sealed class LinkTests : GameTest
{
    private const int Weeks = 6;

    [Fact]
    public void Each_link_opens_its_event_while_it_runs()
    {
        var opened = new List<string>();
        for (var week = 1; week <= Weeks; week++)
        {
            Restart();
            EnterInWeek(week);
            PlayUntil(() => IsOnMainScreen);
            // Where is lazy, so a name is tried after the body has closed the window of the one
            // before. Collecting the names first would try them over open windows. The name
            // "nonsense" must not end up in opened.
            foreach (var name in PopupManager.Links.Keys.Append("nonsense").Where(static name => Opens(name)))
            {
                opened.Add(name);
                Popups.HideAllWindow();
                PlayUntil(() => IsOnMainScreen);
            }
        }

        Assert.Equal(PopupManager.Links.Keys.Order(), opened.Order()); // each event has one week
    }

    [Fact]
    public void A_link_must_ask_to_open_an_event()
    {
        EnterInWeek(3);
        Assert.False(Opens("chd", action: "close"));
        Assert.False(Opens("chd", module: "shop"));
        // Shows that the event does run in this week, so the two refusals above are due to the
        // action and the module.
        Assert.True(Opens("chd"));
        Assert.IsType<ChestHDWindow>(Top);
    }

    private static bool Opens(string name, string action = "open", string module = "hd")
    {
        // The return address mixes a valid escape with a broken one: %20 becomes a space, while
        // %zz stays as it is.
        Popups.AddURLScheme(new() { ["name"] = name, ["action"] = action, ["module"] = module, ["backurl"] = "a%20b%zz" });
        Assert.Equal("a b%zz", Popups.backUrl);
        Popups.TriggerPopupOption();
        Assert.False(Popups.HadPopupOption(PopupNodeOption.URLScheme));
        return Top != null;
    }
}
