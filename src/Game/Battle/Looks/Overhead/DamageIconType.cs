namespace Game.Battle;

/// <summary>The icon beside a text over a unit, and the text's layer.</summary>
public static class DamageIconType
{
    public const int normal = 0;
    public const int equipment = 1;
    public const int skill = 2;
    public const int fgText = 3;
    public const int crit = 4;
}
