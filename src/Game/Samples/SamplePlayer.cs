using EducationUI;

namespace Game.Samples;

/// <summary>
/// A player with some progress, for development. He is created with the real content and the game's own operations. Each feature adds its
/// part with a <see cref="SampleShare"/>.
/// </summary>
/// <param name="Key">His name on the command line.</param>
/// <param name="Stage">Number of passed stages of the main line.</param>
public sealed record SamplePlayer(string Key, string Name, int Stage)
{
    public static readonly SamplePlayer New = new("new", "初來乍到", 0);
    public static readonly SamplePlayer Mid = new("mid", "半路出家", 100);
    public static readonly SamplePlayer Late = new("late", "老江湖", 300);

    public static readonly IReadOnlyList<SamplePlayer> All = [New, Mid, Late];

    /// <summary>The players that already exist on his server.</summary>
    public static readonly IReadOnlyList<SamplePlayer> Others =
        [new("other1", "柳三更", 340), new("other2", "賣油郎", 180), new("other3", "阿蠻", 90)];

    /// <summary>His id if there is no server.</summary>
    private const string UserId = "sample";

    /// <summary>Days since his registration if there is no server.</summary>
    private const int DaysHere = 100;

    /// <summary>Nothing listens at this address, so no call reaches a running server.</summary>
    private const string NoServer = "http://127.0.0.1:1";

    private static PerRun<SamplePlayer> awaited;

    /// <summary>Whether the main screen is shown, and its battle has begun.</summary>
    public static bool IsOnMainScreen => EducationNode.Instance is { hadStartBattleOver: true };

    /// <summary>Whether everything is unlocked for him, and he owns something of every feature.</summary>
    public bool IsLate => Stage >= Late.Stage;

    /// <summary>A number that grows with the stage, rounded down: 0 for the new player, never above that of the late one.</summary>
    public int Between(int mid, int late) => Stage <= Mid.Stage
        ? (int)((long)mid * Stage / Mid.Stage)
        : mid + (int)((long)(late - mid) * (Math.Min(Stage, Late.Stage) - Mid.Stage) / (Late.Stage - Mid.Stage));

    /// <summary>Makes the next player of this run's main screen this sample player.</summary>
    internal void Await() => awaited.Value = this;

    /// <summary>Loads his state without a screen and a server.</summary>
    public EducationData LoadHub()
    {
        LoadModules();
        var hub = new EducationData();
        hub.preload();
        Grow(hub);
        return hub;
    }

    /// <summary>Loads the main scene for him, without a server. A few frames later he <see cref="IsOnMainScreen"/>.</summary>
    public void Enter()
    {
        SettingManager.Instance.Initialize();
        SettingManager.Instance.StartServices();
        SettingManager.Instance.AddCommonPackage();
        SettingManager.Instance.SetDefaultFont(null);
        LoadModules();
        LocalizableDataHandler.Instance.ReloadFairyLocalizable();
        Global.Instance.CreateLocusAnimationNode();
        Await();
        EducationController.Register();
        SceneLoader.Load(nameof(SceneName.Education));
    }

    /// <summary>Called when the hub has just started, before any screen uses it. Does nothing in a real player's game.</summary>
    internal static void GrowAwaited(EducationData hub)
    {
        var player = awaited.Value;
        awaited.Value = null;
        player?.Grow(hub);
    }

    private static void LoadModules()
    {
        HttpConfig.UseServer(NoServer);
        NTPManager.Instance.UseOwnClock();
        DatabaseManager.Instance.setSecretSourceKey(UserId);
        for (var reading = ConfigLoading.Run(); reading.MoveNext();) { }

        UserDefaultsDataHandler.Instance.ReloadUserData(null, null);
        foreach (var module in ModuleManager.Instance.moduleDatas.Values)
            module.ReloadUserData(null, null);
        var account = AccountDataHandler.Instance.dataRoot;
        (account.userId, account.registerTime) = (UserId, NTPManager.Instance.time - DaysHere * IC.OneDay);
    }

    private void Grow(EducationData hub)
    {
        foreach (var share in SampleShare.For(this))
            share.Grow(this, hub);
        hub.CloseReceipts();
    }
}
