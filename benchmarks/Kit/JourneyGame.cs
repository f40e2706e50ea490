using System.Diagnostics;
using Engine;
using Engine.Assets;
using Engine.Scenes;
using Engine.Window;
using Game.App;
using Game.Core;
using Game.Samples;
using Server;

namespace Benchmarks;

/// <summary>
/// The player's and the server's copy of a game that is played in several sittings, in a folder that is thrown away.
/// Its server runs until the end.
/// </summary>
internal sealed class JourneyGame : IDisposable
{
    public static readonly DateTimeOffset FirstDay = new(2027, 2, 8, 9, 0, 0, TimeSpan.Zero);

    public static readonly int Seed = (int)Wanted.Number("JOURNEY_SEED", 1);

    /// <summary>What a journey leaves, with the games that it has kept.</summary>
    public static readonly string Album = Seed == 1 ? "artifacts/journey" : $"artifacts/journey-{Seed}";

    private readonly ThrowAwayFolder scratch = new();
    private readonly string folder;
    private readonly LocalServer server;

    /// <param name="afterWeek">Goes on with the game that was kept then; 0 is the end of the first day. Without it, a new game begins.</param>
    public JourneyGame(int? afterWeek = null)
    {
        folder = scratch.Folder("game");
        Time.LetFramesDriveTheClock(FirstDay, TimeZoneInfo.Utc);
        if (afterWeek is { } week)
            Copy(KeptAfter(week), folder);
        Folders.Use(Path.Join(folder, "profile"), packaged: null);
        server = new LocalServer(Path.Join(folder, "server"), 0) { Luck = new Random(Seed) };
        var attempt = server.Start();
        Capture.PlayUntil(() => attempt.IsDone);
    }

    public static bool IsKept(int afterWeek) => Directory.Exists(KeptAfter(afterWeek));

    public void Keep(int afterWeek) => Copy(folder, KeptAfter(afterWeek));

    /// <summary>Starts the program, as at the beginning of each sitting.</summary>
    public static void Open(DateTimeOffset when, int luck)
    {
        SampleVisit.StartAfresh();
        Time.LetFramesDriveTheClock(when, TimeZoneInfo.Utc);
        LoadingController.Register();
        EducationController.Register();
        SceneLoader.Load(nameof(SceneName.Loading));
        RandomSync._randomSharedInstance = new Random(luck);
    }

    public void Dispose()
    {
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        scratch.Dispose();
    }

    private static string KeptAfter(int week) => Path.Join(Album, $"after-week-{week}");

    /// <summary>By another process, since closing a copy of the database here would let go of the server's locks on it.</summary>
    private static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        Process.Start("cp", ["-r", Path.Join(from, "."), to]).WaitForExit();
    }
}
