using CommonUI;
using TicketUI;

namespace Game.Events;

/// <summary>The window of an event with tickets. A member adds its play page.</summary>
public abstract class TicketWindow : EventWindow
{
    protected TicketWindow(ITicketEvent data, string? tab = null) : base(data, tab) => AddPackages(nameof(TicketUI));

    protected override string RulesTitle => "活动规则";

    /// <summary>An item that stands over the tasks and scrolls with them; none for most.</summary>
    public virtual string? TaskPicture => null;

    /// <summary>
    /// Why the day's tasks are worth it, as a source sentence. It stands over their stages, in two lines, or else right over the tasks.
    /// </summary>
    public virtual string? TaskHint => null;

    /// <summary>Stands over the packs, as a source sentence; none for most.</summary>
    public virtual string? PackHeading => null;

    protected override EventPage? MakePage(string module) => module switch
    {
        HDModule.Task => TicketTaskNode.CreateInstance(),
        HDModule.Exchange => TicketExchangeNode.CreateInstance(),
        HDModule.Pack => TicketPackNode.CreateInstance(),
        _ => null,
    };

    protected override void OnInit()
    {
        base.OnInit();
        var tickets = ((ITicketEvent)Event).resourceType;
        Scope.On(viewNode.bannerNode.pointLabel.Clicked, () => PopupManager.Instance.ShowWindow(new ItemInfoWindow(tickets)));
    }

    protected override string BadgeOf(string module) => $"{Event.redPointKey}{char.ToUpperInvariant(module[0])}{module[1..]}";
}
