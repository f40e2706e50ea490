namespace Game.Battle;

/// <summary>
/// Where contributions to a battle property come from. Some modes ignore what the player has earned over time.
/// </summary>
public enum BattlePropertySource
{
    /// <summary>The unit itself, its skills and buffs.</summary>
    Normal = 0,

    /// <summary>Long-term growth: equipment, books, training, stickers and the like.</summary>
    Education = 1,

    Max = 2,
}
