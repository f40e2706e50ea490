/*
 * Plays the game against a server to check the arena's board, the settlement of an ended period
 * and uploads that get no answer. A test launches a sample player, moves the clock or breaks a
 * call, and then reads both the windows and the state in Hub. The settlement window is reached
 * through OpenSettlement, which first clears other windows away with CloseUntil. Gems are counted
 * before a reward is taken, because the later asserts compare against that amount.
 */
using RankUI;

namespace Server.Tests;

/// <summary>The arena's board as players meet it, with the server.</summary>
public sealed class ArenaBoardTests : GameTest
{
    /// <summary>
    /// Looks the arena up by the id of its theme, so a test can still read theme 1 after currId has
    /// moved on to 2.
    /// </summary>
    private static TrialDataRoot ArenaOf(int theme) => (TrialDataRoot)Hub.pttDataRoot.getData(theme)!.trialObj!.dataRoot;

    [Fact]
    public void Two_players_see_each_other_in_order_and_the_real_equipment_on_the_card()
    {
        LaunchAs(SamplePlayer.Late);
        // Late's weapon and training are read while he is the one playing, because after the
        // second launch Hub holds Mid's data.
        var weapon = Hub.heroData.suitData!.weapon!;
        var worn = (weapon.config.id, weapon.level, weapon.quality);
        var trained = ObjectConvert.toMPString(Hub.trainingDataRoot.attackData.effect);
        LaunchAs(SamplePlayer.Mid);
        // Even a forced upload of 5 must not lower his score: the board below still shows 4400.
        Hub.rankSet(Hub.rankData, 5, null, "", force: true);
        PlayUntil(() => Hub.rankData.curr.status == RankSelfDataStatus.None);

        Main.uiNode.rankBtn.Clicked.Raise();
        var board = Open<RankWindow>();
        PlayUntil(() => board.requestStatus == RankWindowRequestStatus.None);
        Assert.Equal(
            [(SamplePlayer.Late.Name, 1, 13_200), (SamplePlayer.Mid.Name, 2, 4_400.0)],
            board.dataList1.Select(row => row.userModel).OfType<Messages.RankGetUserModel>()
                .Select(user => (user.UserName, user.Data.No, user.Data.Count)));
        Assert.Equal([RankCellNodeData.Type.Title, RankCellNodeData.Type.Normal], board.dataList2.Select(row => row.type));

        // Rows without a userModel are passed over, so the first match is Late in first place, and
        // the card must show his equipment and not that of Mid, who is looking.
        Tap(board.viewNode.list1.list.GetItem(board.dataList1.FindIndex(row => row.userModel != null))!);
        var card = Open<RankPlayerWindow>().viewNode;
        var shown = card.weapon.equipmentInstance!;
        Assert.Equal(worn, (shown.config.id, shown.level, shown.quality));
        Assert.Equal(trained, card.detial.trialRangLabel.Text);
    }

    [Fact]
    public void A_fortnight_later_the_theme_turns_the_tier_falls_by_one_and_the_reward_is_paid_once()
    {
        LaunchAs(SamplePlayer.Mid);
        Assert.Equal((1, 2), (Hub.pttDataRoot.currId, ArenaOf(1).pvpChapterIndex));

        ComeBack(TimeSpan.FromDays(14));
        OpenSettlement();
        // Counted while the reward is offered but not taken. The kill that follows must leave the
        // amount as it is, and the window must come again.
        var gems = Hub.resourceCount(Resource.Gem);
        KillAndComeBack();
        var window = OpenSettlement();
        Assert.Equal((2, 1, 0.0), (Hub.pttDataRoot.currId, ArenaOf(1).pvpChapterIndex, ArenaOf(1).pvpScore));
        Assert.Equal(gems, Hub.resourceCount(Resource.Gem));

        Tap(window.viewNode.btn);
        // A second click on the same button must not pay again: the gems rise by 300 in all, not
        // by 600.
        window.viewNode.btn.Clicked.Raise();
        PlayUntil(() => Hub.rankData.prev.status == RankSelfDataStatus.AckComplete);
        KillAndComeBack();
        Play(12);

        Assert.Equal(gems + 150 + 150, Hub.resourceCount(Resource.Gem));
        Assert.Equal((RankSelfDataStatus.AckComplete, 1), (Hub.rankData.prev.status, ArenaOf(1).pvpChapterIndex));
        Assert.Null(PopupManager.Instance.GetWindow(nameof(RankGetRewardMainNode)));
    }

    [Fact]
    public void A_duel_that_can_no_longer_go_on_pays_the_honour_of_his_rank()
    {
        LaunchAs(SamplePlayer.Mid);
        var (arena, honour) = (Hub.pvpTrialDataRoot!, Hub.resourceCount(Resource.Honor));
        // Worked out before the theme turns, since the tier index falls then and could give
        // another amount.
        var ofHisRank = arena.getHonorCountByPvpChapterIndex(arena.pvpChapterIndex);
        Fight.stopBattle();
        Main.startBattleGame(arena.curTrialData!, null, null);
        Play(2);

        KillAndComeBack();
        Assert.Equal(honour, Hub.resourceCount(Resource.Honor));
        ComeBack(TimeSpan.FromDays(14));
        CloseUntil<RewardWindow>();
        Assert.Equal((Resource.Honor, ofHisRank), Assert.Single(Open<RewardWindow>().reward.Select(static one => (one.rewardId, one.count))));
    }

    [Fact]
    public void A_running_game_notices_the_end_of_the_period_and_the_back_key_takes_the_reward()
    {
        LaunchAs(SamplePlayer.Mid);

        // Time passes without a restart, so the running game has to find out for itself that the
        // period is over.
        Skip(TimeSpan.FromDays(14));
        OpenSettlement();
        var gems = Hub.resourceCount(Resource.Gem);
        Press(Key.Escape);

        PlayUntil(() => Hub.rankData.prev.status == RankSelfDataStatus.AckComplete);
        Assert.Equal(gems + 300, Hub.resourceCount(Resource.Gem));
    }

    [Fact]
    public void Whoever_leaves_a_reward_for_another_fortnight_gets_both_the_older_first()
    {
        LaunchAs(SamplePlayer.Mid);
        ComeBack(TimeSpan.FromDays(14));
        OpenSettlement();
        var gems = Hub.resourceCount(Resource.Gem);
        Hub.rankSet(Hub.rankData, 5, null, "");
        PlayUntil(() => Hub.rankData.curr.status == RankSelfDataStatus.None);
        ComeBack(TimeSpan.FromDays(14));

        var window = OpenSettlement();
        // The scores show the order, 4400 before 5, and the sum at the end shows that both were
        // paid: 300 gems for the older reward and 150 + 50 for the newer.
        Assert.Equal("4400分", window.viewNode.scoreLabel.Text);
        Press(Key.Escape);
        PlayUntil(() => window.IsDisposed);
        Assert.Equal("5分", OpenSettlement().viewNode.scoreLabel.Text);
        Press(Key.Escape);
        PlayUntil(() => Hub.rankData.prev.status == RankSelfDataStatus.AckComplete);
        Assert.Equal(gems + 300 + 150 + 50, Hub.resourceCount(Resource.Gem));
    }

    [Fact]
    public void A_reward_whose_answer_was_lost_comes_while_he_plays_on()
    {
        LaunchAs(SamplePlayer.Mid);
        var call = HttpUtils.Instance!.rankGetRewardRequest;
        using var line = LineFor(call, Fault.Cut);
        Skip(TimeSpan.FromDays(14));
        PlayUntil(() => call.status == HttpStatus.Fail);
        // The line works again but the game is not restarted, so the window can come only if the
        // game repeats the failed call by itself.
        line.FaultyCall = null;
        OpenSettlement();
    }

    [Fact]
    public void An_upload_without_an_answer_is_offered_again_but_one_for_another_period_is_not()
    {
        LaunchAs(SamplePlayer.Mid);
        ReadsPrompts = true;
        var upload = HttpUtils.Instance!.rankSetRequest;
        using var line = LineFor(upload, Fault.Gone);
        var call = line.FaultyCall;
        // The fault is set aside first, so this upload fails over its period, which is one ahead,
        // and not for want of an answer. The second of play afterwards gives a prompt time to
        // appear before the test asserts that there is none.
        line.FaultyCall = null;
        Hub.rankData.curr.period += 1;
        Hub.rankSet(Hub.rankData, 5000, null, "");
        PlayUntil(() => upload.status == HttpStatus.Fail);
        Play(1);
        Assert.IsNotType<ScoreUploadWindow>(Top);

        line.FaultyCall = call;
        Hub.rankSet(Hub.rankData, 5000, null, "");
        Open<ScoreUploadWindow>();
    }

    /// <summary>Other windows may greet him first.</summary>
    private void CloseUntil<T>() where T : Window => PlayUntil(() =>
    {
        // Each check presses Escape at most once and then looks at Top again, so windows that open
        // one after another are closed in turn. Away from the main screen it only waits.
        if (Top is { } other and not T && SamplePlayer.IsOnMainScreen)
            Press(Key.Escape);
        return Top is T;
    });

    private RankGetRewardWindow OpenSettlement()
    {
        CloseUntil<RankGetRewardWindow>();
        return Open<RankGetRewardWindow>();
    }
}
