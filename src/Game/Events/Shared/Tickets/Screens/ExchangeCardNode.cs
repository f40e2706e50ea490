/*
 * Fills a card with one limited exchange entry and carries out the exchange when its price button
 * is tapped. Loading subscribes the card to the entry, the event's badge and the tickets, all of
 * which lead to one local redraw of limit, price and badge. A tap goes through the static exchange
 * step, which has the hub try the exchange and then either shows what was given or reports missing
 * tickets. The price button judges each cost by itself against what the player owns.
 */
using CommonUI;
using EducationUI;

namespace TicketUI;

/// <summary>A card of the exchange. The cards differ only in their layouts, whose parts have the same names.</summary>
public abstract class ExchangeCardNode : UIComponent
{
    /// <summary>
    /// Null until the first reload, despite its type.
    /// </summary>
    public LimitedCell<ExchangeCellConfig> Cell { get; private set; } = null!;

    public void reload(EducationNode educationNode, ITicketEvent data, LimitedCell<ExchangeCellConfig> cell)
    {
        // Comes before the subscriptions below, because they are made in the scope that it renews.
        Scope.Renew(educationNode);
        Cell = cell;
        var hub = educationNode.mainData;
        var (rewardNode, price) = (GetChild<ItemNode>("rewardNode")!, GetChild<TicketPriceBtn>("buyBtn")!);
        // The booth is optional in a layout, whereas the parts fetched with "!" must exist under
        // exactly these names.
        GetChild("booth")?.Icon = $"ui://TicketUI/Booth{data.appearance.bannerBg}";
        if (this is TicketCostumeCard)
            GetChild("scene")!.Icon = $"ui://TicketUI/Portrait{data.appearance.bannerBg}";
        rewardNode.reload(cell.config.rewards);
        rewardNode.FollowName(Scope, () => GetChild<TextField>("nameLabel")!.Text =
            cell.config.name != "" ? LocalizedUtils.StringForKey(cell.config.name) : rewardNode.nameLabel.Text);
        Scope.Listen(cell, it => it.changed += reloadView);
        Scope.Listen(data.exchangeData, it => it.redPointStatusChangeEvent += () =>
        {
            if (data.exchangeData.showRedPoint) // new goods stay marked while the player looks at the page
                reloadView();
        });
        Scope.OnSingleClick(price.Clicked, () =>
        {
            Exchange(educationNode, data, cell);
            reloadView(); // the player may own the goods now
        });
        Scope.BindResources(data.ExchangeTickets, reloadView);

        void reloadView()
        {
            var isOwned = hub.isOwned(cell);
            // Either an exhausted limit or goods already owned block the button; the next line
            // reads this result back to choose the done state, so the order matters.
            price.Touchable = cell.canTake && !isOwned;
            GetController("isDone")!.SelectedIndex = price.Touchable ? 0 : 1;
            GetChild<Label>("doneLabel")!.Text = LocalizedUtils.StringForKey(isOwned ? "已拥有" : data.exchangeData.Words.SoldOut);
            GetChild<TextField>("limitLabel")!.Text = data.exchangeData.LimitOf(cell);
            price.Show(hub, cell.config.costs);
            // The flag covers the whole exchange, so each card also checks that its own goods can
            // be had now.
            GetController("redPoint")!.SelectedIndex = data.exchangeData.showRedPoint && hub.canExchange(cell) ? 1 : 0;
        }
    }

    /// <summary>
    /// Exchanges tickets for the goods, or tells which tickets are missing: all of them for a <see cref="ExchangeCard.Ware"/>,
    /// else the first.
    /// </summary>
    public static void Exchange(EducationNode educationNode, ITicketEvent data, LimitedCell<ExchangeCellConfig> cell, int times = 1)
    {
        if (educationNode.mainData.exchangeTickets(data, cell, times) is { } given)
            educationNode.onClaimReward(given);
        else
        {
            // By the default CardOf, goods with two costs are a Treasure, so a player short of
            // both tickets is told only of the first.
            var told = data.exchangeData.CardOf(cell.config) == ExchangeCard.Ware ? int.MaxValue : 1;
            foreach (var lacking in educationNode.mainData.getLackingTicketIds(cell, times).Take(told).ToList())
                educationNode.ResourceNotEnough(lacking);
        }
    }
}

public sealed partial class TicketWareCard : ExchangeCardNode;

public sealed partial class TicketTreasureCard : ExchangeCardNode;

public sealed partial class TicketCostumeCard : ExchangeCardNode;

/// <summary>A button with a price in one or two kinds of ticket.</summary>
public sealed partial class TicketPriceBtn
{
    /// <summary>
    /// Costs are multiplied by times for both the text and the check: a cost of 5 taken 3 times
    /// shows 15 and needs 15.
    /// </summary>
    public void Show(EducationData hub, SimpleRewardListConfig costs, int times = 1)
    {
        hasSecond.SelectedIndex = costs.count > 1 ? 1 : 0;
        if (costs.count > 0)
            (Icon, Text, isShort.SelectedIndex) = Of(costs[0]);
        if (costs.count > 1)
            (icon2.Url, title2.Text, isSecondShort.SelectedIndex) = Of(costs[1]);

        (string, string, int) Of(SimpleRewardConfig cost) => (
            Resource.getResourceIcon(cost.rewardId), ObjectConvert.toMPLString(cost.count * times),
            hub.checkResourceEnough(cost.rewardId, cost.count * times) ? 0 : 1);
    }
}
