namespace Game.Battle;

/// <summary>How a text over a unit moves.</summary>
public enum DamageAnimeType
{
    show = 0,
    normal = 1,
    skill = 2,
    crit = 3,
    strongCrit = 4,
}
