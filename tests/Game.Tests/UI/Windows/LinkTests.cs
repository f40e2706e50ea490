namespace Game.Tests.UI;

/// <summary>Links that open the game at a window.</summary>
public sealed class LinkTests : GameTest
{
    [Theory]
    [InlineData("chd", "open", "hd", 3, true)]
    [InlineData("chd", "open", "hd", 4, false)]
    [InlineData("chd", "close", "hd", 3, false)]
    [InlineData("chd", "open", "shop", 3, false)]
    [InlineData("nonsense", "open", "hd", 3, false)]
    public void A_link_opens_its_event_while_it_runs(string name, string action, string module, int week, bool opens)
    {
        EnterInWeek(week);
        Popups.AddURLScheme(new() { ["name"] = name, ["action"] = action, ["module"] = module, ["backurl"] = "a%20b%zz" });
        Assert.Equal("a b%zz", Popups.backUrl);
        Popups.TriggerPopupOption();
        Assert.Equal(opens, Popups.GetTopWindow() is ChestHDWindow);
        Assert.False(Popups.HadPopupOption(PopupNodeOption.URLScheme));
    }
}
