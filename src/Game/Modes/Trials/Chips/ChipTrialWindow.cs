/*
 * Shows a chip trial before entry: a head that is drawn once, a ladder of score levels, and the
 * rewards of the level chosen on it. The callback given to ScoreLadder stores the reported step in
 * rewardConfig and redraws the rewards. Changes to either boost run the same reloadReward, so both
 * paths work from that one stored step. A trial with opening data also gets a countdown, renewed
 * each second.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The entrance of a chip trial: the best score on a row of levels, and the rewards of the level in the middle.</summary>
public sealed class ChipTrialWindow(TrialDataRoot trialDataRoot)
    : ScoredTrialWindow<ChipTrialMainNode, ChipTrialNode>(trialDataRoot, Resource.ChipTrialEnergy)
{
    /// <summary>The level in the middle.</summary>
    public TrialScoreRewardConfig? rewardConfig { get; private set; }

    /// <summary>The displayed rewards.</summary>
    public SimpleRewardListConfig rewards { get; private set; } = [];

    protected override void OnInit()
    {
        base.OnInit();
        ShowHead();
        _ = new ScoreLadder(viewNode.list, curTrialData, Scope, step =>
        {
            rewardConfig = step;
            reloadReward();
        });
        viewNode.halfCostLabel.reload(educationNode, PropType.DoubleChipTrialReward);
        viewNode.threeRewardLabel.reload(educationNode, PropType.ThreeChipTrialReward);
        Scope.Listen(educationData.propDataRoot, it =>
        {
            it.doubleChipTrialRewardStatusChangeEvent += reloadReward;
            it.threeChipTrialRewardStatusChangeEvent += reloadReward;
        });
        if (trialDataRoot.openData is { } window)
            Scope.EverySecond(() => reloadTimeLabel(window));
    }

    private void ShowHead()
    {
        var level = curTrialData.config;
        viewNode.bgNode.Icon = trialDataRoot.Picture;
        viewNode.bgNode.Text = level.localizedName;
        viewNode.sloganLabel.Text = LocalizedUtils.StringForKey(trialDataRoot.config.slogan);
        viewNode.scoreLabel.Text = ObjectConvert.toMPString(curTrialData.trialScore, 999);
        viewNode.bossIcon.Url = $"ui://TrialUI/TrialBossIcon{level.waveConfig?.foeIcon}";
        viewNode.nameLabel.Text = LocalizedUtils.StringForKey(level.waveConfig?.name);
    }

    private void reloadReward()
    {
        // Null until the ladder has reported a step; a boost event before that changes nothing.
        if (rewardConfig == null)
            return;

        var boosts = educationData.propDataRoot;
        // A deep copy, so that work on the displayed rewards leaves the list in the shared
        // configuration as it is.
        rewards = rewardConfig.reward.deepCopy();
        viewNode.rewardTitleLabel.Text = LocalizedUtils.Format("等级{0}的奖励", rewardConfig.count);
        // The second argument sums both boosts: 0 with neither, 1 with the double one, 2 with the
        // three one, 3 with both.
        ShowRewards(rewards, (boosts.doubleChipTrialReward ? 1 : 0) + (boosts.threeChipTrialReward ? 2 : 0));
    }

    private void reloadTimeLabel(OpenData window)
    {
        viewNode.timeLabel.Visible = true;
        viewNode.timeLabel.Text = LocalizedUtils.Format("剩余{0}", DateTimeFormatter.Default2Unit.GetFormatString(window.remainTime));
    }
}
