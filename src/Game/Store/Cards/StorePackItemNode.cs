using static Game.Store.StoreItemLimitType;

namespace StoreUI;

/// <summary>
/// The card of a pack with its rewards in the list "itemList". If the layout has a "descLabel2", that shows the description, and "descLabel"
/// the limit.
/// </summary>
public abstract class StorePackItemNode : BaseStoreItemNode
{
    private const int MostInARow = 5, WrappedColumns = 3;

    private Vector2? itemScale;

    protected override void reloadReward()
    {
        Write("nameLabel", itemData.name);
        Write("descLabel2", StoreItemText.Quip(itemData));
        var cells = GetChild<UIList>("itemList")!;
        var goods = itemData.reward.Where(static one => one.rewardType != SimpleRewardType.Patron).ToList();
        cells.ItemUrl = StorePackItemCellNode.URL;
        cells.Fill(goods, (StorePackItemCellNode cell, SimpleRewardConfig one) => cell.reload(one));
        Fit(cells);
    }

    protected override string? NormalDesc() => GetChild("descLabel2") == null ? base.NormalDesc() : null;

    protected override void reloadCooldownLabel()
    {
        base.reloadCooldownLabel();
        var runsOut = curCost.limit is { config.NeedsActivation: true, timeObject: not null };
        Select("showTimeLabel", runsOut);
        if (runsOut)
            Write("timeLabel", TimeLeft(curCost.limit));
    }

    protected override string? LimitText(StoreItemLimitData limit) => limit.config switch
    {
        { type: LimitCount } or { ThemeWeapon: not null } =>
            limit.inCooldown ? null : LocalizedUtils.Format("剩余{0}次", limit.remainCount),
        { NeedsActivation: true } when limit.timeObject == null => null,
        { NeedsActivation: true } when GetController("showTimeLabel") == null => TimeLeft(limit),
        { type: NeedActivateNoReset } => LocalizedUtils.Format("仅可购买{0}次", limit.remainCount),
        { type: NeedActivate } => null,
        _ => base.LimitText(limit),
    };

    /// <summary>Purchases for money open the offer window; packs for gems are confirmed like any item.</summary>
    protected override void Purchase()
    {
        if (curCost.costType == StoreCostType.IAP)
            PopupManager.Instance.ShowWindow(new PackPushWindow(itemData));
        else
            base.Purchase();
    }

    private static string TimeLeft(StoreItemLimitData limit) => LocalizedUtils.Format("剩余:{0}", StoreItemText.TimeLeft(limit));

    /// <summary>Wraps many rewards, and shrinks the list until it fits on the card.</summary>
    private void Fit(UIList cells)
    {
        var authored = itemScale ??= cells.Scale;
        var wraps = cells.ItemCount > MostInARow;
        (cells.Layout, cells.ColumnCount) = wraps ? (ListLayout.WrapRows, WrappedColumns) : (ListLayout.Row, 0);
        cells.LayoutNow();
        if (cells.GetItem(cells.ItemCount - 1) is not { } last)
            return;

        var extent = (last.Position + last.Size - cells.GetChildAt(0).Position) * authored;
        var share = wraps ? 0.45f * Height / extent.Y : Math.Min(0.9f * Width, cells.Width * authored.X) / extent.X;
        cells.Scale = authored * Math.Min(1, share);
    }
}

/// <summary>The base of live events' pack cells: a pack that is bought without a window.</summary>
public abstract class StorePackItemNode2 : StorePackItemNode
{
    protected override void registClickEvent() => Scope.OnSingleClick((purchaseBtn ?? (UIObject)this).Clicked, onClickAction);

    protected override void Purchase() => educationData.buyStoreItem(itemData, curCost);
}

public sealed partial class StoreItemNode4 : StorePackItemNode;

public sealed partial class StoreItemNode5 : StorePackItemNode;

public sealed partial class StoreItemNode6 : StorePackItemNode;
