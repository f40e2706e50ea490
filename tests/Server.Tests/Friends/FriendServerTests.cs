/*
 * Calls the server directly with forged, repeated or excessive requests and checks what it lets
 * through to other players. No game is launched: FriendCallers act as attackers and victims alike,
 * and a victim's Get shows what really arrived. Rejected calls are expected to answer -1 and
 * accepted ones 0. Limits that depend on the day are tested by moving the server's clock between
 * calls.
 */
using static Server.Tests.FriendCaller;

namespace Server.Tests;

/// <summary>What a modified client can do to other players.</summary>
public sealed class FriendServerTests : GameTest
{
    /// <summary>
    /// Follows one permission at a time. A match allows one ruin of the matched player, but no raid
    /// and no ruin of a third. The ruined player may strike back once without a match, though he
    /// may not raid either.
    /// </summary>
    [Fact]
    public void Only_friends_can_be_raided_and_a_stranger_ruined_only_when_matched_or_in_revenge()
    {
        var (ann, bob, cy) = (Caller(), Caller(), Caller());
        // Nobody has built a house yet, so there is no one to match.
        Assert.Equal("", ann.Match());
        Assert.Equal((-1, -1), (ann.Send(bob.Id, FriendMsg.Ruin, Ruin), ann.Send(bob.Id, FriendMsg.GiveSticker, Gift())));

        bob.BuildHouse();
        Assert.Equal(bob.Id, ann.Match());
        Assert.Equal((-1, -1), (ann.Send(bob.Id, FriendMsg.Rob, Raid), ann.Send(cy.Id, FriendMsg.Ruin, Ruin)));
        Assert.Equal((0, -1), (ann.Send(bob.Id, FriendMsg.Ruin, Ruin), ann.Send(bob.Id, FriendMsg.Ruin, Ruin)));
        Assert.Equal((0, -1), (bob.Send(ann.Id, FriendMsg.Ruin, Ruin), bob.Send(ann.Id, FriendMsg.Rob, Raid)));
    }

    /// <summary>
    /// Two friends with two raids each make 4, and strangers share 3 ruins however many they are.
    /// The quota returns only when a new day has come and the victim has settled what was waiting.
    /// </summary>
    [Fact]
    public void Of_a_days_raids_and_ruins_two_arrive_from_each_friend_and_three_from_all_strangers()
    {
        var victim = Caller();
        victim.BuildHouse();
        var (friends, guest) = (new[] { Caller().Befriend(victim), Caller().Befriend(victim) }, Caller());
        Assert.Equal((4, 3), (Raid50(), Ruin50()));
        Time.MoveClock(TimeSpan.FromDays(30));
        Assert.Equal((0, 0), (Raid50(), Ruin50())); // he has not played since

        foreach (var visit in victim.Get().ReplyMsg)
            victim.Settle(visit.MsgId, "{}");
        Assert.Equal((4, 3), (Raid50(), Ruin50()));
        foreach (var visit in victim.Get().ReplyMsg)
            victim.Settle(visit.MsgId, "{}");
        // Settling within the same day does not open the quota again.
        Assert.Equal((0, 0), (Raid50(), Ruin50()));

        int Raid50() => Enumerable.Range(0, 50).Count(call => friends[call % 2].Send(victim.Id, FriendMsg.Rob, Raid) == 0);

        // The first 25 tries come from one guest and the rest from a new stranger each time, so
        // neither patience nor fresh accounts get past the limit. A try counts if the victim was
        // matched and the ruin accepted.
        int Ruin50() => Enumerable.Range(0, 50).Select(call => call < 25 ? guest : Caller())
            .Count(one => one.Match() == victim.Id && one.Send(victim.Id, FriendMsg.Ruin, Ruin) == 0);
    }

    /// <summary>
    /// Three honest players ask before, together with and after a flood of fifty. The list is
    /// capped at Friend.MaxCount, and all three must be in it.
    /// </summary>
    [Fact]
    public void Fifty_guests_keep_nobody_from_asking_for_a_friendship()
    {
        var (victim, early, old) = (Caller(), Caller(), Caller());
        early.Ask(victim.Id);
        Time.MoveClock(TimeSpan.FromSeconds(1));
        var guests = Enumerable.Range(0, 50).Select(_ => Caller()).ToList();
        Assert.All(guests, guest => Assert.Equal(0, guest.Ask(victim.Id)));
        old.Ask(victim.Id);
        Assert.Equal(0, guests[0].Ask(victim.Id));
        Time.MoveClock(TimeSpan.FromSeconds(1));
        var late = Caller();
        late.Ask(victim.Id);
        // Guests who ask again still get 0, but that must not push out the latecomer.
        Assert.All(guests[^5..], guest => Assert.Equal(0, guest.Ask(victim.Id)));

        var asking = victim.Get().ReplyAdd.Select(request => request.UserId).ToList();
        Assert.Equal(Friend.MaxCount, asking.Count);
        // The first argument is the required subset, so the list may hold guests besides these
        // three.
        Assert.Superset(new HashSet<string> { early.Id, old.Id, late.Id }, asking.ToHashSet());
    }

    /// <summary>
    /// The accepted raid sits exactly on the limit: 10 × 2 × 50 gives a rate of 1000, and 1000 ×
    /// 125 gives 125000. The same count is forged in house 1, where 1000 × 100 allows just 100000.
    /// </summary>
    [Fact]
    public void A_message_may_claim_what_the_configuration_allows_and_no_more()
    {
        var bob = Caller();
        var ann = Caller().Befriend(bob);

        // The best bag is 10, the cell 2 and the dice 50; the base reward is 100 in house 1 and 125 in house 2.
        Assert.Equal(0, ann.Send(bob.Id, FriendMsg.Rob, """{"rate":1000,"cnt":125000,"hl":2,"otherCnt":7}"""));
        (int Type, string Content)[] forged =
        [
            (FriendMsg.Rob, """{"rate":1001,"cnt":1,"hl":1}"""),
            (FriendMsg.Rob, """{"rate":1000,"cnt":125000,"hl":1}"""),
            (FriendMsg.Rob, """{"rate":4,"cnt":-1,"hl":1}"""),
            (FriendMsg.Rob, """{"rate":4,"cnt":1,"hl":0}"""),
            (FriendMsg.Rob, """{"cnt":1,"hl":1}"""),
            (FriendMsg.Rob, "[1"),
            (FriendMsg.Ruin, """{"partId":1,"level":4}"""),
            (FriendMsg.Ruin, """{"partId":9,"level":1}"""),
            (FriendMsg.Ruin, Ruin + new string(' ', 1024)),
            (FriendMsg.GiveSticker, Gift(count: 2)),
            (FriendMsg.GiveSticker, """{"sid":0,"cnt":1}"""),
            (4, Raid),
        ];
        // The padded ruin is valid JSON and fails on its length alone, while "[1" is not even
        // complete.
        Assert.All(forged, one => Assert.Equal(-1, ann.Send(bob.Id, one.Type, one.Content)));
        // The sender's otherCnt has been removed from what the victim receives, and none of the
        // forged messages was stored.
        Assert.Equal("""{"rate":1000,"cnt":125000,"hl":2}""", Assert.Single(bob.Get().ReplyMsg).MsgContent);
    }

    /// <summary>
    /// A friend and a stranger both try to accept, settle and answer with the victim's message
    /// numbers, so knowing a number must not be enough.
    /// </summary>
    [Fact]
    public void Nobody_reads_or_answers_what_was_sent_to_another()
    {
        var (bob, cy) = (Caller(), Caller());
        var ann = Caller().Befriend(bob);
        ann.Send(bob.Id, FriendMsg.GiveSticker, Gift());
        ann.Send(bob.Id, FriendMsg.Rob, Raid);
        cy.Ask(bob.Id);
        var waiting = bob.Get();
        var (gift, raid) = (waiting.ReplyMsg[0].MsgId, waiting.ReplyMsg[1].MsgId);

        foreach (var thief in (FriendCaller[])[ann, cy])
        {
            Assert.Null(thief.Accept(gift));
            thief.Settle(raid, "{}");
            thief.Reply(waiting.ReplyAdd[0].MsgId);
            Assert.Empty(thief.Get().ReplyMsg);
        }

        // Protobuf messages compare by value, so this one check shows that the thieves changed
        // nothing in the victim's whole answer.
        Assert.Equal(waiting, bob.Get());
        Assert.Equal(Gift(), bob.Accept(gift)!.MsgContent);
        Assert.Equal(Gift(), bob.Accept(gift)!.MsgContent); // the first answer may have been lost
        Assert.DoesNotContain(bob.Get().ReplyMsg, message => message.MsgId == gift);
        // The receiver may add otherCnt, but his cnt of 0 must not overwrite the 400 that was
        // sent.
        bob.Settle(raid, """{"otherCnt":35,"cnt":0}""");
        Assert.Equal("""{"rate":4,"cnt":400,"hl":1,"otherCnt":35}""", Assert.Single(bob.Get().ReplyMsg).MsgContent);
        Time.MoveClock(TimeSpan.FromDays(7));
        Assert.Empty(bob.Get().ReplyMsg);
    }

    /// <summary>
    /// The six gifts go to six different friends, which shows that the daily limit belongs to the
    /// giver and not to each friendship.
    /// </summary>
    [Fact]
    public void The_sixth_gift_of_a_day_and_the_twenty_first_friend_are_refused()
    {
        var ann = Caller();
        var friends = Enumerable.Range(0, 20).Select(_ => Caller().Befriend(ann)).ToList();
        Assert.Equal(Friend.OtherIsFull, Caller().Ask(ann.Id));

        Assert.Equal(
            [0, 0, 0, 0, 0, -1], friends.Take(6).Select(one => ann.Send(one.Id, FriendMsg.GiveSticker, Gift())).ToList());
        Time.MoveClock(TimeSpan.FromDays(1));
        Assert.Equal(0, ann.Send(friends[0].Id, FriendMsg.GiveSticker, Gift()));
    }

    /// <summary>
    /// The clocks go forward during the night, so that day has 23 hours. Ten hours after 23:30 it
    /// is 10:30 there, though only 9.5 hours have passed since midnight. Subtracting 10.5 hours to
    /// find the start of the day would land at 23:00 the evening before and count its five gifts
    /// again.
    /// </summary>
    [Fact]
    public void Gifts_of_the_evening_before_a_short_day_are_not_counted_in_it()
    {
        var clock = new SetClock(new DateTimeOffset(2027, 3, 27, 23, 30, 0, TimeSpan.FromHours(1)), Zones.Find("Europe/Berlin"));
        // The callers log in to the server that is running, so it has to be started with this
        // clock before they are created.
        StartServer(GameTables.Load(), clock);
        var ann = Caller();
        var bob = Caller().Befriend(ann);
        Assert.Equal([0, 0, 0, 0, 0, -1], Enumerable.Range(0, 6).Select(_ => ann.Send(bob.Id, FriendMsg.GiveSticker, Gift())).ToList());

        clock.Now += TimeSpan.FromHours(10);
        Assert.Equal(0, ann.Send(bob.Id, FriendMsg.GiveSticker, Gift()));
    }

    /// <summary>
    /// Following a link must create neither a friend nor a counted invitation. One request is then
    /// accepted and the other refused, which leaves one friend, one invitation and an empty queue.
    /// </summary>
    [Fact]
    public void A_link_only_asks_and_counts_as_an_invitation_once_it_is_accepted()
    {
        var (ann, bob, cy) = (Caller(), Caller(), Caller());
        bob.FollowLink(ann.Id);
        cy.FollowLink(ann.Id);
        Assert.Equal((0, 0), (ann.Get().List.Count, ann.Get().InviteCountByDeeplink));

        foreach (var request in ann.Get().ReplyAdd)
            ann.Reply(request.MsgId, accepts: request.UserId == bob.Id);
        var after = ann.Get();
        Assert.Equal((bob.Id, 1, 0), (Assert.Single(after.List).UserId, after.InviteCountByDeeplink, after.ReplyAdd.Count));
    }

    private FriendCaller Caller() => new(World);
}
