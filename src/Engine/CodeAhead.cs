using System.Runtime;
using Engine.Assets;

namespace Engine;

/// <summary>
/// Prepares code on another thread, shortly before the game runs it for the first time, which would be slow. The runtime notes what each
/// stretch of the start uses, for the next start; a note of another version of the program does no harm.
/// </summary>
public static class CodeAhead
{
    private static bool isOn;

    /// <param name="folder">Where the notes lie. Without a call the other methods do nothing.</param>
    public static void Use(string folder)
    {
        ProfileOptimization.SetProfileRoot(PrivateFiles.Folder(folder));
        isOn = true;
    }

    /// <summary>A note holds 16,000 methods, and the rest is lost: the start has three.</summary>
    public static void Begin(string stretch)
    {
        if (isOn)
            ProfileOptimization.StartProfile(stretch);
    }

    /// <summary>Writes the last note.</summary>
    public static void End() => Begin("");
}
