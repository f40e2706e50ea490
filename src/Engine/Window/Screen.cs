using System.Numerics;

namespace Engine.Window;

/// <summary>
/// The screen as the game sees it: always the same size in logical pixels, however large the window is. The window scales the
/// picture evenly and fills the rest with its <see cref="Surround"/>.
/// </summary>
public static class Screen
{
    public const int Width = 1500;
    public const int Height = 2668;

    public static readonly Vector2 Size = new(Width, Height);

    /// <summary>Something opaque that hardly moves covers the game: it plays on, but is drawn only a few times a second.</summary>
    public static bool IsResting { get; set; }

    /// <summary>
    /// The player waits for one short step after the other, each of which takes frames: they follow one another without waiting for the next
    /// picture, and there are only thirty pictures a second.
    /// </summary>
    public static bool IsHurried { get; set; }
}
