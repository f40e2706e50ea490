/*
 * Shows a rung's free rewards with the price of reaching it, and trades gems for event points on a
 * tap. Points and price are worked out from the rung by educationData, so the text, the button and
 * the payment agree. Buy checks the rung's status and the gems before it charges anything, then
 * adds the points and closes the window.
 */
using HDUI;

namespace Game.Events;

/// <summary>Sells the points between two rungs of a ladder for gems.</summary>
/// <param name="rewardData">The first rung above the player's total.</param>
public sealed class HDLevelPurchaseWindow(HDMajorRewardData rewardData) : BattleWindow<HDLevelPurchaseMainNode, HDLevelPurchaseNode>
{
    public override int showResource => Resource.Gem;

    private HDData Event => rewardData.parent.parent;

    /// <summary>
    /// The whole step from the rung below, whatever the player already has of it: with rungs at 100
    /// and 150 and a total of 130, it is 50 points, for 75 gems.
    /// </summary>
    private int Points => educationData.getHDMajorRewardUpgradeCost(rewardData);

    private int Price => educationData.getHDMajorRewardUpgradeGemCost(rewardData);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.rewardList.FillRewards(rewardData.config.free, isClaimed: false);
        // The text names one fixed point icon, which is swapped after formatting for the icon of
        // the event's own resource.
        viewNode.descLabel.Text = LocalizedUtils.Format(
            "是否要花费<img src='ui://CommonUI/GemIcon' height=70 width=70 />{0},购买<img src='ui://CommonUI/HDPoint' height=70 width=70 />{1},提升到下一级？",
            Price, Points).Replace("ui://CommonUI/HDPoint", Resource.getResourceIcon(Event.resourceType));
        viewNode.btn.Text = $"{Price}";
        viewNode.btn.Clicked.Add(Buy);
        Scope.BindResource(Resource.Gem, () => viewNode.isEnough.SelectedIndex = educationData.totalShowGem >= Price ? 1 : 0);
        Scope.OnRunEnd(educationData, Event, CloseBtnEvent);
    }

    private void Buy()
    {
        if (rewardData.status != HDMajorRewardStatus.None)
            return; // a second tap while the window closes

        if (!educationData.checkGemEnough(Price))
        {
            educationNode.ResourceNotEnough(Resource.Gem);
            return;
        }

        educationData.costResource(Resource.Gem, Price);
        educationData.addHDCount(Points, Event);
        educationNode.runResourceCollectAnimation(viewNode.btn, Event.resourceType, Points);
        CloseBtnEvent();
    }
}
