namespace Game.Battle;

/// <summary>The phases of a boss's health bar.</summary>
public enum BattleStageBossStatus
{
    None = 0,

    /// <summary>The boss is coming.</summary>
    Prepare = 1,

    Stay = 2,
    Over = 3,
}
