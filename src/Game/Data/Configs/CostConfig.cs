namespace Game.Data;

partial class CostConfig
{
    /// <summary>The cost of what is free.</summary>
    public const int EmptyCostId = 1;

    public ObjectKeyCount FirstCost => List[0];
}
