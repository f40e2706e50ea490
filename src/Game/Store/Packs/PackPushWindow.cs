/*
 * Shows one pack and passes a click on its price to the purchase. OnInit fills the view once,
 * ShowGoods fills each reward cell, and ShowLimit picks either a countdown or a text about the
 * limit. The window closes on buyStoreItemSuccEvent, not on the click, so it stays open if the
 * purchase doesn't go through.
 */
using StoreUI;

namespace Game.Store;

/// <summary>Offers a single pack: its rewards, limit and price. It closes when the pack is bought.</summary>
public sealed class PackPushWindow(StoreItemData itemData) : BattleWindow<PackPushMainNode, PackPushNode>
{
    private const int CellsAtFullSize = 4;

    public StoreItemData itemData { get; } = itemData;

    private StoreItemCostData Cost => itemData.getCurCost(educationData);

    /// <summary>
    /// PackPushWindow2 uses this text too. A limit in cooldown counts as 0 time left, whatever its
    /// remainTime says.
    /// </summary>
    internal static string VanishesIn(StoreItemLimitData limit) => LocalizedUtils.Format(
        "[color=#F9B10A]{0}[/color]后消失", DateTimeFormatter.ClockHour.GetFormatString(limit.inCooldown ? 0 : limit.remainTime));

    protected override void OnInit()
    {
        base.OnInit();
        (viewNode.titleLabel.Text, viewNode.sloganLabel.Text) = (itemData.name, StoreItemText.Quip(itemData));
        (viewNode.vipLabel.Text, viewNode.vipLabel.Visible) = ($"+{itemData.config.vipPoint}", itemData.config.vipPoint > 0);
        viewNode.scene.mood.SelectedIndex = itemData.config.bgType;
        viewNode.iconLoader.Url = itemData.config.Picture ?? "ui://StoreUI/PackMonthSmall";
        viewNode.specialType.SelectedPage = itemData == educationData.storeDataRoot.battleAdsPack ? "battleAds"
            : itemData == educationData.storeDataRoot.speedUpPack ? "speedUp" : "none";
        viewNode.rewardList.Fill(itemData.reward, (StorePackItemCellNode cell, SimpleRewardConfig one) => ShowGoods(cell, one));
        // Shrinks the list so that more than four rewards fit: 8 give 4 / 8 = 0.5, while 3 give
        // 1.33, which Min cuts to 1. Without the cast, integer division would turn 0.5 into 0.
        viewNode.rewardList.Scale = new Vector2(Math.Min(1, (float)CellsAtFullSize / itemData.reward.count));
        viewNode.purchaseBtn.Text = StoreCounter.PriceText(educationData, Cost, itemData.PriceOf(Cost));
        viewNode.purchaseBtn.Clicked.Add(onClickPurchaseBtn);
        Scope.Listen(educationData, it => it.buyStoreItemSuccEvent += (bought, _) =>
        {
            // The event carries whichever item was bought, so other purchases must leave this
            // window open.
            if (bought == itemData)
                CloseBtnEvent();
        });
        ShowLimit(Cost.limit);
    }

    /// <summary>The two permanent props also show their descriptions.</summary>
    private void ShowGoods(StorePackItemCellNode cell, SimpleRewardConfig goods)
    {
        cell.reload(goods);
        var prop = goods.rewardType == SimpleRewardType.Prop ? educationData.propDataRoot.getData(goods.rewardId) : null;
        // A reward that isn't a prop leaves prop null, which falls to the empty text.
        cell.battleAdsTitle.Text = prop?.config.type switch
        {
            PropType.ForeverBattleAds => LocalizedUtils.StringForKey("自动激活"),
            PropType.ForeverSpeedUp => LocalizedUtils.StringForKey("自动双倍速"),
            _ => "",
        };
        if (cell.battleAdsTitle.Text != "") // shown instead of the prop's own tag
            cell.showBattleAds.SelectedIndex = cell.node.hideLabel.SelectedIndex = 1;
    }

    private void ShowLimit(StoreItemLimitData limit)
    {
        viewNode.purchaseCountLabel.Text = limit.count > 1 ? LocalizedUtils.Format("剩余{0}次", limit.remainCount) : "";
        // The countdown takes the place of the limit text, so this branch returns before descLabel
        // is set.
        if (limit is { config.NeedsActivation: true, timeObject: not null })
        {
            viewNode.showTimeLabel.SelectedIndex = 1;
            Scope.EverySecond(() => viewNode.timeLabel.Text = VanishesIn(limit));
            return;
        }

        // A pack without moduleData gives null here and takes the last case.
        viewNode.descLabel.Text = itemData.moduleData?.config.refreshType switch
        {
            UpdateTimeType.Month => LocalizedUtils.Format("每月限购{0}次", limit.count),
            UpdateTimeType.Week => LocalizedUtils.Format("每周限购{0}次", limit.count),
            _ => LocalizedUtils.Format("限购{0}次", limit.count),
        };
    }

    private void onClickPurchaseBtn()
    {
        if (StoreCounter.IsOnSaleOrTell(Cost))
            educationData.buyStoreItem(itemData, Cost);
    }
}
