using Game.Core;

namespace Game.Battle;

/// <summary>How far a value can be raised, and what that costs and brings.</summary>
// TODO: unit values - costs and effects
public class UnitValueConfig : NSObject
{
    public string key { get; set; } = "";

    /// <summary>Where a new player starts.</summary>
    public int level { get; private set; }

    public int maxLevel { get; private set; }

    public virtual int defaultLevel => 1;

    public virtual int defaultMaxLevel => int.MaxValue;

    public virtual void initialize(Dictionary<string, object?>? parameters, int costType = 4, int effectType = 3)
    {
        level = parameters.intValue("level", defaultLevel);
        maxLevel = parameters.intValue("maxLevel", defaultMaxLevel);
    }
}
