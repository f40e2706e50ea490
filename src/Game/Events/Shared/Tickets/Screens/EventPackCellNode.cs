using TicketUI;

namespace HDCommonUI;

/// <summary>A pack of an event with tickets, which is sold without the store.</summary>
public sealed partial class EventPackCellNode
{
    /// <summary>More rewards than this leave no room for the figures beside them.</summary>
    private const int MostBesideFigure = 3;

    /// <param name="place">The pack's place among the event's packs: the later, the grander it looks.</param>
    internal void reload(PackSale sale, int place)
    {
        Scope.Renew(sale.Main);
        var config = sale.Pack.config;
        nameLabel.Text = LocalizedUtils.StringForKey(config.name);
        bargainLabel.Visible = config.desc != "";
        bargainLabel.Text = LocalizedUtils.StringForKey(config.desc);
        itemList.FillRewards(config.rewards);
        scene.Show(sale.Event, place, hasFigure: itemList.ItemCount <= MostBesideFigure);
        sale.ShowVipPoints(vipCountLabel);
        sale.ShowBadge(Scope, redPoint);
        costType.SelectedPage = config.purchaseType == EventPackType.Ads ? "ads" : "iap";
        if (config.purchaseType == EventPackType.Ads)
            sale.OfferTea(Scope, teaBtn);
        payBtn.Text = sale.Price;
        Scope.On(payBtn.Clicked, sale.Take);
        Scope.Listen(sale.Pack, it => it.changed += reloadView);
        reloadView();

        void reloadView() => (inCooldown.SelectedIndex, descLabel.Text) = (sale.Pack.canTake ? 0 : 1, sale.Limit);
    }
}
