using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Game.Data;

/// <summary>What a frame does to save the game, for those who measure it. While nobody listens to the source, it costs nothing.</summary>
public static class SavingWork
{
    public const string Source = "saving";

    private static readonly ActivitySource Told = new(Source);

    /// <summary>Dispose of it when the work is done.</summary>
    public static Activity? Begin([CallerMemberName] string step = "") => Told.StartActivity(step);
}
