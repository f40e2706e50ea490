namespace Game.Battle;

/// <summary>The styles of texts over a unit: the pages of their display.</summary>
public static class DamageTextType
{
    public const int normal = 0;
    public const int critical = 1;
    public const int heal = 2;
    public const int hurt = 3;
    public const int skill = 4;
    public const int sign = 5;
    public const int dot = 6;
    public const int critical1 = 7;
    public const int foeDodge = 8;
    public const int critical2 = 9;
    public const int dotCrit = 10;
}
