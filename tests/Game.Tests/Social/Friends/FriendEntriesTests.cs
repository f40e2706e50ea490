/*
 * Turns friend models into the entries that the pages show, and checks their wording and their
 * caching. Times are written as seconds before the test clock's present, which getShowObj turns
 * into words. Texts is created for each test and released in Dispose, and the constructor sets up
 * the formatter's units again.
 */
using Game.Tests.Core;
using Messages;

namespace Game.Tests.Social;

public sealed class FriendEntriesTests : IDisposable
{
    private readonly Texts texts = new();

    // The units are still in the language of whichever test ran before.
    public FriendEntriesTests() => DateTimeFormatter.ChangeLanguage();

    public void Dispose() => texts.Dispose();

    static int Now => (int)Time.Clock.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>
    /// At 290 seconds he still counts as online, since five minutes are 300. 3725 seconds are 1
    /// hour, 2 minutes and 5 seconds, and the seconds are dropped.
    /// </summary>
    [Theory]
    [InlineData(0, 290, "online", "在线")]
    [InlineData(0, 3725, "offline", "1小时2分钟前登录")]
    [InlineData(3725, 10, "offline", "1小时2分钟前登录")] // the latest activity counts, where it is known
    public void A_friend_is_here_for_five_minutes_after_he_was_seen(int activeAgo, int loginAgo, string page, string text)
    {
        var friend = new FriendModel { Infos = { ["lastLoginTime"] = $"{Now - loginAgo}" } };
        // Zero leaves the "lpt" key out altogether, so that the login time decides.
        if (activeAgo > 0)
            friend.Infos["lpt"] = $"{Now - activeAgo}";

        var shown = friend.getShowObj(new EducationData());

        Assert.Equal((page, text, null), (shown.offlineText, shown.timeText, shown.timestampText));
    }

    [Theory]
    [InlineData(3000, "1小时内")]
    [InlineData(-3000, "1小时内")] // the clocks of two players differ
    [InlineData(-7300, "1小时内")] // or one was set back since
    [InlineData(7300, "2小时前")]
    [InlineData(90000, "1天前")]
    public void A_request_tells_its_age(int seconds, string text) =>
        Assert.Equal(text, new FriendAddModel { Timestamp = Now - seconds }.getShowObj(new EducationData()).timestampText);

    [Fact]
    public void An_entry_is_worked_out_once()
    {
        var mainData = new EducationData();
        var message = new FriendMsgModel { UserName = "小刀" };

        // The entry is kept with its message, and a clone makes one of its own.
        Assert.Same(message.getShowObj(mainData), message.getShowObj(mainData));
        Assert.NotSame(message.getShowObj(mainData), message.Clone().getShowObj(mainData));
    }
}
