using System.Numerics;

namespace Engine.Window;

/// <summary>
/// The game's screen. It always has the same size in logical pixels; the window scales it evenly and fills the rest with its
/// <see cref="Surround"/>.
/// </summary>
public static class Screen
{
    public const int Width = 1500;
    public const int Height = 2668;

    public static readonly Vector2 Size = new(Width, Height);

    private const int LongestHurry = 5;

    private static double hurryEnds;

    /// <summary>Set while an almost motionless opaque window covers the game: the game goes on, but is drawn only a few times a second.</summary>
    public static bool IsResting { get; set; }

    /// <summary>
    /// Set while the player waits for a chain of short steps: frames follow each other without a pause, and only thirty a second are drawn. It ends
    /// by itself after five seconds: whoever still waits then, waits for something slower than frames.
    /// </summary>
    public static bool IsHurried
    {
        get => Time.SinceStart < hurryEnds;
        set => hurryEnds = value ? Time.SinceStart + LongestHurry : 0;
    }
}
