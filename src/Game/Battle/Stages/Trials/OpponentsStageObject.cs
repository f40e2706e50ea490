using EducationUI;

namespace Game.Battle;

/// <summary>A trial against a row of opponents, who come one after another, with a book between two.</summary>
public abstract class OpponentsStageObject : BookRuleStageObject
{
    public override double singleEnemyGold => trialData.config.goldPerFoe;

    public override bool canToggleWeapon => false;

    public override float waveOverAnimeLength => 1.5f;

    protected override bool WinsByGivingUp => true;

    protected EducationBattleUINode Hud => mainNode.battleUINode;

    public override void updateStageResourceRate() => (rewardGold, rewardHonor, StageResourceRewardRate) = (0, 0, 0);

    public override void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        AnnounceOpponent(isTimeLimitStage, callBack);
    }

    public override void runWaveReward(Action callback)
    {
        this.callback = callback;
        runBookSelect();
    }

    public override void quitBattle() => stopBattleResult();

    public override SimpleRewardListConfig getDisplayReward(SimpleRewardListConfig config) => config;

    protected void AnnounceOpponent(bool isTimed, Action then) => mainNode.uiNode.stageInfoNode.playStartAction(
        LocalizedUtils.Format("第{0}/{1}位对手出战", displayStage, StageCount), then, false, isTimed, 110);
}
