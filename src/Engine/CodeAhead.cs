using System.Runtime;
using Engine.Assets;

namespace Engine;

/// <summary>
/// Prepares code on another thread, shortly before the game runs it for the first time, which would be slow. The runtime notes what each
/// stretch of the start uses, for the next start. It leaves out what a note says of another version of the program, and a damaged note.
/// </summary>
public static class CodeAhead
{
    private static Task? writing;

    /// <summary>
    /// Ends the previous stretch, whose note takes some milliseconds to write. A note holds 16,000 methods and the rest is lost, so the start has
    /// three stretches. Captures and tests have none: nobody waits for them.
    /// </summary>
    public static void Begin(string stretch)
    {
        if (!Time.FramesDriveTheClock)
            writing = (writing ?? ChooseFolder()).ContinueWith(_ => ProfileOptimization.StartProfile(stretch), TaskScheduler.Default);
    }

    /// <summary>Ends the last stretch.</summary>
    public static void End() => Begin("");

    private static Task ChooseFolder()
    {
        try
        {
            ProfileOptimization.SetProfileRoot(PrivateFiles.Folder(Path.Join(Folders.PersistentPath, "code")));
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            Log.Info($"the start goes without notes: {trouble.Message}"); // such as a full disk, of which the player hears elsewhere
        }

        return Task.CompletedTask;
    }
}
