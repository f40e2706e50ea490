/*
 * Builds the exchange page from the config's pages, categories and cells. Show sets up the tabs
 * and ends with ShowPage(0), and a tap on a tab calls ShowPage again, which makes the list anew.
 * RowOf turns each cell into a row and picks its card by what CardOf returns. OnSelected keeps
 * Exchange.isSeen in step with whether the page is in view.
 */
namespace TicketUI;

/// <summary>The page of the event's exchange, in sections.</summary>
public sealed partial class TicketExchangeNode : EventPage<ITicketEvent>
{
    private EventExchangeData Exchange => Event.exchangeData;

    public void ShowPage(int place)
    {
        pageList.SelectedIndex = place;
        List<EventRow> rows = [];
        foreach (var category in Exchange.config.pages[place].Categories)
        {
            // A category without a name gets no heading, so its cells follow straight on from
            // those above.
            if (category.Name != "")
                rows.Add(EventRow.Heading(category.Name));
            // The config gives the order, but the row gets the player's own cell with the same id,
            // so Exchange.cells must hold each configured id.
            rows.AddRange(category.Cells.Select(cell => RowOf(Exchange.cells[cell.id])));
        }

        EventRow.Fill(cellList, rows);
    }

    protected override void Show()
    {
        awning.Icon = $"ui://TicketUI/Counter{Event.appearance.bannerBg}";
        Scope.BindResources(Event.ExchangeTickets, ShowTickets);
        Scope.Defer(() => Exchange.isSeen = false); // a "go" closes the window without leaving the page
        var pages = Exchange.config.pages;
        hasPages.SelectedIndex = pages.Count > 1 ? 1 : 0;
        pageList.Fill(pages, (ButtonUI.SubTabBtn tab, ExchangePage shown, int place) =>
        {
            tab.Text = LocalizedUtils.StringForKey(shown.Name);
            tab.Scope.On(tab.Clicked, () => ShowPage(place));
        });
        ShowPage(0);
    }

    protected override void OnSelected(bool isSelected)
    {
        // With RemindsAlways the flag stays false even while the page is selected. It is set
        // before checkExchangeRedPoint is called.
        Exchange.isSeen = isSelected && !Exchange.RemindsAlways;
        if (isSelected)
            educationData.checkExchangeRedPoint(Event);
    }

    /// <summary>Shows the tickets that the exchange takes, except those that the window's head counts.</summary>
    private void ShowTickets()
    {
        var tickets = Event.ExchangeTickets.Where(ticket => ticket != Event.resourceType).ToList();
        ticketList.Fill(tickets, (TicketCounter counter, int ticket) =>
        {
            counter.pill.Icon = Resource.getResourceIcon(ticket);
            // Rounds down, so that 2.9 tickets count as 2, not as a third that the player doesn't
            // have yet.
            counter.pill.Text = ObjectConvert.toMPLString(Math.Floor(educationData.resourceCount(ticket)));
            counter.Width = counter.pill.Width;
            counter.Scope.On(counter.Clicked, () => PopupManager.Instance.ShowWindow(new ItemInfoWindow(ticket)));
        });
    }

    private EventRow RowOf(LimitedCell<ExchangeCellConfig> cell)
    {
        var card = Exchange.CardOf(cell.config);
        if (card == ExchangeCard.Swap)
            return EventRow.Of<TicketSwapCell>(TicketSwapCell.URL, row => row.reload(educationNode, Event, cell));

        // These kinds share ExchangeCardNode and its reload, and differ only in the address. A
        // kind not named here falls back to the ware card.
        var url = card switch
        {
            ExchangeCard.Costume => TicketCostumeCard.URL,
            ExchangeCard.Treasure => TicketTreasureCard.URL,
            _ => TicketWareCard.URL,
        };
        return EventRow.Of<ExchangeCardNode>(url, shown => shown.reload(educationNode, Event, cell));
    }
}
