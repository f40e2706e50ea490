using FlowerPathUI;
using TicketUI;

namespace Game.Events;

/// <summary>The window of a flower path event. Each page of <c>activeModule</c> has a tab.</summary>
public abstract class FlowerPathWindow : TicketWindow
{
    protected FlowerPathWindow(FlowerPathData data, string? tab) : base(data, tab) => AddPackages("FlowerPathUI");

    protected override bool ClosesWithRun => ((FlowerPathData)Event).EndsWithRun;

    protected override string BadgeOf(string module) => FlowerPathBadges.KeyOf((FlowerPathData)Event, module);

    protected override EventPage? MakePage(string module)
    {
        if (module == HDModule.Roulette)
            return MakePath();

        var page = base.MakePage(module);
        if (page is TicketPackNode packs)
            packs.Heading = "经典返场";
        return page;
    }

    protected abstract FlowerPathPage MakePath();
}
