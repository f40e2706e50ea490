namespace Game.UI;

/// <summary>How a window opens and closes.</summary>
public enum WindowAniType
{
    /// <summary>Pops up in its place.</summary>
    Normal,
    Small,

    /// <summary>Leaps up from below, and falls back.</summary>
    Middle,
    Full,
}
