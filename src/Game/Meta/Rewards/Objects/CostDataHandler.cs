namespace Game.Meta;

/// <summary>The table of costs, by id.</summary>
public sealed partial class CostDataHandler : SimpleProtoBufConfigHandler<CostConfigRoot, CostDataHandler>
{
    public override string module => "cost";
}
