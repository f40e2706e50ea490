using EducationUI;
using HDCommonUI;

namespace TicketUI;

/// <summary>The packs of an event with tickets, in the order of their ids.</summary>
public sealed partial class TicketPackNode : EventPage<ITicketEvent>
{
    protected override void Show() => packList.Fill(
        Event.packData.cellList,
        (EventPackCellNode row, LimitedCell<EventPackConfig> pack, int place) => new TicketPackRow(row, educationNode, Event, pack).Show(place));
}

/// <summary>A pack on the common card: free, for a tea break, or from the till.</summary>
internal sealed class TicketPackRow(EventPackCellNode row, EducationNode educationNode, ITicketEvent data, LimitedCell<EventPackConfig> pack)
{
    private readonly EducationData hub = educationNode.mainData;

    private ShopProductConfig? Product =>
        pack.config.purchaseType == EventPackType.IAP ? hub.shopProductConfigRoot.getConfig(pack.config.shopProductId) : null;

    public void Show(int place)
    {
        row.Scope.Renew(educationNode);
        var config = pack.config;
        row.worth.SelectedIndex = Math.Min(place, row.worth.PageCount - 1);
        row.nameLabel.Text = LocalizedUtils.StringForKey(config.name);
        row.itemList.Fill(config.rewards, (CommonUI.ItemNode cell, SimpleRewardConfig reward) => cell.reload(reward));
        row.vipCountLabel.Visible = config.vipPoint > 0;
        row.vipCountLabel.Text = $"+{config.vipPoint}";
        row.costType.SelectedPage = config.purchaseType == EventPackType.Ads ? "ads" : "iap";
        row.Scope.Listen(pack, it => it.changed += reloadView);
        if (config.purchaseType == EventPackType.Ads)
            OfferTea();
        row.payBtn.Text = Product?.getProductPrice() ?? LocalizedUtils.StringForKey("领取");
        row.Scope.On(row.payBtn.Clicked, Take);
        reloadView();
    }

    private void OfferTea()
    {
        var tea = row.Scope.AddAds($"{data.PackScene}{pack.id}", rested =>
        {
            if (rested)
                hub.takeTicketPack(data, pack);
        });
        tea.adShow();
        row.Scope.On(row.teaBtn.Clicked, () =>
        {
            if (data.IsClaimable && pack.canTake)
                tea.btnEvent();
        });
    }

    private void Take()
    {
        // The till shows that it is at work and ignores a second tap, so nothing is locked here that a closed warning would have to free.
        if (pack.config.purchaseType == EventPackType.Free)
            hub.takeTicketPack(data, pack);
        else if (data.IsClaimable && pack.canTake && Product is { } product)
            hub.buyIAP(product);
    }

    private void reloadView()
    {
        row.inCooldown.SelectedIndex = pack.canTake ? 0 : 1;
        var span = pack.config.resetType switch { EventResetType.Day => "每日", EventResetType.SevenDay => "七日", _ => "" };
        row.descLabel.Text = (span == "" ? "" : LocalizedUtils.StringForKey(span))
            + LocalizedUtils.Format("限购：{0}/{1}", pack.remainCount, pack.config.limit);
    }
}
