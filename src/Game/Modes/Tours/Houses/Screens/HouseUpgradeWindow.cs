/*
 * Presents the prize and compares the finished house with the current one. It expects passHouse to
 * have run before it opens, as it takes currentHouseData for the next house. The reward is
 * redeemed on closing, not on opening, and the confirm button takes the same path as the close
 * button.
 */
using System.Globalization;
using TourUI;

namespace Game.Modes;

/// <summary>Shows the prize of a finished house, and the next house. After the last one it tells what silver is for from now on.</summary>
public sealed class HouseUpgradeWindow(HouseData curHouseData, SimpleRewardListConfig reward, Action? callback = null)
    : BattleWindow<HouseUpgradeMainNode, HouseUpgradeNode>
{
    public override void CloseBtnEvent()
    {
        Redeem(reward);
        educationData.CountNow(reward);
        base.CloseBtnEvent();
        // Comes last, so the opener refreshes after the reward is redeemed and the window closed.
        callback?.Invoke();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.confirmBtn.Clicked.Add(CloseBtnEvent);
        viewNode.scene.ShowFinished(curHouseData);
        viewNode.rewardList.FillRewards(reward.rewardList);
        Describe(curHouseData, viewNode.prevTitleLabel, viewNode.prevLevelLabel, viewNode.prevRateLabel);
        var nextHouseData = educationData.houseDataRoot.currentHouseData!;
        // passHouse leaves the last house current, so the same object on both sides means there is
        // no next one.
        viewNode.isLast.SelectedIndex = nextHouseData == curHouseData ? 1 : 0;
        Describe(nextHouseData, viewNode.nextTitleLabel, viewNode.nextLevelLabel, viewNode.nextRateLabel);
    }

    private void Describe(HouseData house, TextField title, TextField level, TextField rate)
    {
        var multiplier = educationData.tourConfigRoot.getInitRewardConfig()?.getHouseRate(house.id) ?? 1;
        title.Text = house.name;
        // Cumulative: if three houses have 20 levels each, house 3 shows 60.
        level.Text = $"{educationData.houseDataRoot.getTotalPartLevel(house)}";
        rate.Text = LocalizedUtils.Format("{0}倍", multiplier.ToString("0.0", CultureInfo.InvariantCulture));
    }
}
