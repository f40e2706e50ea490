/*
 * Lists the costumes that the player lacks and lets him mark up to a given number of them. Toggle
 * changes the picks and redraws the list; Confirm claims the reward with just these picks once
 * there are enough.
 */
using PaidHDUI;

namespace Game.Events;

/// <summary>Lets the player choose a number of the costumes that he does not have.</summary>
public sealed class HDPaidVanityWindow(HDPaidRewardData rewardData, HDData hdData, int count)
    : BattleWindow<HDPaidVanityMainNode, HDPaidVanityNode>
{
    /// <summary>
    /// Choices builds a new list at each read. It is read once here, so that the cells and the
    /// picks refer to the same items while the window is open.
    /// </summary>
    private readonly List<SimpleRewardConfig> rewardList = rewardData.Choices, selectedRewardList = [];

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.confirmBtn.Clicked.Add(Confirm);
        Scope.OnRunEnd(educationData, hdData, CloseBtnEvent);
        reloadView();
    }

    private void reloadView()
    {
        // Grey only while nothing is picked; with too few picks the button is lit, and Confirm
        // shows a toast instead of claiming.
        viewNode.confirmBtn.Greyed = selectedRewardList.Count == 0;
        viewNode.autoDescLabel.Text = LocalizedUtils.Format("点击选择以下任意{0}件奖励({1}/{0})", count, selectedRewardList.Count);
        viewNode.rewardList.Fill(rewardList, (HDPaidVanityCellNode cell, SimpleRewardConfig one) =>
        {
            var costume = educationData.vanityDataRoot!.getData(one.rewardId)!;
            cell.figure.reload(costume.config);
            (cell.nameLabel.Text, cell.isSelected.SelectedIndex) = (costume.name, selectedRewardList.Contains(one) ? 1 : 0);
            cell.Scope.On(cell.Clicked, () => Toggle(one));
        });
    }

    private void Toggle(SimpleRewardConfig one)
    {
        if (!selectedRewardList.Remove(one))
            selectedRewardList.Add(one);
        // One pick too many pushes out the oldest: with a count of 1 and A picked, a click on B
        // makes [A, B] and then [B].
        if (selectedRewardList.Count > count)
            selectedRewardList.RemoveAt(0);
        reloadView();
    }

    private void Confirm()
    {
        // The picks replace the reward's full list in claimPaidReward, so the other costumes are
        // not given.
        SimpleRewardListConfig picks = [.. selectedRewardList];
        if (picks.count < count)
        {
            Toast.Show("需要选择{0}个奖励", count);
        }
        else if (educationData.claimPaidReward(rewardData, hdData, picks) is { } given)
        {
            PopupManager.Instance.ShowWindow(new RewardWindow(given));
            CloseBtnEvent();
        }
    }
}
