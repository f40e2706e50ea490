using CommonUI;
using TicketUI;

namespace Game.Events;

/// <summary>The window of an event with tickets. A member adds its play page.</summary>
public abstract class TicketWindow : EventWindow
{
    protected TicketWindow(ITicketEvent data, string? tab = null) : base(data, tab) => AddPackages(nameof(TicketUI));

    protected override string RulesTitle => "活动规则";

    /// <summary>Why the day's tasks are worth it, as a source sentence; some have none.</summary>
    protected virtual string? TaskHint => null;

    protected override EventPage? MakePage(string module) => module switch
    {
        HDModule.Task => MakeTasks(),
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

    private TicketTaskNode MakeTasks()
    {
        var page = TicketTaskNode.CreateInstance()!;
        page.Hint = TaskHint;
        return page;
    }
}
