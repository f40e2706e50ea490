namespace Game.Core;

/// <summary>What covers what among the effects under a unit's feet.</summary>
public static class GroundEffectZorder
{
    public const int LYShieldDown = 5;
    public const int LYCureDown = 10;
}
