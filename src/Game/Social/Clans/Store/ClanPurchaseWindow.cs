/*
 * Shows the first reward of a store item beside the owned and required clan points, and buys it on
 * a tap. The cost view follows the points while the window is open; the purchase limit is checked
 * at the tap.
 */
using StoreUI;

namespace Game.Social;

/// <summary>Shows an item of the clan's store and asks for a confirmation.</summary>
public sealed class ClanPurchaseWindow(ClanStoreItemData item) : BattleWindow<StorePurchaseMainNode, StorePurchaseNode>
{
    private double Owned => educationData.resourceShowCount(Resource.ClanPoint);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.itemNode.reload(item.config.reward[0]);
        viewNode.detailNode.reload(educationNode, item.config.reward[0]);
        viewNode.nameLabel.Text = viewNode.itemNode.nameLabel.Text;
        viewNode.btn.Clicked.Add(onClickBtn);
        Scope.BindResource(Resource.ClanPoint, reloadCostView);
    }

    private void reloadCostView()
    {
        viewNode.resourceIcon.Url = Resource.getResourceIcon(Resource.ClanPoint);
        viewNode.resourceLabel.Text = $"{ObjectConvert.toMPString(Owned)}/{ObjectConvert.toMPString(item.config.cost)}";
        // Exactly the price is enough: 100 points for a cost of 100 select index 1.
        viewNode.isEnough.SelectedIndex = Owned >= item.config.cost ? 1 : 0;
    }

    private void onClickBtn()
    {
        // clanStorePurchaseItem leaves both checks to its caller, so they must stand before it. A
        // reached limit is told first, even if points are lacking too.
        if (!item.canPurchase)
        {
            Toast.Show("已到达购买上限");
        }
        else if (Owned < item.config.cost)
        {
            educationNode.ResourceNotEnough(Resource.ClanPoint);
        }
        else
        {
            educationNode.onClaimReward(educationData.clanStorePurchaseItem(item));
            CloseBtnEvent();
        }
    }
}
