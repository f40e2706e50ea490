using TicketUI;

namespace Game.Events;

/// <summary>The window of an event with a draw board. Each event supplies its page and its rules.</summary>
public abstract class DrawBoardWindow(IDrawEvent data, string? tab = null) : TicketWindow(data, tab)
{
    public static string BadgeOf(IDrawEvent data) => $"{data.redPointKey}Draw";

    protected override string BadgeOf(string module) => module == HDModule.Roulette ? BadgeOf((IDrawEvent)Event) : base.BadgeOf(module);

    protected override EventPage? MakePage(string module) => module == HDModule.Roulette ? MakeBoard() : base.MakePage(module);

    protected abstract DrawBoardPage MakeBoard();
}
