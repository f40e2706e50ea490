namespace Game.UI;

public interface IBattleWindow
{
    /// <summary>The player comes back to it from another window.</summary>
    bool hadPreviousWindow { get; set; }
}
