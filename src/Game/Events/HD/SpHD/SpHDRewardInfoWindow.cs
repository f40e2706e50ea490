/*
 * Lists the fixed lap rewards with their claim state, and below them the pool for later laps; it
 * needs a current content.
 */
using CommonUI;
using SpHDUI;

namespace Game.Events;

/// <summary>The rewards of each of the first laps, and those from which later laps draw.</summary>
public sealed class SpHDRewardInfoWindow(HDData hdData) : BattleWindow<SpHDRewardInfoMainNode, SpHDRewardInfoNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var content = hdData.currData!;
        viewNode.rewardInfoList.Fill(content.finishRewardList, (SpHDRewardInfoCellNode cell, HDFinishRewardData lap) =>
        {
            cell.titleLabel.Text = LocalizedUtils.Format("第{0}次", lap.id);
            cell.rewardNode.reload(lap.reward[0]);
            // The status number is used directly as the page index, so the enum's values must keep
            // matching the controller's pages.
            cell.rewardNode.isClaimed.SelectedIndex = (int)lap.status;
        });
        viewNode.loopLabel.Text = LocalizedUtils.Format("{0}圈后的奖励从中随机:", content.finishReward.Count);
        viewNode.list.Fill(content.config.loopRewardList, (ItemNode cell, HDFinishRewardConfig loop) => cell.reload(loop.reward));
    }
}
