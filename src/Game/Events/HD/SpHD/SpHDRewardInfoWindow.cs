using CommonUI;
using SpHDUI;

namespace Game.Events;

/// <summary>What each of the first laps pays, and what the later ones draw from.</summary>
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
            cell.rewardNode.isClaimed.SelectedIndex = lap.status;
        });
        viewNode.loopLabel.Text = LocalizedUtils.Format("{0}圈后的奖励从中随机:", content.finishReward.Count);
        viewNode.list.Fill(content.config.loopRewardList, (ItemNode cell, HDFinishRewardConfig loop) => cell.reload(loop.reward));
    }
}
