using BreakthroughUI;

namespace Game.Meta;

/// <summary>
/// Covers the battle during a breakthrough: the hero rises while stages and rewards are counted up, then the player gets the
/// rewards. The methods are in the order in which they run.
/// </summary>
public sealed class BreakthroughWindow : PopupWindow<BreakthroughMainNode, BreakthroughNode>
{
    private const float PrepareTime = 0.5f;
    private const float StayOverTime = 1.3f;

    /// <summary>Seconds by which the counters finish before the hero stops rising.</summary>
    private const float CountersLead = 1;

    private int curStage;
    private int aimStage;
    private string prevMode = "";
    private SimpleRewardListConfig reward = [];

    public BreakthroughWindow()
    {
        HadPopupAni = false;
        BackgroundAlpha = 0;
    }

    public override bool CanAppQuit => false;

    private BattleObject Battle => educationNode.battleObject;

    private int Skipped => Math.Max(0, aimStage - curStage);

    /// <summary>A breakthrough can't be interrupted, so the action waits until it has ended.</summary>
    public override void CloseWindowDoEvent(Action action) => addRemovedFromStageEvent(action);

    protected override void OnInit()
    {
        base.OnInit();
        aimStage = curStage = Battle.stageObj.currentStage;
        Battle.stageObj.ReadFloorsAhead(curStage, educationData.GetBreakthroughAim(curStage));
        viewNode.topNode.maxLevelLabel.Text = $"{educationData.chapterData!.maxStage + 1}";
        ShowCounters(0);
        Battle.enterBreakthroughPrepare();
        Scope.Listen(Battle, it =>
        {
            it.breakthroughAnimePrepareEvent += CountUp;
            it.breakthroughAnimeOverEvent += () => Scope.After(StayOverTime, End);
        });
        HideMainScreen();
        Scope.After(PrepareTime, doSkipAction);
    }

    private void HideMainScreen()
    {
        var hud = educationNode.battleUINode;
        educationNode.uiNode.Visible = false;
        prevMode = hud.modePage.SelectedPage ?? "";
        hud.modePage.SelectedPage = "none";
        hud.gameStartAni.PlayReverse();
        viewNode.status.SelectedPage = "stay";
    }

    private void doSkipAction()
    {
        aimStage = educationData.GetBreakthroughAim(curStage);
        if (Skipped == 0)
        {
            StayHere();
            return;
        }

        educationData.doBreakthroughAction(aimStage);
        reward = educationData.addBreakthroughReward(curStage, aimStage);
        reward.sortByDesc(); // honour before gold
        viewNode.topNode.honorRewardNode.Visible = Amount(Resource.Honor) > 0;
    }

    private void CountUp(float riseTime)
    {
        var passed = 0f;
        Scope.Fresh("counting").EveryFrame(dt =>
        {
            passed += dt;
            ShowCounters(Math.Min(1, passed / Math.Max(dt, riseTime - CountersLead)));
        });
    }

    private void End()
    {
        Scope.Drop("counting");
        ShowCounters(1);
        viewNode.endAni.SetHook("show", Claim);
        viewNode.endAni.Play(CloseBtnEvent);
    }

    /// <summary>Saves charge, rewards, the day's honour, the new stage and what tasks count in the same frame, so that none can get lost alone.</summary>
    private void Claim()
    {
        var battle = Battle;
        battle.enterBreakthroughOver();
        battle.changeStage(aimStage, needRevive: false);
        var claimed = educationData.instantiateReward(reward);
        educationData.claimReward(claimed, RewardChannel.Breakthrough);
        educationData.addBreakthroughHonor(Amount(Resource.Honor));
        educationData.saveEnergyTempCount(educationData.breakthroughData.config.energy);
        educationData.statTG(new TaskParameters(Skipped));
        educationData.statST();
        educationData.onBreakthroughStop(Skipped);
        var prize = new RewardWindow(claimed, battle.enterBreakthroughChangeStage)
        {
            title = LocalizedUtils.StringForKey("速通奖励"),
            adsType = RewardAdsType.GoldAds,
            SparesTea = educationData.sutongNoAds,
        };
        PopupManager.Instance.ShowWindow(prize);
        ShowMainScreen();
    }

    /// <summary>Ends without skipping anything, because the hero has reached his highest stage in the meantime.</summary>
    private void StayHere()
    {
        educationNode.battleUINode.modePage.SelectedPage = prevMode;
        Battle.enterBreakthroughOver();
        ShowMainScreen();
        Scope.After(PrepareTime, () =>
        {
            Battle.enterWaveStay();
            CloseBtnEvent();
        });
    }

    private void ShowMainScreen()
    {
        viewNode.status.SelectedPage = "start";
        educationNode.uiNode.Visible = true;
        educationNode.battleUINode.gameStartAni.Play();
    }

    /// <param name="share">The progress, from 0 to 1.</param>
    private void ShowCounters(double share)
    {
        var top = viewNode.topNode;
        top.levelLabel2.Text = $"{curStage + Skipped * share + 1:0}";
        top.additionLevelLabel.Text = $"+{Skipped * share:0}";
        top.goldRewardNode.Text = ObjectConvert.toMPString(Math.Round(Amount(Resource.Gold) * share));
        top.honorRewardNode.Text = ObjectConvert.toMPString(Math.Round(Amount(Resource.Honor) * share));
    }

    private double Amount(int resource) =>
        reward.Where(entry => entry.rewardType == SimpleRewardType.Resource && entry.rewardId == resource)
            .Sum(static entry => entry.count);
}
