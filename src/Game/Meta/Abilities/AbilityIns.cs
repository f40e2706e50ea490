using Game.Battle.Heroes;

namespace Game.Meta.Abilities;

/// <summary>An ability that works on the hero.</summary>
// TODO: growth - abilities
public partial class AbilityIns
{
    public void startWithUnit(Hero hero, AbilityData data, bool isTrial) { }

    public void stop(bool reset) { }
}

// TODO: growth - abilities
public partial class AbilityData
{
    public int id { get; init; }

    public void upgradeLevel(int lv) { }
}

/// <summary>The player chose this ability in this run.</summary>
public sealed record AbilityParamIns(int id, int level);
