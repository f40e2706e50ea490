namespace Game.UI;

/// <summary>Whether the battle is paused while a window is open.</summary>
public enum BattleWindowPauseType
{
    Never,

    /// <summary>Depends on the player's setting. Otherwise the hero fights on automatically.</summary>
    Conditional,
    Always,
}
