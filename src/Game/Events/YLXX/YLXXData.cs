namespace Game.Events;

/// <summary>The path of orchids. Its walkers are ranked, so all is over when its run ends.</summary>
public sealed class YLXXData : FlowerPathData
{
    public override string module => EduModule.YLXX;

    public override string StatActName => "2026dodi";

    public override IReadOnlyList<int> Tickets { get; } = [Resource.YLXXLHTicket, Resource.YLXXExTicket, Resource.YLXXSpecialExTicket];

    public override int TaskPoint => Resource.YLXXTaskPoint;

    public override bool EndsWithRun => true;

    protected override string? DrawTypeOf(string mode) => mode == lotteryData.SingleStopClaimMode ? null : "gbaward";
}
