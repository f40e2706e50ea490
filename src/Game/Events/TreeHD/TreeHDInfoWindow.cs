/*
 * Fills the window once, on initialisation, with the rules text and one cell for each big reward
 * of the given tree. Its button and the end of the tree's run both lead to the same close handler.
 */
using CommonUI;
using TreeHDUI;

namespace Game.Events;

/// <summary>The best prizes that can hang on the tree, and the rules.</summary>
public sealed class TreeHDInfoWindow(TreeHDData data) : BattleWindow<TreeHDInfoMainNode, TreeHDInfoNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.rulesLabel.Text = LocalizedUtils.StringForKey(data.config.Rules);
        viewNode.rewardList2.Fill(data.getAllBigReward(), (ItemNode cell, SimpleRewardConfig reward) =>
        {
            cell.reload(reward);
            cell.hideLabel.SelectedIndex = 1;
        });
        Scope.On(viewNode.btn.Clicked, CloseBtnEvent);
        Scope.OnRunEnd(educationData, data, CloseBtnEvent);
    }
}
