namespace Game.Battle;

/// <summary>The cost of a level.</summary>
public sealed class UnitCostConfig(Dictionary<string, object?>? parameters, UnitCalculate calType) : UnitBaseConfig(parameters, calType)
{
    /// <summary>The player's own level that each level requires, by the level to be reached.</summary>
    public Dictionary<int, int> userLevel { get; } = parameters.intDictValue("userLevel");
}
