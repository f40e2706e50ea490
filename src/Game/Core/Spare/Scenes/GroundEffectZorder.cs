namespace Game.Core;

/// <summary>Drawing order of the effects under a unit's feet.</summary>
public static class GroundEffectZorder
{
    public const int LYShieldDown = 5;
    public const int LYCureDown = 10;
}
