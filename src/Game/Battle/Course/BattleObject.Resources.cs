namespace Game.Battle;

/// <summary>The resources that foes leave behind. The stage sets the amounts, unless the foe has its own.</summary>
public sealed partial class BattleObject
{
    public void updateStageResourceRate() => stageObj.updateStageResourceRate();

    /// <param name="needAni">Whether the resources fly to their counters on the screen.</param>
    public void collectStageResource(Foe foe, LeaveBattleType leaveBattleType, bool needAni = true)
    {
        collectGold(foe, foe.foeGold >= 0 ? foe.foeGold : stageObj.singleEnemyGold, leaveBattleType, needAni);
        collectHonor(foe, foe.foeHonor >= 0 ? foe.foeHonor : stageObj.singleEnemyHonor, leaveBattleType, needAni);
        collectBattleGold(foe, foe.foeBattleGold >= 0 ? foe.foeBattleGold : stageObj.singleEnemyBattleGold, leaveBattleType, needAni);
        if (isTrialBattle)
            stageObj.collectPvpScore(foe, 0, leaveBattleType, needAni);
    }

    public void collectGold(Foe foe, double gold, LeaveBattleType leaveBattleType = LeaveBattleType.Death, bool needAni = true) =>
        stageObj.collectGold(foe, gold, leaveBattleType, needAni);

    public void collectHonor(Foe foe, double honor, LeaveBattleType leaveBattleType = LeaveBattleType.Death, bool needAni = true) =>
        stageObj.collectHonor(foe, honor, leaveBattleType, needAni);

    public void collectBattleGold(Foe foe, double battleGold, LeaveBattleType leaveBattleType = LeaveBattleType.Death, bool needAni = true) =>
        stageObj.collectBattleGold(foe, battleGold, leaveBattleType, needAni);
}
