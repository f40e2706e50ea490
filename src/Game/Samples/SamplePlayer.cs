using EducationUI;

namespace Game.Samples;

/// <summary>
/// For developers: a player who has come some way, made on the real content by the game's own operations. What he has of a feature is that
/// feature's <see cref="SampleShare"/>.
/// </summary>
/// <param name="Key">His word on the command line.</param>
/// <param name="Stage">So many stages of the main line lie behind him.</param>
public sealed record SamplePlayer(string Key, string Name, int Stage)
{
    public static readonly SamplePlayer New = new("new", "初來乍到", 0);
    public static readonly SamplePlayer Mid = new("mid", "半路出家", 100);
    public static readonly SamplePlayer Late = new("late", "老江湖", 300);

    public static readonly IReadOnlyList<SamplePlayer> All = [New, Mid, Late];

    /// <summary>They have played on his server before he comes.</summary>
    public static readonly IReadOnlyList<SamplePlayer> Others =
        [new("other1", "柳三更", 340), new("other2", "賣油郎", 180), new("other3", "阿蠻", 90)];

    /// <summary>His id where no server gives him one.</summary>
    private const string UserId = "sample";

    /// <summary>So long ago he came, where no server knows it.</summary>
    private const int DaysHere = 100;

    /// <summary>Nothing listens here, so no call reaches a server that runs on this machine.</summary>
    private const string NoServer = "http://127.0.0.1:1";

    private static (int Run, SamplePlayer? Player) awaited;

    /// <summary>The main screen is there, and its battle has begun.</summary>
    public static bool IsOnMainScreen => EducationNode.Instance is { hadStartBattleOver: true };

    /// <summary>Everything is open to him, and he owns something of everything.</summary>
    public bool IsLate => Stage >= Late.Stage;

    /// <summary>A number that grows with the stage, rounded down: 0 for the new player, never above that of the late one.</summary>
    public int Between(int mid, int late) => Stage <= Mid.Stage
        ? (int)((long)mid * Stage / Mid.Stage)
        : mid + (int)((long)(late - mid) * (Math.Min(Stage, Late.Stage) - Mid.Stage) / (Late.Stage - Mid.Stage));

    /// <summary>Whoever comes to the main screen next in this run becomes this player.</summary>
    internal void Await() => awaited = (GameLoop.Run, this);

    /// <summary>His state, without a screen and without a server.</summary>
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

    /// <summary>The hub has just started, and no screen listens to it yet. Does nothing in a player's own game.</summary>
    internal static void GrowAwaited(EducationData hub)
    {
        var (run, player) = awaited;
        awaited = default;
        if (run == GameLoop.Run)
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
    }
}
