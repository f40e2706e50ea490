namespace Game.Battle;

/// <summary>
/// Where contributions to a battle property come from. Some modes ignore what the player has earned over time.
/// </summary>
public static class BattlePropertySource
{
    /// <summary>The unit itself, its skills and buffs.</summary>
    public const int Normal = 0;

    /// <summary>Long-term growth: equipment, books, training, stickers and the like.</summary>
    public const int Education = 1;

    public const int Max = 2;
}
