namespace Server.Tests;

/// <summary>Raids, ruins and the friend chest by taps, also across the end of the program.</summary>
public sealed class TourVisitTests : GameTest
{
    [Theory]
    [InlineData(TourRewardType.rob)]
    [InlineData(TourRewardType.ruin)]
    public void A_visit_left_open_returns_as_it_was_and_pays_once(TourRewardType kind)
    {
        LaunchAs(SamplePlayer.Mid);
        var cell = StepOn(kind);
        var (drawn, silver) = ((cell.robId, cell.step, cell.friend.userName), Hub.totalLGPoint);
        var loot = 125 * cell.rate * (cell.diceRewardData!.config.rob?.getRobProbConfig(cell.robId)!.rate ?? 1);
        GoIn();
        if (kind == TourRewardType.rob)
            Tap("guessNode5");
        Play(1);

        KillAndComeBack();
        cell = Hub.getCurTourData()!;
        Assert.Equal((drawn, silver), ((cell.robId, cell.step, cell.friend.userName), Hub.totalLGPoint));
        GoIn();
        PlayVisit(cell);

        ComeBack(TimeSpan.FromMinutes(1));
        Assert.Equal((null, silver + loot), (Hub.getCurTourData(), Hub.totalLGPoint));
    }

    [Fact]
    public void Dice_that_still_rolled_when_the_game_was_killed_land_later_for_no_second_price()
    {
        LaunchAs(SamplePlayer.Mid);
        Tap("tabBtn3");
        var dice = Hub.totalEnergy(Energy.Tour);
        Tap(Main.uiNode.tourNode!.diceNode.btn);
        Frames(5);

        KillAndComeBack();
        Assert.Equal((dice - 1, 0), (Hub.totalEnergy(Energy.Tour), Hub.tourDataRoot.index));
        Tap("tabBtn3");
        PlayUntil(() => Hub.tourDataRoot.index == 8 && Main.uiNode.tourNode!.isDiceIdle);
        Assert.Equal((dice - 1, default), (Hub.totalEnergy(Energy.Tour), Hub.tourDataRoot.Thrown));
    }

    [Theory]
    [InlineData(TourRewardType.rob, false)]
    [InlineData(TourRewardType.ruin, false)]
    [InlineData(TourRewardType.ruin, true)]
    public void What_the_player_does_to_a_friend_reaches_him(TourRewardType kind, bool isShielded)
    {
        var victim = LaunchWithFriend();
        if (isShielded)
            victim.Shield();
        var silver = Hub.totalLGPoint;
        var cell = StepOn(kind);
        var loot = 125 * cell.rate
            * (cell.diceRewardData!.config.rob?.getRobProbConfig(cell.robId)!.rate ?? (isShielded ? 0.5 : 1));

        GoIn();
        PlayVisit(cell);
        PlayUntil(() => HttpUtils.Instance!.friendApplyMsgRequest.status == HttpStatus.Succ);
        Assert.Equal(silver + loot, Hub.totalLGPoint);
        Assert.Contains(
            kind == TourRewardType.rob ? $"\"cnt\":{loot}" : $"\"succ\":{(isShielded ? "false" : "true")}",
            Assert.Single(victim.Get().ReplyMsg).MsgContent);
    }

    [Theory]
    [InlineData(TourRewardType.rob)]
    [InlineData(TourRewardType.ruin)]
    public void A_visit_that_is_swept_away_is_paid_and_lets_the_board_go_on(TourRewardType kind)
    {
        LaunchAs(SamplePlayer.Mid);
        var (cell, silver, calls) = (StepOn(kind), Hub.totalLGPoint, 0);
        Open<Window>(kind == TourRewardType.rob ? new TourRobWindow(cell, _ => calls++) : new TourRuinWindow(cell, _ => calls++));
        Press(Key.Escape);
        Play(1);
        Assert.Equal(0, calls);

        PopupManager.Instance.HideAllWindow();
        Play(3);
        Assert.Equal((1, null), (calls, Hub.getCurTourData()));
        Assert.True(Hub.resourceShowCount(Resource.LGPoint) > silver);
    }

    [Fact]
    public void The_first_friend_opens_the_chest_and_doubles_what_it_pays()
    {
        LaunchWithFriend();
        Hub.addResource(Resource.FriendChest, 3);
        var silver = Hub.totalLGPoint;
        Tap("tabBtn3");
        Tap("chestNode");
        var chest = Open<TourChestWindow>();
        Tap("openBtn");
        PlayUntil(() => !chest.IsDrawing);
        Assert.Equal("2000", chest.viewNode.resourceNode.countLabel.Text); // 125 x (5 + 3) x 2
        Tap("openBtn");
        Open<RewardWindow>();

        Assert.Equal((silver + 2000, 0), (Hub.totalLGPoint, Hub.resourceCount(Resource.FriendChest)));
        Assert.Equal(TourFriendChestStatus.Unlock, Hub.tourDataRoot.friendChest.status);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(2.6f)] // the chest has almost opened
    public void A_chest_whose_key_is_found_pays_once_even_if_the_player_does_not_wait_for_it(float seconds)
    {
        LaunchWithFriend();
        var silver = Hub.totalLGPoint;
        var chest = Open(new TourChestWindow(Hub.getFriendChestRewardData()!));
        Tap("openBtn");
        PlayUntil(() => !chest.IsDrawing);
        Tap("openBtn");
        Play(seconds);
        Press(Key.Escape);
        Play(1);
        Assert.IsType<RewardWindow>(Top);
        Assert.Equal((silver + 1250, TourFriendChestStatus.Unlock), (Hub.totalLGPoint, Hub.tourDataRoot.friendChest.status));
    }

    [Fact]
    public void Nine_friends_drawn_pay_tenfold_and_add_the_prize()
    {
        LaunchAs(SamplePlayer.Mid);
        foreach (var friend in Enumerable.Range(0, 9).Select(_ => new FriendCaller(World)))
        {
            friend.Ask(Account.userId!);
            HttpUtils.Instance!.friendApplyAddRequest.request(friend.Id);
            PlayUntil(() => Hub.getFriendByUserId(friend.Id) != null);
        }

        Hub.closeTourChest(); // the first chest always opens after one friend
        Skip(TimeSpan.FromDays(1));
        PlayUntil(() => Hub.tourDataRoot.friendChest.status == TourFriendChestStatus.Open);
        Hub.tourDataRoot.friendChest.setMinOpenCount(9);
        var (silver, stickers) = (Hub.totalLGPoint, Stickers());
        var chest = Open(new TourChestWindow(Hub.getFriendChestRewardData()!));
        for (var draw = 0; draw < 9; draw++)
        {
            Tap("openBtn");
            PlayUntil(() => !chest.IsDrawing);
        }

        Tap("openBtn");
        Open<RewardWindow>();
        Assert.Equal(silver + 125 * 5 * 10, Hub.totalLGPoint);
        Assert.True(Stickers() > stickers);

        static int Stickers() => Hub.stickerDataRoot!.dataList.Sum(static sticker => sticker.count);
    }

    private TourData StepOn(TourRewardType kind)
    {
        var place = Hub.tourDataRoot.dataList.FindIndex(static cell => cell.type == TourRewardType.social);
        var cell = Hub.tourDataRoot.dataList[place];
        cell.rewardData.rewardPool.Add(Hub.tourConfigRoot.reward.Values.First(reward => reward.type == kind).id);
        Hub.addTourDiceStep(place);
        PlayUntil(() => cell.friend.IsChosen);
        return cell;
    }

    private void GoIn()
    {
        Tap("tabBtn3");
        Open<TourEventWindow>();
        Tap("btn1");
        PlayUntil(() => Top is TourRobWindow { OnShowWindow: true } or TourRuinWindow { OnShowWindow: true });
    }

    private void PlayVisit(TourData cell)
    {
        if (Top is TourRuinWindow ruin)
            Tap(ruin.viewNode.list.GetItem(1)!);
        for (var (bag, picks) = (1, cell.step); bag <= picks; bag++)
            Tap($"guessNode{bag}");
        Open<RewardWindow>().CloseBtnEvent();
        PlayUntil(() => Top == null);
    }
}
