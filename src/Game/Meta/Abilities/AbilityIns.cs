namespace Game.Meta;

/// <summary>An ability that works on the hero.</summary>
// TODO: growth - abilities in battle
public partial class AbilityIns
{
    public void startWithUnit(Hero hero, AbilityData data, bool isTrial) { }

    public void stop(bool reset) { }
}

/// <summary>The player chose this ability in this run.</summary>
public sealed record AbilityParamIns(int id, int level);
