namespace Game.UI;

/// <summary>Whether the battle stands while a window is open.</summary>
public enum BattleWindowPauseType
{
    Never,

    /// <summary>As the player has set it. When it doesn't, the hero fights on by himself.</summary>
    Conditional,
    Always,
}
