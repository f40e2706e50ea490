/*
 * Fills one card in a window of several packs and keeps its remaining count current. reload does
 * the whole setup; purchase and limit events then lead only to reloadRemainCount, which reads the
 * limit again. Name, rewards and price stay as reload set them.
 */
using EducationUI;

namespace StoreUI;

/// <summary>A pack in <see cref="PackPushWindow2"/>. It is hidden when it is sold out or has ended.</summary>
public partial class PackPushContentNode
{
    public StoreItemData itemData { get; private set; } = null!;

    public void reload(EducationNode educationNode, StoreItemData itemData)
    {
        // Comes before the registrations below, so that they belong to the renewed Scope.
        Scope.Renew(educationNode);
        var (hub, cost) = (educationNode.mainData, itemData.cost);
        this.itemData = itemData;
        (titleLabel.Text, sloganLabel.Text) = (itemData.name, StoreItemText.Quip(itemData));
        (scene.mood.SelectedIndex, iconLoader.Url) = (itemData.config.bgType, itemData.config.Picture ?? "");
        rewardList.Fill(itemData.reward, static (StorePackItemCellNode cell, SimpleRewardConfig one) => cell.reload(one));
        vipLabel.Text = $"+{itemData.config.vipPoint}";
        purchaseBtn.Text = StoreCounter.PriceText(hub, cost, itemData.PriceOf(cost));
        Scope.On(purchaseBtn.Clicked, () => hub.buyStoreItem(itemData, cost));
        Scope.Listen(itemData, it =>
        {
            it.purchaseEvent += (_, _) => reloadRemainCount();
            it.costLimitStatusChangeEvent += _ => reloadRemainCount();
        });
        reloadRemainCount();
    }

    private void reloadRemainCount()
    {
        var limit = itemData.cost.limit;
        hasDesc.SelectedIndex = limit.config.type == StoreItemLimitType.NeedActivateNoReset ? 1 : 0;
        descLabel.Text = LocalizedUtils.Format("仅可购买{0}次", limit.remainCount);
        // Works both ways: the card returns if an event comes once the cooldown is over.
        Visible = !limit.inCooldown;
    }
}
