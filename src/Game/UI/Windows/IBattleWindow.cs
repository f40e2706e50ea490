namespace Game.UI;

public interface IBattleWindow
{
    /// <summary>The player comes back to it from another window.</summary>
    bool hadPreviousWindow { get; set; }

    /// <summary>Opens when this one closes.</summary>
    IBattleWindow? nextWindow { get; set; }
}
