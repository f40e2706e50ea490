namespace Game.UI;

/// <summary>The opening and closing animations of windows.</summary>
public enum WindowAniType
{
    /// <summary>Pops up in its place.</summary>
    Normal,
    Small,

    /// <summary>Jumps up from below, and falls back.</summary>
    Middle,
    Full,
}
