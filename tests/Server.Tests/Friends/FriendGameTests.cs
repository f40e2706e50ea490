/*
 * Runs the real game against a test server and checks what the player sees and owns after friends
 * give, raid, ruin or leave. The other side is usually a FriendCaller, and a few tests relaunch
 * the game as another sample player instead. Tests drive the windows or Hub, then use PlayUntil to
 * run the game until a request or a count has settled. LineFor puts a faulty connection in front
 * of one request, and clearing FaultyCall heals it, which is how lost, refused and late answers
 * are staged. Sticker counts and friend lists are compared on both sides, because a gift must be
 * neither lost nor doubled.
 */
using FriendUI;
using TourUI;

namespace Server.Tests;

/// <summary>Friendship, gifts and the receiving end of raids and ruins, in the running game with its server.</summary>
public sealed class FriendGameTests : GameTest
{
    /// <summary>
    /// Read from the account at each use, because a launch or a sign-in within a test changes who
    /// the player is.
    /// </summary>
    private static string UserId => Account.userId!;

    /// <summary>
    /// The cast fails unless the friend window is on top, so OpenFriends has to come first and no
    /// other window may cover it.
    /// </summary>
    private static FriendNode Friends => ((FriendWindow)Top!).viewNode;

    /// <summary>
    /// Looked up afresh at each use, so that after a restart the count comes from the newly loaded
    /// data.
    /// </summary>
    private static StickerData Sticker => Hub.stickerDataRoot!.getData(FriendCaller.StickerId)!;

    private static HousePartData Part => Hub.houseDataRoot.currentHouseData!.part[1];

    /// <summary>
    /// The game is launched in turn as both players, so each step is seen from the side that
    /// performs it: Late asks, Mid agrees and gives, Late accepts one gift and ends the friendship.
    /// </summary>
    [Fact]
    public void Two_players_become_friends_by_number_pass_a_sticker_and_part()
    {
        LaunchAs(SamplePlayer.Mid);
        var number = Account.orderId;
        LaunchAs(SamplePlayer.Late);
        OpenFriends();
        Tap(Friends.okBtn);
        var search = Open<FriendAddWindow>().viewNode;
        Fill("inputLabel", $"{number}");
        Tap(search.searchNode.okBtn);
        PlayUntil(() => search.list.ItemCount == 1);
        var found = (FriendApplyAddCellNode)search.list.GetItem(0)!;
        Assert.Equal(SamplePlayer.Mid.Name, found.nameLabel.Text);
        Tap(found.okBtn);
        PlayUntil(() => found.hasApply.SelectedIndex == 1);
        // Remembered while Late is still playing, since after the next launch playerData belongs
        // to Mid.
        var portrait = Hub.playerData.avatarId;

        Launch(SamplePlayer.Mid.Key);
        OpenFriends();
        Tap(Friends.msgTabBtn);
        Tap(((FriendReplyAddCellNode)Friends.msgList.msgList.GetItem(0)!).okBtn);
        PlayUntil(() => Hub.friendData.Friends.Count == 1);
        var friend = Hub.friendData.Friends[0];
        Assert.Equal((SamplePlayer.Late.Name, portrait), (friend.UserName, friend.UserAvatarId));
        PopupManager.Instance.HideAllWindow();

        // Seven are enough for five gifts and leave two, so the sixth is refused for the daily
        // limit and not for want of stickers.
        Hub.addSticker(FriendCaller.StickerId, 7);
        var before = Sticker.count;
        for (var gift = 1; gift <= 5; gift++)
        {
            Tap(GiveButton());
            Confirm(SamplePlayer.Late.Name);
            // Waits for the window to close as well as for the count, because the next round opens
            // a new one.
            PlayUntil(() => Sticker.count == before - gift && Top == null);
        }

        var sixth = GiveButton();
        Tells("當天贈送次數已經達到上限", () => Tap(sixth));

        Launch(SamplePlayer.Late.Key);
        before = Sticker.count;
        OpenFriends();
        Tap(Friends.msgTabBtn);
        Tap(((FriendReplyMsgCellNode)Friends.msgList.msgList.GetItem(0)!).okBtn);
        // Five gifts were waiting and one was accepted, which leaves four.
        PlayUntil(() => Hub.friendData.model!.ReplyMsg.Count == 4);
        Assert.Equal(before + 1, Sticker.count);

        Tap(Friends.listTabBtn);
        // Row 0 is not a friend: the list keeps one row even when no friend is left, so the first
        // friend is row 1.
        Tap(Friends.friendList.friendList.GetItem(1)!);
        Tap(Open<FriendInfoWindow>().viewNode.removeBtn);
        PlayUntil(() => Hub.friendData.Friends.Count == 0);
        Launch(SamplePlayer.Mid.Key);
        OpenFriends();
        // Ending the friendship does not give back the day's five gifts. The count falls to 0 when
        // the day changes.
        Assert.Equal((0, 5), (Hub.friendData.Friends.Count, Hub.friendData.giveCount));
        Skip(TimeSpan.FromDays(1));
        PlayUntil(() => Hub.friendData.giveCount == 0);
    }

    /// <summary>
    /// Both ways of abandoning a game must end its friendships at the server too, so the friend's
    /// own list is fetched as well as the local one.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_deletes_his_game_or_leaves_it_as_a_guest_is_in_no_friends_list(bool signsIn)
    {
        var friend = LaunchWithFriend();
        if (signsIn)
            SignInToAnotherGame();
        else
            Reloads(static () => Account.cleanup());
        Assert.Empty(friend.Get().List);
        Assert.Empty(Hub.friendData.Friends);
    }

    /// <summary>
    /// The request that ends the old friendship is held back while the next game gains a friend.
    /// When it finally goes through, its late answer must not touch the new list.
    /// </summary>
    [Fact]
    public void The_friends_of_the_next_game_stay_when_the_server_is_slow_to_part_those_of_the_last()
    {
        var (friend, next) = (LaunchWithFriend(), new FriendCaller(World));
        using var line = LineFor(HttpUtils.Instance!.friendRemoveRequest, Fault.Silence);
        HttpConfig.UseServer(line.Address);
        SignInToAnotherGame();
        // The two requests cross, which makes the friendship at once.
        next.Ask(UserId);
        HttpUtils.Instance.friendApplyAddRequest.request(next.Id);
        PlayUntil(() => Hub.friendData.Friends.Count == 1);
        // Proves that the old parting was still under way when the new friend appeared; without
        // this the test could pass without testing the overlap.
        Assert.True(line.IsHolding);

        line.FaultyCall = null;
        PlayUntil(() => friend.Get().List.Count == 0);
        // Gives the late answer time to do harm before the list is checked.
        Play(1);
        Assert.Single(Hub.friendData.Friends);
    }

    /// <summary>
    /// With the first gift held back, a second tap has to be turned away with a message. Two
    /// stickers are in stock, so a second gift would not fail for lack of one.
    /// </summary>
    [Fact]
    public void Who_taps_again_before_the_answer_does_not_give_two_stickers()
    {
        LaunchWithFriend();
        Hub.addSticker(FriendCaller.StickerId, 2);
        var before = Sticker.count;
        using var line = LineFor(HttpUtils.Instance!.friendApplyMsgRequest, Fault.Silence);
        var give = GiveButton();
        Tap(give);
        Confirm("");
        Tells("網路不穩定，請稍後再試。", () => Tap(give));
        line.FaultyCall = null;
        PlayUntil(() => Sticker.count < before && Top == null);
        Play(1);
        Assert.Equal((before - 1, 1), (Sticker.count, Hub.friendData.giveCount));
    }

    /// <summary>
    /// The window is opened for the first friend in the list, who then leaves while the
    /// confirmation is showing, so the other friend moves to index 0. A gift addressed by position
    /// would now reach the wrong person; the expected result is a failed request and no message for
    /// either.
    /// </summary>
    [Fact]
    public void A_gift_never_goes_to_the_friend_who_moves_up_while_the_player_is_asked()
    {
        var friends = new[] { LaunchWithFriend(), new FriendCaller(World) };
        friends[1].Ask(UserId);
        HttpUtils.Instance!.friendApplyAddRequest.request(friends[1].Id);
        PlayUntil(() => Hub.friendData.Friends.Count == 2);
        Hub.addSticker(FriendCaller.StickerId, 2);
        Tap(GiveButton());
        Open<SimpleAlertWindow>();
        // Finds the caller behind the first entry by id, because the order of the list need not be
        // the order in which the friends were made.
        var first = friends.Single(static friend => friend.Id == Hub.friendData.Friends[0].UserId);
        first.Part(UserId);
        PlayUntil(() => Hub.friendData.Friends.Count == 1);

        var sent = HttpUtils.Instance.friendApplyMsgRequest;
        Confirm("");
        PlayUntil(() => sent.status == HttpStatus.Fail);
        Assert.All(friends, static friend => Assert.Empty(friend.Get().ReplyMsg));
    }

    /// <summary>
    /// Gift and raid share one request object, and the raid is sent while the gift is still
    /// unanswered. The gift's outcome must survive that: both messages arrive, and one sticker is
    /// gone and counted.
    /// </summary>
    [Fact]
    public void A_raid_that_is_sent_before_the_gift_is_answered_does_not_save_the_sticker()
    {
        var friend = LaunchWithFriend();
        Hub.addSticker(FriendCaller.StickerId, 2);
        var (before, messages) = (Sticker.count, HttpUtils.Instance!.friendApplyMsgRequest);
        using var line = LineFor(messages, Fault.Silence);
        Tap(GiveButton());
        Confirm("");
        messages.request(friend.Id, FriendMsg.Rob, FriendCaller.Raid);
        line.FaultyCall = null;
        PlayUntil(() => messages.status == HttpStatus.Succ);

        Assert.Equal(2, friend.Get().ReplyMsg.Count);
        Assert.Equal((before - 1, 1), (Sticker.count, Hub.friendData.giveCount));
    }

    /// <summary>
    /// The attacker's "succ" contradicts the outcome both times. It claims true while a shield
    /// absorbs the ruin, then false when no shield is left and the part drops from 3 to 2.
    /// </summary>
    [Fact]
    public void A_ruin_takes_a_shield_or_else_a_level_whatever_the_attacker_has_claimed()
    {
        var attacker = LaunchWithFriend();
        // Adding the difference sets the shield count to exactly 1, whatever the player started
        // with.
        Hub.addResource(Resource.Shield, 1 - Hub.resourceCount(Resource.Shield));
        attacker.Send(UserId, FriendMsg.Ruin, FriendCaller.Ruin);
        Hub.friendGet();
        PlayUntil(() => Main.msgTipsNode.Visible);
        Play(1);
        Assert.Contains("護盾", Main.msgTipsNode.textLabel.Text);
        Assert.Equal((0, 3, 0), (Hub.resourceCount(Resource.Shield), Part.level, attacker.ShieldsOf(UserId)));

        attacker.Send(UserId, FriendMsg.Ruin, FriendCaller.Ruin.Replace("true", "false"));
        ComeBack(TimeSpan.FromMinutes(1));
        PlayUntil(() => Main.msgTipsNode.Visible);
        Assert.Contains("等級下降", Main.msgTipsNode.textLabel.Text);
        Assert.Equal((2, "隔壁老王"), (Part.level, Part.ruinUserInfo["nm"]));
        // The friend sees the lowered house level, so the loss has reached the server and is not
        // just shown locally.
        PlayUntil(() => attacker.Get().List[0].Infos["houseLevel"] == $"{Hub.houseDataRoot.currentPartLevel}");

        Tap(((HousePartCellNode)Open(new HouseWindow()).viewNode.list.GetItem(0)!).node.btn);
        PlayUntil(() => Part.level == 3 && !Part.needRecover);
    }

    /// <summary>
    /// Fifty rounds bring 50 raids from the friend, plus 100 ruins and 100 friendship requests from
    /// strangers. Half of those come from one returning guest and half from a new player each
    /// round, so a limit per sender would not be enough.
    /// </summary>
    [Fact]
    public void Two_hundred_hostile_calls_cost_little_and_leave_his_window_usable()
    {
        var (friend, guest) = (LaunchWithFriend(), new FriendCaller(World));
        Hub.addResource(Resource.LGPoint, 1000 - Hub.resourceCount(Resource.LGPoint));
        Hub.addResource(Resource.Shield, -Hub.resourceCount(Resource.Shield));
        var levels = Levels();
        for (var call = 0; call < 50; call++)
        {
            friend.Send(UserId, FriendMsg.Rob, FriendCaller.Raid);
            foreach (var enemy in (FriendCaller[])[guest, new FriendCaller(World)])
            {
                enemy.Match();
                enemy.Send(UserId, FriendMsg.Ruin, FriendCaller.Ruin);
                enemy.Ask(UserId);
            }
        }

        var newcomer = new FriendCaller(World);
        newcomer.Ask(UserId);
        OpenFriends();
        PlayUntil(() => HttpUtils.Instance!.friendReplyMulMsgRequest.status == HttpStatus.Succ);
        // The upper bound of 999 demands that at least one raid was charged, and the lower one
        // caps the loss at 600 of 1000 points.
        Assert.InRange(Hub.resourceCount(Resource.LGPoint), 400, 999);
        // At least one level must be lost, and at most three, the number of strangers' ruins that
        // the server lets through in a day.
        Assert.InRange(levels - Levels(), 1, 3);

        Tap(Friends.msgTabBtn);
        Assert.InRange(Friends.msgList.msgList.ItemCount, 20, 25);
        // The newcomer asked after the flood, and his request must still be there to be accepted.
        // Single fails if it was dropped or entered twice.
        var request = Hub.friendData.model!.ReplyAdd.Single(one => one.UserId == newcomer.Id);
        HttpUtils.Instance!.friendReplyAddRequest.request(request.MsgId, true);
        PlayUntil(() => Hub.friendData.Friends.Count == 2);

        static int Levels() => Hub.houseDataRoot.currentHouseData!.part.Values.Sum(static part => part.level);
    }

    /// <summary>
    /// The refused reply leaves the raid unsettled at the server, so the game has to send it again
    /// after the restart without charging the player a second time.
    /// </summary>
    [Fact]
    public void A_raid_whose_reply_is_lost_is_paid_once_also_across_a_restart()
    {
        var raider = LaunchWithFriend();
        Hub.addResource(Resource.LGPoint, 1000 - Hub.resourceCount(Resource.LGPoint));
        using (LineFor(HttpUtils.Instance!.friendReplyMulMsgRequest, Fault.Refuse))
        {
            raider.Send(UserId, FriendMsg.Rob, FriendCaller.Raid);
            Hub.friendGet();
            PlayUntil(() => HttpUtils.Instance!.friendReplyMulMsgRequest.status == HttpStatus.Fail);
        }

        // The raider still sees the raid as unanswered, which shows that the refused reply never
        // took effect.
        Assert.Equal(FriendApplyMsgStatus.None, raider.Get().ApplyMsg[0].Status);
        ComeBack(TimeSpan.FromMinutes(1));
        PlayUntil(() => HttpUtils.Instance!.friendReplyMulMsgRequest.status == HttpStatus.Succ);
        // One payment of 350 takes 1000 points to 650; a second would have taken more. The raider
        // is told the same 350.
        Assert.Equal(650, Hub.resourceCount(Resource.LGPoint), 0.001);
        Assert.Contains("\"otherCnt\":350", raider.Get().ApplyMsg[0].MsgContent);
        Assert.False(Main.msgTipsNode.Visible);
    }

    /// <summary>
    /// Both failures must be explained to the player: one is a broken connection, the other a
    /// refusal because the friend has just left. The refused gift must not stay in GivenGifts.
    /// </summary>
    [Fact]
    public void Who_can_neither_end_a_friendship_nor_give_a_sticker_reads_why()
    {
        var friend = LaunchWithFriend();
        Hub.addSticker(FriendCaller.StickerId, 2);
        var card = Open(new FriendInfoWindow(Hub.friendData.Friends[0]));
        using (LineFor(HttpUtils.Instance!.friendRemoveRequest, Fault.Gone))
            Tells("網路不穩定，請稍後再試。", () => Tap(card.viewNode.removeBtn));
        Press(Key.Escape);

        Tap(GiveButton());
        friend.Part(Account.userId!);
        Tells("對方已不是你的好友", () => Confirm(""));
        Assert.Empty(Hub.friendData.GivenGifts);
    }

    /// <summary>
    /// The server receives the first gift, but its answer is cut off, so the player still has his
    /// sticker and the window stays open. Giving again must complete that same gift: three sends
    /// produce two messages and cost two stickers.
    /// </summary>
    [Fact]
    public void A_gift_whose_answer_was_lost_is_the_same_when_the_player_gives_it_again()
    {
        var friend = LaunchWithFriend();
        Hub.addSticker(FriendCaller.StickerId, 3);
        var (before, messages) = (Sticker.count, HttpUtils.Instance!.friendApplyMsgRequest);
        using var line = LineFor(messages, Fault.Cut);
        var give = GiveButton();
        Tap(give);
        Confirm("");
        PlayUntil(() => messages.status == HttpStatus.Fail && Top is StickerApplyMsgWindow);
        line.FaultyCall = null;
        for (var gift = 1; gift <= 2; gift++)
        {
            // The first round taps the button of the window that is still open, as the player
            // would. The second opens a new window and so gives a new gift.
            Tap(gift == 1 ? give : GiveButton());
            Confirm("");
            PlayUntil(() => Sticker.count == before - gift && Top == null);
            Assert.Equal(gift, friend.Get().ReplyMsg.Count);
        }
    }

    /// <summary>
    /// After the first refusal the second request moves up under the pointer. A tap that follows at
    /// once must not refuse that one as well.
    /// </summary>
    [Fact]
    public void A_double_click_refuses_only_one_of_two_who_ask()
    {
        LaunchAs(SamplePlayer.Mid);
        new FriendCaller(World).Ask(UserId);
        new FriendCaller(World).Ask(UserId);
        OpenFriends();
        Tap(Friends.msgTabBtn);
        PlayUntil(() => Friends.msgList.msgList.ItemCount == 2);
        Tap(FirstRefusal());
        PlayUntil(() => Friends.msgList.msgList.ItemCount == 1);
        Tap(FirstRefusal());
        Play(1);
        Assert.Single(Hub.friendData.model!.ReplyAdd);

        // Looks up row 0 at each call, so the second tap lands on the row that has moved up.
        UIObject FirstRefusal() => ((FriendReplyAddCellNode)Friends.msgList.msgList.GetItem(0)!).cancelBtn;
    }

    /// <summary>
    /// The test never asks for friend data after opening the window, so the updates must come from
    /// the window's own refreshing. One row is left in the friend list once the friend is gone.
    /// </summary>
    [Fact]
    public void Who_looks_at_his_friends_sees_within_seconds_what_they_do()
    {
        var friend = LaunchWithFriend();
        OpenFriends();
        Tap(Friends.msgTabBtn);
        friend.Send(UserId, FriendMsg.GiveSticker, FriendCaller.Gift());
        PlayUntil(() => Friends.msgList.msgList.ItemCount == 1);
        Assert.Equal(0, friend.Part(UserId));
        PlayUntil(() => Friends.friendList.friendList.ItemCount == 1);
    }

    /// <summary>
    /// The first acceptance fails without an answer, and its sticker is not credited yet. The
    /// second gift is then accepted normally for +1, and the next look at the server brings the
    /// first one for +2. The last look must leave it at +2.
    /// </summary>
    [Theory]
    [InlineData(Fault.Gone)]
    [InlineData(Fault.Cut)]
    public void A_gift_whose_acceptance_got_no_answer_arrives_once(Fault fault)
    {
        var friend = LaunchWithFriend();
        friend.Send(UserId, FriendMsg.GiveSticker, FriendCaller.Gift());
        friend.Send(UserId, FriendMsg.GiveSticker, FriendCaller.Gift());
        Hub.friendGet();
        PlayUntil(() => Hub.friendData.model!.ReplyMsg.Count == 2);
        var next = Hub.friendData.model!.ReplyMsg[1].MsgId;
        var (stickers, accept) = (Sticker.count, HttpUtils.Instance!.friendReplyMsgRequest);
        using var line = LineFor(accept, fault);
        Hub.AcceptGift(Hub.friendData.model!.ReplyMsg[0].MsgId);
        PlayUntil(() => accept.status == HttpStatus.Fail);
        Assert.Equal(stickers, Sticker.count);

        line.FaultyCall = null;
        Hub.AcceptGift(next);
        PlayUntil(() => Sticker.count == stickers + 1);
        for (var look = 0; look < 2; look++)
        {
            Hub.friendGet();
            Play(1);
            Assert.Equal(stickers + 2, Sticker.count);
        }
    }

    /// <summary>
    /// The restart alone credits nothing. The sticker comes with the next fetch, after which the
    /// gift is no longer remembered in AcceptedGifts.
    /// </summary>
    [Fact]
    public void A_gift_whose_acceptance_got_no_answer_arrives_after_a_restart()
    {
        var (stickers, _) = AcceptGiftWithoutAnswer();
        ComeBack();
        Assert.Equal(stickers, Sticker.count);
        Hub.friendGet();
        PlayUntil(() => Sticker.count == stickers + 1);
        Assert.Empty(Hub.friendData.AcceptedGifts);
    }

    /// <summary>The server has his first acceptance, and refuses the second one because he plays elsewhere.</summary>
    [Fact]
    public void A_gift_whose_acceptance_got_no_answer_outlasts_a_login_elsewhere()
    {
        var (stickers, gift) = AcceptGiftWithoutAnswer();
        // A second client with the same device identifier and player id logs in, so the server
        // regards the running game as replaced.
        var other = World.NewPlayer(DeviceUtils.GetDeviceUniqueIdentifier());
        other.Id = UserId;
        TestServer.Wait(() => other.Login(1));
        // The helper has closed its faulty line on returning, so the request must stop using that
        // line's address.
        HttpUtils.Instance!.friendReplyMsgRequest.initialize(); // with the server's own address
        Hub.AcceptGift(gift);
        Reloads(() => Tap(Open<BattleAlertWindow>().ConfirmButton));
        Hub.friendGet();
        PlayUntil(() => Sticker.count == stickers + 1);
    }

    /// <summary>
    /// The second machine starts from a copy of the store taken before the gift, and the first is
    /// killed right after crediting it. The sticker can therefore come only from the server.
    /// </summary>
    [Fact]
    public void A_gift_that_he_took_just_before_a_crash_is_there_on_his_other_machine()
    {
        var friend = LaunchWithFriend();
        var away = Directory.CreateDirectory(Path.Join(Folder, "away")).FullName;
        File.WriteAllBytes(Path.Join(away, "player.store"), KeyValueStore.Player.WrittenBytes());
        var (stickers, gift) = (Sticker.count, ReceiveGift(friend));
        Hub.AcceptGift(gift);
        PlayUntil(() => Sticker.count == stickers + 1);
        Kill();
        Launch("away");
        Hub.friendGet();
        PlayUntil(() => Sticker.count == stickers + 1);
    }

    /// <summary>
    /// A gift may not be used up at the server while the game cannot save it. In the killed case it
    /// must still be waiting after the restart, and accepting it with the disk still full must not
    /// lose it either.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_gift_that_finds_the_disk_full_stays_at_the_server(bool killed)
    {
        var gift = ReceiveGift(LaunchWithFriend());
        var stickers = Sticker.count;
        // This entry throws whenever the store is written, which imitates a full disk without
        // filling one.
        KeyValueStore.Player.Set("ballast", static _ => throw new IOException("No space left on device"));
        Hub.AcceptGift(gift);
        PlayUntil(() => HttpUtils.Instance!.friendReplyMsgRequest.status is HttpStatus.Fail or HttpStatus.Succ);
        ExpectError("No space");
        if (killed)
        {
            KillAndComeBack();
            Hub.friendGet();
            PlayUntil(() => Hub.friendData.model != null);
            Hub.AcceptGift(Assert.Single(Hub.friendData.model!.ReplyMsg).MsgId);
        }

        KeyValueStore.Player.Delete("ballast");
        Hub.friendGet();
        PlayUntil(() => Sticker.count == stickers + 1);
    }

    /// <summary>
    /// While the pack upload is refused, the gift is accepted in the game but not credited, however
    /// often it looks. Once the upload works, the next look brings the sticker.
    /// </summary>
    [Fact]
    public void A_gift_that_he_takes_while_nothing_can_be_uploaded_stays_at_the_server_until_then()
    {
        var gift = ReceiveGift(LaunchWithFriend());
        var (stickers, upload) = (Sticker.count, HttpUtils.Instance!.packUpdateRequest);
        using var line = LineFor(upload, Fault.Refuse);
        Hub.AcceptGift(gift);
        for (var look = 0; look < 2; look++)
        {
            Hub.friendGet();
            Play(1);
        }

        Assert.Equal((HttpStatus.Fail, stickers), (upload.status, Sticker.count));
        line.FaultyCall = null;
        Hub.friendGet();
        PlayUntil(() => Sticker.count == stickers + 1);
    }

    /// <summary>
    /// Accepting a request that came by link completes the task. Claiming it again after a restart
    /// must add nothing, so the dice rise by 50 and not by 100.
    /// </summary>
    [Fact]
    public void An_accepted_link_finishes_the_invitation_task_which_pays_once()
    {
        LaunchAs(SamplePlayer.Mid);
        new FriendCaller(World).FollowLink(UserId);
        OpenFriends();
        Tap(Friends.msgTabBtn);
        Tap(((FriendReplyAddCellNode)Friends.msgList.msgList.GetItem(0)!).okBtn);
        PlayUntil(() => Hub.friendData.tasks[1].status == Game.Meta.TaskStatus.Complete);
        var dice = Hub.totalEnergy(Energy.Tour);
        Tap(Friends.inviteTabBtn);
        Tap(((FriendTaskCellNode)Friends.taskList.GetItem(0)!).btn);
        Open<RewardWindow>();

        ComeBack();
        Hub.claimFriendTask(Hub.friendData.tasks[1]);
        Assert.Equal(dice + 50, Hub.totalEnergy(Energy.Tour));
    }

    [Fact]
    public void A_newcomer_who_pastes_an_invitation_asks_under_his_name()
    {
        var inviter = new FriendCaller(World);
        Launch("newcomer");
        Open(new SettingWindow());
        Tells("這是你自己的邀請，要朋友來用", () => Paste(UserId));
        Tells("好友申請已送出，等他同意", () => Paste(inviter.Id));
        Assert.Equal(Hub.playerData.showName, Assert.Single(inviter.Get().ReplyAdd).UserName);

        // Fills the list up to the limit with friends made by crossing requests, so that the last
        // paste meets a full list.
        while (Hub.friendData.Friends.Count < Friend.MaxCount)
        {
            var friend = new FriendCaller(World);
            friend.Ask(UserId);
            Http.friendApplyAddRequest.request(friend.Id); // both have asked
            PlayUntil(() => Hub.friendData.Friends.Any(one => one.UserId == friend.Id));
        }

        Tells("好友人數已經到達上限", () => Paste(inviter.Id));

        // Pastes the link with chat text in front of it, so the game has to find the inviter's id
        // inside a longer message.
        static void Paste(string from)
        {
            Fill("redeemLabel", $"快來！tallowmere://invite?deep_link_value=inviteFriend&deep_link_sub1={from}");
            Tap("redeemBtn");
        }
    }

    /// <summary>
    /// Opening the window pauses the battle with this setting on, yet the parting must still arrive
    /// while Main.paused is true.
    /// </summary>
    [Fact]
    public void News_reaches_the_open_window_though_that_pauses_the_battle()
    {
        var friend = LaunchWithFriend();
        Hub.setAutoPauseSetting(true);
        OpenFriends();
        Play(1);
        friend.Part(UserId);
        Play(8);
        Assert.Equal((true, 0), (Main.paused, Hub.friendData.Friends.Count));
    }

    /// <summary>
    /// Opens a new sticker window at each call and returns the button of its first row. A test that
    /// needs the same window twice has to keep the result.
    /// </summary>
    private static UIObject GiveButton() => ((EquipmentUI.StickerApplyMsgCellNode)Open(new StickerApplyMsgWindow(Sticker))
        .viewNode.list.GetItem(0)!).btn;

    /// <summary>
    /// Gives another player a name and password, then signs in as him in the running game.
    /// StartOver waits until the id has changed, so that it applies to the new account.
    /// </summary>
    private void SignInToAnotherGame()
    {
        const string password = "correct horse";
        var other = World.LoggedInPlayer();
        Assert.Equal(0, TestServer.Wait(() => other.Bind(AccountBindType.Name, "other", password)));
        Reloads(() =>
        {
            Account.loginStartByUserName("other", password);
            PlayUntil(() => UserId == other.Id);
            AccountData.StartOver();
        });
    }

    private void OpenFriends()
    {
        PopupManager.Instance.HideAllWindow();
        Tap("tabBtn3");
        Tap("friendBtn");
        Open<FriendWindow>();
        PlayUntil(() => HttpUtils.Instance!.friendGetRequest.status == HttpStatus.Succ);
    }

    /// <returns>The number of the gift, which waits for his answer.</returns>
    private int ReceiveGift(FriendCaller friend)
    {
        friend.Send(UserId, FriendMsg.GiveSticker, FriendCaller.Gift());
        Hub.friendGet();
        PlayUntil(() => Hub.friendData.model!.ReplyMsg.Count == 1);
        return Hub.friendData.model!.ReplyMsg[0].MsgId;
    }

    /// <summary>The server counts a gift as accepted, but the player's game doesn't hear of it.</summary>
    private (int Stickers, int Gift) AcceptGiftWithoutAnswer()
    {
        var gift = ReceiveGift(LaunchWithFriend());
        var (stickers, accept) = (Sticker.count, HttpUtils.Instance!.friendReplyMsgRequest);
        using var line = LineFor(accept, Fault.Cut);
        Hub.AcceptGift(gift);
        PlayUntil(() => accept.status == HttpStatus.Fail);
        return (stickers, gift);
    }
}
