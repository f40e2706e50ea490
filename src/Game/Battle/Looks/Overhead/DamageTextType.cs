namespace Game.Battle;

/// <summary>The styles of texts over a unit: the pages of their display.</summary>
public enum DamageTextType
{
    normal = 0,
    critical = 1,
    heal = 2,
    hurt = 3,
    skill = 4,
    sign = 5,
    dot = 6,
    critical1 = 7,
    foeDodge = 8,
    critical2 = 9,
    dotCrit = 10,
}
