/*
 * Each test hands HappensOnce a call of the friend system, the deed that sends it, and a pair of
 * numbers: what the game shows and what the friend's side of the server shows. Numbers that fall
 * are negated, so both go up by one when the deed has happened once. The prepare step sets up what
 * the deed needs, and Look fetches the friend data again so that the game's number is current.
 */
namespace Server.Tests;

/// <summary>The calls between friends on a bad line.</summary>
public sealed class FriendCallTests : GameTest
{
    /// <summary>
    /// Meet adds one and the tests act on the last, while the sums run over everyone met so far, so
    /// a deed done twice to an earlier one would show too.
    /// </summary>
    private readonly List<FriendCaller> others = [];

    private static string UserId => Account.userId!;

    private static StickerData Sticker => Hub.stickerDataRoot!.getData(FriendCaller.StickerId)!;

    private static double Shields => Hub.resourceCount(Resource.Shield);

    [Theory, Call("friend/applyAdd")]
    public void A_friend_request(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        // The -1 tells friend data that has not arrived from an empty list of requests.
        HappensOnce(
            call, () => Http.friendApplyAddRequest.request(others[^1].Id),
            () => (Hub.friendData.model?.ApplyAdd.Count ?? -1, others.Sum(static one => one.Get().ReplyAdd.Count)),
            prepare: Meet, look: Look, byHand: true);
    }

    [Theory, Call("friend/add")]
    public void A_friend_request_by_a_link(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        HappensOnce(
            call, () => Global.Instance.friendAddObjs.Add(new DeeplinkFriendAddObject(others[^1].Id, "deeplink", "{}")),
            () => (Hub.friendData.model?.ApplyAdd.Count ?? -1, others.Sum(static one => one.Get().ReplyAdd.Count)),
            prepare: Meet, look: Look, byHand: true);
    }

    [Theory, Call("friend/replyAdd")]
    public void An_accepted_friend(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        HappensOnce(
            call, () => Http.friendReplyAddRequest.request(Hub.friendData.model!.ReplyAdd[0].MsgId, true),
            () => (Hub.friendData.Friends.Count, others.Sum(static one => one.Get().List.Count)),
            prepare: () =>
            {
                Meet();
                // The request comes from the other side, and the game must have seen it before it
                // can reply to its MsgId.
                others[^1].Ask(UserId);
                Look();
                PlayUntil(() => Hub.friendData.model?.ReplyAdd.Count == 1);
            },
            look: Look, byHand: true);
    }

    [Theory, Call("friend/remove")]
    public void An_ended_friendship(string call)
    {
        LaunchAs(SamplePlayer.Mid);
        HappensOnce(
            call, () => Http.friendRemoveRequest.request(others[^1].Id),
            () => (-Hub.friendData.Friends.Count, others.Count(static one => one.Get().List.Count == 0)),
            prepare: () =>
            {
                Meet();
                // Both ask each other, which makes them friends without a reply; the deed then
                // ends that friendship.
                others[^1].Ask(UserId);
                Http.friendApplyAddRequest.request(others[^1].Id);
                PlayUntil(() => Hub.getFriendByUserId(others[^1].Id) != null);
            },
            look: Look, byHand: true);
    }

    [Theory, Call("friend/applyMsg")]
    public void A_sticker_that_he_gives(string call)
    {
        var friend = LaunchWithFriend();
        // A stock of nine lets him give more than one.
        Hub.addSticker(FriendCaller.StickerId, 9);
        HappensOnce(
            call, () => Hub.GiveSticker(Hub.friendData.Friends[0], FriendCaller.StickerId), () => (-Sticker.count, friend.Get().ReplyMsg.Count),
            look: Look);
    }

    [Theory, Call("friend/replyMsg")]
    public void A_sticker_that_he_gets(string call)
    {
        // gifts counts what the friend has sent in all. Less those still waiting, it is the number
        // accepted: two sent and one waiting gives 1.
        var (friend, gifts) = (LaunchWithFriend(), 0);
        HappensOnce(
            call, () => Hub.AcceptGift(Hub.friendData.model!.ReplyMsg[0].MsgId), () => (Sticker.count, gifts - friend.Get().ApplyMsg.Count),
            prepare: () =>
            {
                Assert.Equal(0, friend.Send(UserId, FriendMsg.GiveSticker, FriendCaller.Gift()));
                gifts++;
                Look();
                PlayUntil(() => Hub.friendData.model?.ReplyMsg.Count == 1);
            },
            look: Look);
    }

    [Theory, Call("friend/replyMulMsg"), Call("all/interactSet")]
    public void A_ruin_that_a_shield_stops(string call)
    {
        var friend = LaunchWithFriend();
        // The deed is the look itself, since the game meets the ruin when it fetches the friend
        // data. The second number is the friend's view of the shields for all/interactSet, and
        // otherwise the ruins that ended with Succ.
        HappensOnce(
            call, Look,
            () => (-Shields, call == "all/interactSet"
                ? -friend.ShieldsOf(UserId)
                : friend.Get().ApplyMsg.Count(static ruin => ruin.Status == FriendApplyMsgStatus.Succ)),
            prepare: () =>
            {
                Skip(TimeSpan.FromDays(1)); // few ruins arrive in a day
                Hub.addResource(Resource.Shield, 1);
                Look();
                // The friend must see the new shield before he sends the ruin, or it would be sent
                // against an old count.
                PlayUntil(() => friend.ShieldsOf(UserId) == Shields);
                Assert.Equal(0, friend.Send(UserId, FriendMsg.Ruin, FriendCaller.Ruin));
            },
            look: Look);
    }

    private static void Look() => Hub.friendGet();

    /// <summary>
    /// A new caller for each preparation, so no request or friendship from before stands in the
    /// way.
    /// </summary>
    private void Meet() => others.Add(new FriendCaller(World));
}
