namespace Game.Meta;

/// <summary>What things cost, by id.</summary>
public sealed class CostDataHandler : SimpleProtoBufConfigHandler<CostConfigRoot, CostDataHandler>
{
    public override string module => "cost";

    public CostConfig? getCostConfig(int costId) => configRoot?.Config.objectValue(costId, null);

    /// <summary>None where nothing is asked for.</summary>
    public ObjectKeyCount? getFirstCost(int costId) => getCostConfig(costId)?.List.FirstOrDefault();

    public IReadOnlyList<ObjectKeyCount> getCostRepeatField(int costId) => getCostConfig(costId)?.List ?? [];

    public List<ObjectKeyCount> getCostList(int costId) => [.. getCostRepeatField(costId)];
}
