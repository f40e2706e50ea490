using TicketUI;

namespace Game.Events;

/// <summary>The window of an event with tickets. Each event adds its play page.</summary>
public abstract class TicketWindow : EventWindow
{
    protected TicketWindow(ITicketEvent data, string? tab = null) : base(data, tab) => AddPackages(nameof(TicketUI));

    protected override string RulesTitle => "活动规则";

    /// <summary>The address of an item above the tasks that scrolls with them; null for most events.</summary>
    public virtual string? TaskPicture => null;

    /// <summary>
    /// Source text that says why the day's tasks are worth doing. It stands above their stages, in two lines, or else right above
    /// the tasks.
    /// </summary>
    public virtual string? TaskHint => null;

    /// <summary>Source text above the packs; null for most events.</summary>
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
