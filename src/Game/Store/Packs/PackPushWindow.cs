using StoreUI;

namespace Game.Store;

/// <summary>Offers one pack: its goods, its limit and its price. It closes once the pack is bought.</summary>
public sealed class PackPushWindow(StoreItemData itemData) : BattleWindow<PackPushMainNode, PackPushNode>
{
    private const int CellsAtFullSize = 4;

    public StoreItemData itemData { get; } = itemData;

    private StoreItemCostData Cost => itemData.getCurCost(educationData);

    internal static string VanishesIn(StoreItemLimitData limit) => LocalizedUtils.Format(
        "[color=#F9B10A]{0}[/color]后消失", DateTimeFormatter.ClockHour.GetFormatString(limit.inCooldown ? 0 : limit.remainTime));

    protected override void OnInit()
    {
        base.OnInit();
        (viewNode.titleLabel.Text, viewNode.sloganLabel.Text) = (itemData.name, StoreItemText.Quip(itemData));
        (viewNode.vipLabel.Text, viewNode.vipLabel.Visible) = ($"+{itemData.config.vipPoint}", itemData.config.vipPoint > 0);
        viewNode.scene.mood.SelectedIndex = itemData.config.bgType;
        viewNode.iconLoader.Url = itemData.config.Picture ?? "ui://StoreUI/PackMonthSmall";
        viewNode.rewardList.Fill(
            itemData.reward, static (StorePackItemCellNode cell, SimpleRewardConfig one) => cell.reload(one));
        viewNode.rewardList.Scale = new Vector2(Math.Min(1, (float)CellsAtFullSize / itemData.reward.count));
        viewNode.purchaseBtn.Text = StoreCounter.PriceText(educationData, Cost, itemData.PriceOf(Cost));
        viewNode.purchaseBtn.Clicked.Add(onClickPurchaseBtn);
        Scope.Listen(educationData, it => it.buyStoreItemSuccEvent += (bought, _) =>
        {
            if (bought == itemData)
                CloseBtnEvent();
        });
        ShowLimit(Cost.limit);
    }

    private void ShowLimit(StoreItemLimitData limit)
    {
        viewNode.purchaseCountLabel.Text = limit.count > 1 ? LocalizedUtils.Format("剩余{0}次", limit.remainCount) : "";
        if (limit is { config.NeedsActivation: true, timeObject: not null })
        {
            viewNode.showTimeLabel.SelectedIndex = 1;
            Scope.EverySecond(() => viewNode.timeLabel.Text = VanishesIn(limit));
            return;
        }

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
