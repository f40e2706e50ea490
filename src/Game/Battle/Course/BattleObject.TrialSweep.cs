namespace Game.Battle;

/// <summary>
/// Sweeps: a trial that the player has won before gives its rewards without a fight. The running battle is not affected.
/// </summary>
public sealed partial class BattleObject
{
    /// <summary>Gives the rewards. The caller must have taken the tickets.</summary>
    public void SweepTrial(TrialData trial)
    {
        var root = trial.dataRoot;
        mainData.sweepTrial(root, trial.id - 1);
        var stage = (TrialStageObject)createStageObject(trial);
        stage.PrepareSweep();
        var raw = Repeat(stage.rewardTime, () => stage.getReward(passed: true));
        CountWins(stage);
        var reward = mainData.instantiateReward(raw);
        mainData.claimReward(reward, new RewardChannel(root.channel), temp: true);
        mainData.exitTrial(root, stage.energy);
        mainNode.passChapter(trial, BattleResultType.Succ);
        var window = new RewardWindow(stage.getDisplayReward(reward))
        {
            immediateCallBack = true,
            bgType = "trialWin",
            title = LocalizedUtils.StringForKey("扫荡完成"),
            title2 = stage.getRewardDesc(passed: true),
        };
        ShowTrialReward(window, stage, won: true);
    }
}
