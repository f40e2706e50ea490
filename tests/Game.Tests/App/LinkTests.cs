/*
 * Checks both directions of an invitation: the player's own link, asked for with a callback and
 * stored in the account, and links that arrive through ChannelManager and queue up in
 * friendAddObjs. The clock starts at a round number of Unix seconds, so that a stored time can be
 * compared exactly.
 */
namespace Game.Tests.App;

/// <summary>Links with which players invite each other.</summary>
public sealed class LinkTests : GameTest
{
    public LinkTests()
    {
        WithoutContent();
        Time.LetFramesDriveTheClock(DateTimeOffset.FromUnixTimeSeconds(1_000_000));
        _ = Global.Instance;
        // A frame of no length runs the loop without moving the clock.
        GameLoop.Frame(0);
    }

    [Fact]
    public void His_own_link_is_told_once_and_kept_for_fifty_days()
    {
        EmptyTables.Load();
        var links = new List<string>();
        var controller = Global.Instance.hostObject.Get<GlobalController>()!;
        Global.Instance.getDeepLink("u7", links.Add);
        // A failure must not use up the callback, which still hears "first". The later link
        // replaces the stored one without a second call.
        controller.onInviteLinkGeneratedFailure("not now");
        controller.onInviteLinkGenerated("first");
        controller.onOpenStoreLinkGenerated("second");
        var account = AccountDataHandler.Instance.dataRoot;
        Assert.Equal(["first"], links);
        Assert.Equal(("second", 1_000_000 + 50 * 86400), (account.deeplink, account.deeplinkNextTime));
    }

    [Fact]
    public void Invitations_wait_in_the_order_they_came()
    {
        var channel = ChannelManager.Instance;
        Receive(DeepLinkStatus.Found, new() { ["deep_link_sub1"] = "ann" });
        // An error is dropped even with data, while a found link without data still queues, with a
        // null name.
        Receive(DeepLinkStatus.Error, new() { ["deep_link_sub1"] = "bob" });
        Receive(DeepLinkStatus.Found, []);
        channel.appsflyerOnConversionDataSuccess!("""{"deep_link_sub1": "cat"}""");
        channel.appsflyerOnConversionDataSuccess("no JSON");
        Assert.Equal(
            [new("ann", "deeplink", """{"deep_link_sub1":"ann"}"""), new(null, "deeplink", "{}"), new("cat", "deeplink", """{"deep_link_sub1": "cat"}""")],
            Global.Instance.friendAddObjs);

        void Receive(DeepLinkStatus status, Dictionary<string, object?> data) =>
            channel.appsflyerOnDeepLinkReceived!(null, new(status, data));
    }
}
