namespace Game.Data;

partial class CostConfig
{
    /// <summary>The id of the cost "free".</summary>
    public const int EmptyCostId = 1;
}
