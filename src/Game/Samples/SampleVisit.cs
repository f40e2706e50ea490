using System.Collections;
using EducationUI;
using Engine.Window;
using LoadingUI;

namespace Game.Samples;

/// <summary>Brings a sample player into a game with a server: he logs in as a guest, gets his shares, and makes his calls.</summary>
public sealed class SampleVisit : Component
{
    private SamplePlayer player = null!;

    /// <summary>Whether he is on the main screen, and the server has his saved game.</summary>
    public bool HasArrived { get; private set; }

    /// <summary>Call it before a launch with an empty profile.</summary>
    public static SampleVisit Begin(SamplePlayer player)
    {
        player.Await();
        var visit = new SceneObject(nameof(SampleVisit)) { Persistent = true }.Add<SampleVisit>();
        visit.player = player;
        return visit;
    }

    /// <summary>
    /// Lets the other players play on the current server, each in a complete run of the game without a window. It ends the
    /// current run and starts a new one, for which the caller sets folders and clock.
    /// </summary>
    /// <param name="profileOf">Returns an empty folder for a player's key.</param>
    /// <returns>False if one of them logged an error.</returns>
    public static bool BringOthers(Func<string, string> profileOf, DateTimeOffset date, TimeZoneInfo zone)
    {
        var allWell = true;
        foreach (var other in SamplePlayer.Others)
        {
            StartAfresh();
            Folders.Use(profileOf(other.Key), packaged: null);
            Time.LetFramesDriveTheClock(date, zone);
            LoadingController.Register();
            EducationController.Register();
            SceneLoader.Load(nameof(SceneName.Loading));
            Begin(other).PlayUntilArrived();
            Global.Instance.quitApplication();
            allWell &= Log.ErrorCount == 0;
        }

        StartAfresh();
        return allWell;
    }

    /// <summary>For runs without a window.</summary>
    public void PlayUntilArrived()
    {
        if (!Capture.PlayUntil(() => HasArrived))
            Log.Error($"the sample player '{player.Key}' did not get to the main screen and to the server");
    }

    protected override void OnStarted() => StartRoutine(Arrive());

    internal static void StartAfresh()
    {
        GameLoop.Reset();
        HttpConfig.userId = HttpConfig.userToken = HttpConfig.userName = "";
        LoadingNode.LoadingLoginType = LoadingLoginType.None;
    }

    private IEnumerator Arrive()
    {
        while (!SamplePlayer.IsOnMainScreen)
            yield return null;

        var hub = EducationNode.Instance!.mainData;
        foreach (var share in SampleShare.For(player))
            yield return share.GoOnline(player, hub);

        hub.CloseReceipts();
        hub.UploadNow(arrived => HasArrived = arrived);
    }
}
