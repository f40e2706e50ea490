using CommonUI;
using EducationUI;

namespace HDCommonUI;

/// <summary>The store page of an event, with the store items that the event names. Those that are sold out come last.</summary>
public sealed partial class EventStoreNode : EventPage
{
    private List<int> itemIds = [];

    public static EventStoreNode Selling(IEnumerable<int> storeItemIds)
    {
        var page = CreateInstance()!;
        page.itemIds = [.. storeItemIds];
        return page;
    }

    protected override void Show()
    {
        List<StoreItemData> itemDataList = [.. itemIds.Select(educationData.storeDataRoot.getData).OfType<StoreItemData>()];
        Scope.Listen(educationData, it => it.buyStoreItemSuccEvent += (item, _) =>
        {
            if (itemDataList.Contains(item))
                reloadView();
        });
        reloadView();

        void reloadView()
        {
            nodeList.Fill(
                itemDataList.OrderBy(static item => item.cost.limit.inCooldown),
                (EventPackCellNode row, StoreItemData item) => row.reload(educationNode, item, itemDataList.IndexOf(item)));
            ShowRest(nodeList);
        }
    }
}

/// <summary>A pack on the store page.</summary>
public sealed partial class EventPackCellNode
{
    /// <param name="place">The pack's place among the event's packs: the later, the grander it looks.</param>
    public void reload(EducationNode educationNode, StoreItemData item, int place)
    {
        Scope.Renew(educationNode);
        var cost = item.cost;
        worth.SelectedIndex = Math.Min(place, worth.PageCount - 1);
        nameLabel.Text = item.name;
        itemList.Fill(item.reward, (ItemNode cell, SimpleRewardConfig reward) => cell.reload(reward));
        vipCountLabel.Visible = item.config.vipPoint > 0;
        vipCountLabel.Text = $"+{item.config.vipPoint}";
        costType.SelectedPage = cost.costType;
        Scope.Listen(cost.limit, it => it.cooldownStatusChangeEvent += ShowPrice);
        ShowPrice();
        foreach (var button in (Button[])[btn, teaBtn, payBtn])
            Scope.On(button.Clicked, Buy);

        void ShowPrice()
        {
            var limit = cost.limit;
            inCooldown.SelectedIndex = limit.inCooldown ? 1 : 0;
            descLabel.Text = limit.count < 0 ? "" : LocalizedUtils.Format("可购买{0}/{1}次", limit.remainCount, limit.count);
            if (cost.costType == StoreCostType.IAP)
                payBtn.Text = cost.shopProduct?.getProductPrice() ?? "";
            else if (cost.costType == StoreCostType.Normal)
                (btn.Icon, btn.Text) = (Resource.getResourceIcon(cost.resourceType), ObjectConvert.toMPLString(item.PriceOf(cost)));
        }

        void Buy()
        {
            NotificationCenter.Default.Post(GuideNotification.ClickPurchaseBtnNotification, null, null);
            if (cost.limit.inCooldown)
                Global.Instance.showNoticeInformationNodeByString(LocalizedUtils.StringForKey(cost.limit.getCooldownLabel()), default);
            else
                educationNode.mainData.buyStoreItem(item, cost);
        }
    }
}
