namespace Game.UI;

/// <summary>Whether the battle is paused while a window is open.</summary>
public enum BattleWindowPauseType
{
    Never,

    /// <summary>Paused if the player has set it so. Otherwise the hero fights on automatically.</summary>
    Conditional,
    Always,
}
