using FlowerPathUI;

namespace Game.Events;

/// <summary>The window of a flower path event. Each page of <c>activeModule</c> has a tab.</summary>
public abstract class FlowerPathWindow : TicketWindow
{
    protected FlowerPathWindow(FlowerPathData data, string? tab) : base(data, tab) => AddPackages("FlowerPathUI");

    public override string PackHeading => "经典返场";

    protected override bool ClosesWithRun => ((FlowerPathData)Event).EndsWithRun;

    protected override string BadgeOf(string module) => FlowerPathBadges.KeyOf((FlowerPathData)Event, module);

    protected override EventPage? MakePage(string module) => module == HDModule.Roulette ? MakePath() : base.MakePage(module);

    protected abstract FlowerPathPage MakePath();
}
