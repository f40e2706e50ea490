namespace Game.Battle;

/// <summary>Whether the hero can change his loadout.</summary>
public enum HeroToggleStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Over = 3,
}
