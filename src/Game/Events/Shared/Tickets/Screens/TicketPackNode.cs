/*
 * Lists the event's packs, each wrapped in a PackSale, which decides its price, its limit and
 * whether it can be taken. Show picks the row by the sale's Keepsake: a plain pack cell without
 * one, a TicketKeepsakePack with one. The keepsake row listens to its pack and redraws its own
 * state, without making the list anew.
 */
using HDCommonUI;

namespace TicketUI;

/// <summary>The packs of an event with tickets.</summary>
public sealed partial class TicketPackNode : EventPage<ITicketEvent>
{
    protected override void Show()
    {
        depot.Icon = $"ui://TicketUI/Depot{Event.appearance.bannerBg}";
        List<EventRow> rows = ((TicketWindow)window).PackHeading is { } heading ? [EventRow.Heading(heading)] : [];
        // Index comes before the sort, so place stays the pack's position in cellList. False sorts
        // before true and OrderBy is stable: if the first of three packs is sold out, the places
        // run 1, 2, 0. Without SinksSoldOut all keys are false and the order stays.
        var packs = Event.packData.cellList.Index().OrderBy(entry => Event.packData.SinksSoldOut && !entry.Item.canTake);
        rows.AddRange(packs.Select(entry =>
        {
            var (place, pack) = entry;
            var sale = new PackSale(educationNode, Event, pack);
            return sale.Keepsake == null
                ? EventRow.Of<EventPackCellNode>(EventPackCellNode.URL, row => row.reload(sale, place))
                : EventRow.Of<TicketKeepsakePack>(TicketKeepsakePack.URL, row => row.reload(sale));
        }));
        EventRow.Fill(packList, rows);
    }
}

/// <summary>A pack with a costume, a portrait or a title, which the player can have only once.</summary>
public sealed partial class TicketKeepsakePack
{
    internal void reload(PackSale sale)
    {
        Scope.Renew(sale.Main);
        var config = sale.Pack.config;
        // Show makes this row only for a sale with a keepsake; another caller would have to check
        // that too.
        var keepsake = sale.Keepsake!;
        scene.Icon = $"ui://TicketUI/Keepsake{sale.Event.appearance.bannerBg}";
        rewardNode.reload(keepsake);
        isTitle.SelectedIndex = keepsake.rewardType == SimpleRewardType.Title ? 1 : 0;
        titleBtn.titleNode.reloadTitle(sale.Main.mainData.playerData.titles.GetValueOrDefault(keepsake.rewardId));
        Scope.On(titleBtn.Clicked, () => PopupManager.Instance.ShowWindow(new ItemInfoWindow(keepsake)));
        nameLabel.Text = LocalizedUtils.StringForKey(config.name);
        itemList.FillRewards(config.rewards.Where(reward => reward != keepsake).ToList());
        sale.ShowVipPoints(vipCountLabel);
        buyBtn.Text = sale.Price;
        Scope.On(buyBtn.Clicked, sale.Take);
        Scope.Listen(sale.Pack, it => it.changed += reloadView);
        reloadView();

        void reloadView()
        {
            // Both owning the keepsake and using up the pack count as done. The label below tells
            // them apart by canTake alone, so a pack that is owned and also used up reads as sold
            // out.
            isDone.SelectedIndex = sale.IsOwned || !sale.Pack.canTake ? 1 : 0;
            doneLabel.Text = LocalizedUtils.StringForKey(sale.Pack.canTake ? "已拥有" : "已购完");
            limitLabel.Text = sale.Limit;
        }
    }
}
