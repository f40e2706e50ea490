using EducationUI;

namespace StoreUI;

/// <summary>A chest's card, with buttons for one chest, for ten, and for as many as the player can afford.</summary>
public sealed partial class StoreItemNode10 : BaseStoreItemNode
{
    private const int Ten = 10;

    /// <summary>The button for a single key.</summary>
    public StoreItemPurchaseButton curPurchaseBtn => isSliverChest ? purchaseBtn2 : purchaseBtn1;

    public bool isSliverChest => itemData.id is 1 or 2;

    public bool isNormalGoldChest => itemData.id is 3 or 4;

    public override void reload(EducationNode educationNode, StoreItemData itemData)
    {
        base.reload(educationNode, itemData);
        guaranteeNode.reload(educationNode, itemData);
        showWishNode.SelectedIndex = itemData.wish == null ? 0 : 1;
        if (itemData.wish != null)
            wishNode.reload(educationNode, itemData);

        // The silver chest's item is for tea breaks; its other item is for keys and gems.
        var several = isSliverChest || isNormalGoldChest ? itemData.otherItemData ?? itemData : itemData;
        purchaseBtn1.reload(educationNode, itemData);
        purchaseBtn2.reload(educationNode, several, isSliverChest ? 1 : Ten);
        purchaseBtn3.reload(educationNode, several, StoreItemPurchaseButton.AllAffordable);
        Scope.Listen<StoreItemPurchaseButton>(purchaseBtn3, it => it.purchaseCountChangeEvent += reloadBtnCount);
        reloadBtnCount();
    }

    protected override void registClickEvent() { }

    protected override string? LimitText(StoreItemLimitData limit) =>
        limit.config.type == StoreItemLimitType.Day ? null : base.LimitText(limit);

    protected override void reloadTimeLabel() =>
        timeLabel.Text = LocalizedUtils.StringForKey("下次免费:") + StoreItemText.TimeLeft(curCost.limit);

    private void reloadBtnCount() =>
        btnCount.SelectedPage = isSliverChest || purchaseBtn3.finalPurchaseCount > Ten ? "three" : "two";
}
