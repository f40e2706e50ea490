namespace Game.App;

/// <summary>When a changed file is downloaded. Manifests contain these names as text.</summary>
public enum EBundlePos
{
    /// <summary>While the game loads.</summary>
    buildin,

    /// <summary>On the main screen, if the player agrees.</summary>
    ingame,
}
