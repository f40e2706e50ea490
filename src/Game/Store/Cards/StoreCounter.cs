using EducationUI;

namespace Game.Store;

/// <summary>The common part of the store's cards, buttons and windows: prices as text, and purchases.</summary>
public static class StoreCounter
{
    /// <summary>Money is shown as an amount; keys and tokens as "owned/needed".</summary>
    public static string PriceText(EducationData hub, StoreItemCostData cost, double price) => cost switch
    {
        { costType: StoreCostType.IAP } => cost.shopProduct?.getProductPrice() ?? "",
        { costType: StoreCostType.Ads } => LocalizedUtils.Format("({0}/{1})", cost.limit.remainCount, cost.limit.count),
        { resourceType: <= Resource.Focus or Resource.Honor } => ObjectConvert.toMPString(price),
        _ => $"{ObjectConvert.toMPString(hub.resourceShowCount(cost.resourceType))}/{ObjectConvert.toMPString(price)}",
    };

    public static bool CanPay(EducationData hub, StoreItemData item, StoreItemCostData cost, int count = 1) =>
        cost.costType != StoreCostType.Normal || hub.resourceShowCount(cost.resourceType) >= item.PriceOf(cost, count);

    /// <param name="resourceType">-1 for any.</param>
    public static bool IsPaidWith(StoreItemData item, int resourceType) => resourceType == IC.NotFound
        || item.costList.Exists(cost => cost.costType == StoreCostType.Normal && cost.resourceType == resourceType);

    public static bool IsOnSaleOrTell(StoreItemCostData cost)
    {
        if (cost.limit.inCooldown)
            Toast.Show(cost.limit.getCooldownLabel());
        return !cost.limit.inCooldown;
    }

    /// <summary>Nobody shall pay for what he can't spend any more.</summary>
    public static bool IsOfUseOrTell(EducationData hub, StoreItemData item)
    {
        if (hub.IsOfUse(item.reward))
            return true;

        Toast.Show("这个你已经用不上了，老赊不好意思收钱。");
        return false;
    }

    /// <summary>Buys an item, or lets the server open chests.</summary>
    public static void Buy(EducationNode main, StoreItemData item, StoreItemCostData cost, int count = 1)
    {
        if (item.config.chestConfig == null)
            main.mainData.buyStoreItem(item, cost, count);
        else if (item.isPurchasing)
            return; // a double click
        else if (CanPay(main.mainData, item, cost, count))
            main.mainData.openChestByStoreItem(item, cost, count);
        else
            main.ResourceNotEnough(cost.resourceType);
    }

    /// <summary>Shows a long explanation. Both texts must be translated.</summary>
    public static void ShowRules(string title, string text) => PopupManager.Instance.ShowWindow(
        new SimpleAlertWindow(title, text, SimpleAlertWindowType.NoBtn) { alignType = Align.Left });
}
