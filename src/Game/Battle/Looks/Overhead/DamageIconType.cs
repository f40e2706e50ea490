namespace Game.Battle;

/// <summary>The icon beside a text over a unit, and the text's layer.</summary>
public enum DamageIconType
{
    normal = 0,
    equipment = 1,
    skill = 2,
    fgText = 3,
    crit = 4,
}
