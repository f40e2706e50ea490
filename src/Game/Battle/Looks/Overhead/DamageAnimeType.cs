namespace Game.Battle;

/// <summary>How a text over a unit moves.</summary>
public static class DamageAnimeType
{
    public const int show = 0;
    public const int normal = 1;
    public const int skill = 2;
    public const int crit = 3;
    public const int strongCrit = 4;
}
