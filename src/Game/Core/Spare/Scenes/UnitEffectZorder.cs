namespace Game.Core;

/// <summary>Drawing order of the effects in front of a unit.</summary>
public static class UnitEffectZorder
{
    public const int LYShieldUp = 5;
    public const int LYCureUp = 10;
}
