namespace Game.Battle;

/// <summary>Whether the hero can change his loadout.</summary>
public static class HeroToggleStatus
{
    public const int None = 0;
    public const int Prepare = 1;
    public const int Stay = 2;
    public const int Over = 3;
}
