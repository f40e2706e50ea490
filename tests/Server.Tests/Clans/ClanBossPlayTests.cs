namespace Server.Tests;

/// <summary>The clan's boss by taps, beside a member who only makes calls.</summary>
public sealed class ClanBossPlayTests : ClanMemberTest
{
    [Fact]
    public void While_another_fights_he_is_refused_and_then_meets_the_boss_with_that_damage()
    {
        var leader = Join();
        var entrance = Open(new ClanTrialWindow());
        Tap(entrance.viewNode.enterBtn);
        var suits = Open<TrialSuitChooseWindow>();
        Assert.True(leader.Start().CanStart);
        Choose(suits);
        PlayUntil(() => Http.clanStartTrialRequest.status == HttpStatus.Succ);
        Play(2);
        Assert.Equal((2, true, "busy"), (Own.trial.remainCount, entrance.Touchable, entrance.viewNode.boss.SelectedPage));
        Assert.True(Fight is { isNormalBattle: true, inBattle: true } && Main.nextStageObj == null);

        leader.Stop(0.25);
        PlayUntil(() => Own.trial.model!.LastTargetTime == 0);
        var run = Enter(entrance.viewNode.enterBtn);
        var full = run.Boss.BaseHealth * Own.trial.model!.MaxHpRate;
        Assert.Equal((full, 0.75 * full, 1), (run.totalHealth, run.foes[0].healthIns.maxHealth, Own.trial.remainCount));
        Assert.False(leader.Start().CanStart);

        PlayRun(() => Top is ClanTrialResultWindow);
        var result = Open<ClanTrialResultWindow>();
        Assert.True(run.currentScore > 0);
        Assert.Equal(0.75 - run.currentScore, leader.Get().Trial.HpRate * run.Boss.BaseHealth / full, 6);

        leader.Start();
        leader.Stop(0.001);
        PlayUntil(() => result.viewNode.Touchable);
        Enter(result.viewNode.retryBtn);
        Fight.hero.setPropertyValue(BattleProperty.AttackRate, "test", 1e6);
        PlayRun(() => Top is ClanTrialResultWindow);
        result = Open<ClanTrialResultWindow>();
        PlayUntil(() => result.viewNode.Touchable);
        Assert.Equal((0, true), (leader.Get().Trial.HpRate, result.viewNode.rankNode.fallenStamp.Visible));
        Tells("今天試煉次數已用完", () => Tap(result.viewNode.retryBtn));
        Tap(result.viewNode.quitBtn);
        Open<ClanSceneWindow>();
        PlayUntil(() => Fight is { isNormalBattle: true, inBattle: true });
    }

    [Fact]
    public void After_a_crash_his_own_lock_lets_him_in_again_and_a_fight_counts_as_far_as_he_had_come()
    {
        var leader = Join();
        Http.clanStartTrialRequest.request();
        PlayUntil(() => Own.trial.model?.UserId == UserId);
        KillAndComeBack();
        PlayUntil(() => Own.trial.model?.UserId == UserId && IsOnMainScreen);
        var entrance = Open(new ClanTrialWindow()).viewNode;
        Assert.Equal("free", entrance.boss.SelectedPage);

        Tap(entrance.enterBtn);
        PlayRun(() => Top is TrialIntroduceWindow);
        Assert.Equal(1, Own.trial.remainCount);
        KillAndComeBack();
        PlayUntil(() => Own.trial.model?.UserId == "" && IsOnMainScreen);
        Assert.Equal(2, Own.trial.remainCount);

        var run = Enter(Open(new ClanTrialWindow()).viewNode.enterBtn);
        PlayRun(() => run.currentScore > 0);
        var (score, gift) = (run.currentScore, Hub.resourceCount(Resource.ClanPoint) + 10);
        Play(1.5);
        for (var start = 0; start < 2; start++)
        {
            KillAndComeBack();
            PlayUntil(() => Own.trial.model?.Count > 0);
            Assert.True(leader.Get().Trial is { UserId: "", Forms: [{ Score: var counted }] } && counted >= score);
            Assert.Equal((gift, 1), (Hub.resourceCount(Resource.ClanPoint), Own.trial.remainCount));
        }
    }

    /// <summary>Two such players have 28 turns in a week. What one turn takes varies fivefold with luck.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Two_mid_players_beat_the_first_boss_within_the_week(int week)
    {
        var leader = Join();
        while (leader.Get().Period < week)
            Skip(TimeSpan.FromDays(7));
        for (var second = 0; second < 10; second++) // what the weeks have brought
        {
            PopupManager.Instance.HideAllWindow();
            Play(1, framesPerSecond: 10);
        }

        var entrance = Open(new ClanTrialWindow());
        PlayUntil(() => Own.trial.model!.BossId == week);
        var run = Enter(entrance.viewNode.enterBtn);
        Assert.Equal(Own.BossOf(week)!.Wave.getFoeConfig(), run.foes[0].foeConfig);
        PlayRun(() => Top is ClanTrialResultWindow);
        Assert.InRange(1 / run.currentScore, 2, 28);
    }

    /// <summary>It waits while he is in the hall, where he can leave the clan.</summary>
    [Fact]
    public void Who_leaves_before_he_has_seen_his_reward_is_not_shown_an_empty_one()
    {
        Join();
        Http.clanStartTrialRequest.request();
        PlayUntil(() => Own.trial.model?.UserId == UserId);
        Hub.ReportClanTurn(new ClanTurn(0.03125, 0, Own.period));
        PlayUntil(() => Own.trial.Unreported == null);
        Open(new ClanSceneWindow(Own));
        Skip(TimeSpan.FromDays(7));
        PlayUntil(() => Own.curr.status == ClanTrialSelfDataStatus.NeedClaimReward);
        Tap("quitBtn");
        Confirm("還沒領的獎勵");
        PlayUntil(() => !Own.hasClan && Top == null);
        for (var look = 0; look < 5; look++)
        {
            Play(1);
            Assert.IsNotType<ClanTrialGetRewardWindow>(Top);
            Top?.HideImmediately();
        }
    }

    /// <summary>The new week's first record comes while he fights, before the server knows his damage.</summary>
    [Fact]
    public void A_fight_across_the_end_of_the_week_is_paid_with_that_week()
    {
        SetDate(FirstDay.AddDays(6).AddHours(14.9)); // Sunday, 23:54
        Join();
        var entrance = Open(new ClanTrialWindow());
        Skip(TimeSpan.FromSeconds(Own.periodTargetTime - NTPManager.Instance.time - 20));
        var run = Enter(entrance.viewNode.enterBtn);
        PlayRun(() => run.currentScore > 0 && NTPManager.Instance.time > Own.periodTargetTime);
        Http.clanGetRequest.request();
        PlayUntil(() => Own.period == 2);
        PlayRun(() => Top is ClanTrialResultWindow);
        PlayUntil(() => Own.curr.status == ClanTrialSelfDataStatus.NeedClaimReward);
        Assert.Equal(run.currentScore, Own.curr.count);
    }

    [Fact]
    public void Two_weeks_pay_once_each()
    {
        var leader = Join();
        foreach (var (week, leadersShare, gems) in ((int, double, double)[])[(1, 0, 50), (2, 0.5, 40)])
        {
            leader.Start();
            leader.Stop(leadersShare, week);
            Http.clanStartTrialRequest.request();
            PlayUntil(() => Own.trial.model!.UserId == UserId);
            Http.clanStopTrialRequest.request(0.1, 0, week);
            PlayUntil(() => Own.trial.model!.Count > 0);

            ComeBack(TimeSpan.FromDays(7));
            PlayUntil(() => CloseOthers() is ClanTrialGetRewardWindow);
            var before = Hub.resourceCount(Resource.Gem);
            Tap(Open<ClanTrialGetRewardWindow>().viewNode.btn);
            PlayUntil(() => Own.curr.status == ClanTrialSelfDataStatus.AckComplete);
            KillAndComeBack();
            Assert.Equal(gems, Hub.resourceCount(Resource.Gem) - before);
        }

        ComeBack();
        Play(5);
        Assert.Equal(ClanTrialSelfDataStatus.AckComplete, Own.curr.status);

        static Window? CloseOthers()
        {
            if (Top is { } other and not ClanTrialGetRewardWindow)
                other.HideImmediately();
            return Top;
        }
    }

    private static void Choose(TrialSuitChooseWindow suits) =>
        Tap(((TrialUI.TrialSuitChooseCellNode)suits.viewNode.list.Children[0]).btn);

    private static ClanTrialStageObject Enter(UIObject button)
    {
        var last = Fight.stageObj;
        Tap(button);
        PlayRun(() => Fight.stageObj != last && Fight.stageObj is ClanTrialStageObject { foes.Count: > 0 });
        return (ClanTrialStageObject)Fight.stageObj;
    }
}
