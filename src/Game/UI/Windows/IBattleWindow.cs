namespace Game.UI;

public interface IBattleWindow
{
    /// <summary>Whether the player returns to it from another window.</summary>
    bool hadPreviousWindow { get; set; }

    /// <summary>Opens when this one closes.</summary>
    IBattleWindow? nextWindow { get; set; }
}
