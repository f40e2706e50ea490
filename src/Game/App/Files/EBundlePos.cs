namespace Game.App;

/// <summary>When a changed file is fetched. A manifest holds these names as text.</summary>
public enum EBundlePos
{
    /// <summary>While the game loads.</summary>
    buildin,

    /// <summary>On the main screen, if the player agrees.</summary>
    ingame,
}
