using CommonUI;
using EducationUI;
using HDCommonUI;

namespace TicketUI;

/// <summary>The packs of an event with tickets.</summary>
public sealed partial class TicketPackNode : EventPage<ITicketEvent>
{
    /// <summary>Stands over them, as a source sentence; none for most events.</summary>
    public string? Heading { get; set; }

    /// <summary>When the window opens, what can't be had any more stands below the others. Otherwise the packs keep the order of their ids.</summary>
    public bool SinksSoldOut { get; set; }

    protected override void Show()
    {
        List<EventRow> rows = Heading == null ? [] : [EventRow.Heading(Heading)];
        var packs = Event.packData.cellList.Index().OrderBy(entry => SinksSoldOut && !entry.Item.canTake);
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

/// <summary>A pack with a costume, a portrait or a title, which nobody needs twice.</summary>
public sealed partial class TicketKeepsakePack
{
    internal void reload(PackSale sale)
    {
        Scope.Renew(sale.Main);
        var config = sale.Pack.config;
        var keepsake = sale.Keepsake!;
        rewardNode.reload(keepsake);
        isTitle.SelectedIndex = keepsake.rewardType == SimpleRewardType.Title ? 1 : 0;
        titleBtn.titleNode.reloadTitle(sale.Main.mainData.playerData.titles.GetValueOrDefault(keepsake.rewardId));
        Scope.On(titleBtn.Clicked, () => PopupManager.Instance.ShowWindow(new ItemInfoWindow(keepsake)));
        nameLabel.Text = LocalizedUtils.StringForKey(config.name);
        itemList.Fill(
            config.rewards.Where(reward => reward != keepsake).ToList(),
            (ItemNode cell, SimpleRewardConfig reward) => cell.reload(reward));
        sale.ShowVipPoints(vipCountLabel);
        buyBtn.Text = sale.Price;
        Scope.On(buyBtn.Clicked, sale.Take);
        Scope.Listen(sale.Pack, it => it.changed += reloadView);
        reloadView();

        void reloadView()
        {
            isDone.SelectedIndex = sale.IsOwned || !sale.Pack.canTake ? 1 : 0;
            doneLabel.Text = LocalizedUtils.StringForKey(sale.IsOwned ? "已拥有" : "已购完");
            limitLabel.Text = sale.Limit;
        }
    }
}
