/*
 * Fills a cell of the stage reward list from one reward. A call to reload sets the stage number,
 * boss, reward icons and status page, and keeps the reward and the wave for readers of the two
 * properties.
 */
using System.Globalization;

namespace EducationUI;

/// <summary>A stage with rewards: its number, its boss and the rewards.</summary>
public partial class StageRewardCellNode
{
    public StageRewardData? stageRewardData { get; private set; }

    public ChapterWaveConfig? waveConfig { get; private set; }

    public void reload(EducationNode educationNode, StageRewardData stageRewardData)
    {
        this.stageRewardData = stageRewardData;
        var config = stageRewardData.config;
        stageLabel.Text = config.stageId.ToString(CultureInfo.InvariantCulture);
        // Stages count from 1 and waves from 0, so stage 1 reads wave 0.
        waveConfig = educationNode.mainData.chapterData?.config.getWaveConfig(config.stageId - 1);
        if (waveConfig != null)
        {
            portraitNode.ShowBoss(waveConfig.foeIcon);
            nameLabel.Text = LocalizedUtils.StringForKey(waveConfig.name);
        }

        rewardList.FillRewards(config.reward);
        status.SelectedPage = stageRewardData.claimed ? "defeated" : "locked";
    }
}
