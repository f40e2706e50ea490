/*
 * Fills a shelf with its title, countdown and items, and opens the purchase window for an item
 * that can still be bought. The countdown renews itself each second, but counts and prices are
 * those of the last reload, so the store window has to fill its list again after a change.
 */
namespace ClanUI;

/// <summary>A shelf of the clan's store, with the time until the next refill.</summary>
public partial class ClanStoreModuleNode
{
    public void reload(ClanStoreModuleData module, EducationData educationData)
    {
        Scope.Renew(educationData.mainNode);
        (titleLabel.Text, bgType.SelectedIndex) = (LocalizedUtils.StringForKey(module.config.moduleName), module.config.bgType);
        // The target is read anew at each tick, so the countdown follows a refill by itself. It
        // stops at 0 instead of going negative.
        Scope.EverySecond(() => timeLabel.Text = LocalizedUtils.Format("{0}后刷新",
            DateTimeFormatter.Default1Unit.GetFormatString(Math.Max(0,
                module.timeObject.targetTime - NTPManager.Instance.time))));
        itemList.Fill(module.storeItems.ById(),
            static (ClanStoreItemNode cell, ClanStoreItemData item) => cell.reload(item));
        // Has to follow Fill, since the size depends on the items.
        itemList.ResizeToFit();
    }
}

/// <summary>An item on the shelf.</summary>
public partial class ClanStoreItemNode
{
    private ClanStoreItemData item = null!;

    /// <summary>
    /// Attached once per cell and not in reload, where handlers would pile up; it reads the item of
    /// the last reload.
    /// </summary>
    protected override void OnCreated() => Clicked.Add(onClickBtn);

    public void reload(ClanStoreItemData item)
    {
        this.item = item;
        itemNode.reload(item.config.reward);
        (nameLabel.Text, costLabel.Text) = (itemNode.nameLabel.Text, $"{item.config.cost}");
        canPurchase.SelectedIndex = item.canPurchase ? 1 : 0;
        countLabel.Text = LocalizedUtils.Format(
            "剩余数量:{0}", item.canPurchase ? item.remainCount : IntConvert.colorString(item.remainCount, "#FF0000"));
    }

    private void onClickBtn()
    {
        // A sold-out item ignores the tap. Whether the player can pay is left to the purchase
        // window.
        if (item.canPurchase)
            PopupManager.Instance.ShowWindow(new ClanPurchaseWindow(item));
    }
}
