namespace Game.Battle;

/// <summary>What stands beside a text over a unit, and on which layer that is.</summary>
public static class DamageIconType
{
    public const int normal = 0;
    public const int equipment = 1;
    public const int skill = 2;
    public const int fgText = 3;
    public const int crit = 4;
}
