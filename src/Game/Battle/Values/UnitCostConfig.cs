namespace Game.Battle;

/// <summary>What a level costs.</summary>
public sealed class UnitCostConfig(Dictionary<string, object?>? parameters, int calType) : UnitBaseConfig(parameters, calType)
{
    /// <summary>By the level to be reached: the level that the player himself needs for it.</summary>
    public Dictionary<int, int> userLevel { get; } = parameters.intDictValue("userLevel");
}
