namespace Game.Meta;

/// <summary>The table of costs, by id.</summary>
public sealed class CostDataHandler : SimpleProtoBufConfigHandler<CostConfigRoot, CostDataHandler>
{
    public override string module => "cost";

    public CostConfig? getCostConfig(int costId) => configRoot?.Config.objectValue(costId, null);

    /// <summary>Null if there is no cost.</summary>
    public ObjectKeyCount? getFirstCost(int costId) => getCostConfig(costId)?.List.FirstOrDefault();

    public IReadOnlyList<ObjectKeyCount> getCostRepeatField(int costId) => getCostConfig(costId)?.List ?? [];

    public List<ObjectKeyCount> getCostList(int costId) => [.. getCostRepeatField(costId)];
}
