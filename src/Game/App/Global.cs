using Engine.Window;

namespace Game.App;

/// <summary>
/// The application as a whole, in all scenes: the player leaving and returning, updates by the time of day, and the layers over
/// everything.
/// </summary>
public sealed partial class Global : SingletonData<Global>
{
    public const int locusAnimationOrder = 100000;
    public const int networkLoadingOrder = 100001;
    public const int maintenanceOrder = 100002;
    public const int powerSavingNodeOrder = 100003;

    /// <summary>Seconds. After a longer absence the game restarts with the server's current data.</summary>
    private const double LongAbsence = 3600;

    /// <summary>Screens narrower than this have a notch.</summary>
    private const float NotchAspect = 0.56f;

    private const float delay1 = 1;

    private readonly Dictionary<IUpdateTimeObject, IDataHandler> updateTimeObjects = [];
    private readonly List<IDataHandler> updateTimeDataHandlers = [];
    private GlobalController controller = null!;
    private float currentDelay1;
    private double lastOpenTime, lastPauseTime, lastFrameTime;

    /// <summary>Raised when the player leaves (true) or comes back.</summary>
    public event Action<bool>? OnPause;

    /// <summary>Raised when the window gets or loses the focus. Unsaved data is saved then.</summary>
    public event Action<bool>? OnFocus;

    /// <summary>Raised for the back key, unless the player waits for the server.</summary>
    public event Action? onClickQuitButtonEvent;

    public AbTestConfig abtest { get; } = new();

    public GlobalControlType controlType { get; set; }

    public GlobalSceneType sceneType { get; set; }

    /// <summary>Texts by table that were saved for the server before the state hub existed.</summary>
    public Dictionary<string, string> packValues { get; } = [];

    /// <summary>Number of callers that need several fingers at once.</summary>
    public int multiTouchCount { get; private set; }

    /// <summary>The folder for portraits and for pictures to share.</summary>
    public string avatarImagePath { get; private set; } = "";

    /// <summary>Whether the screen is so tall that it has a notch.</summary>
    public bool isBang { get; internal set; }

    /// <summary>Size of the screens, which never changes.</summary>
    public Vector2 RootWH { get; private set; }

    /// <summary>The part of the screen that neither a notch nor the bar at the bottom covers.</summary>
    public Rect FreeArea => isBang
        ? new Rect(0, ScreenParams.IphoneXTopHeight, RootWH.X, RootWH.Y - ScreenParams.IphoneXTopHeight - ScreenParams.IphoneXBottomHeight)
        : new Rect(0, 0, RootWH.X, RootWH.Y);

    public bool pauseStatus { get; private set; }

    public bool multiTouchEnabled
    {
        get => Input.MultiTouch;
        set => Input.MultiTouch = value;
    }

    /// <summary>Survives all scene changes.</summary>
    public SceneObject hostObject { get; private set; } = null!;

    public void packValue(string key, string value) => packValues[key] = value;

    /// <summary>Updates the object once a second with the server's time. When it reports a change, its handler saves it.</summary>
    public void addUpdateTime(IUpdateTimeObject o, IDataHandler dataHandler) => updateTimeObjects[o] = dataHandler;

    public void removeAllUpdateTime() => updateTimeObjects.Clear();

    public void resetMultiTouch() => SetMultiTouch(0);

    public void increaseMultiTouchCount() => SetMultiTouch(multiTouchCount + 1);

    public void decreaseMultiTouchCount() => SetMultiTouch(multiTouchCount - 1);

    /// <summary>Whether the player is in the main scene, which contains the battle.</summary>
    public bool IsEduScene() => SceneLoader.Active?.Index == (int)SceneName.Education;

    public void LoadNewScene(SceneName scene) => controller.LoadNewScene((int)scene);

    public void UnloadUnusedAssets(Action? callback) => controller.UnloadUnusedAssets(callback);

    /// <summary>Uploads and saves everything, then ends the program. If the disk doesn't take it, the player reads that first.</summary>
    public void quitApplication()
    {
        EducationUI.EducationNode.Instance?.mainData.UploadLast();
        HandleFocus(false);
        HandlePause(true);
        if (!WarnsOfLoss())
            GameLoop.Quit();
    }

    protected override void OnInit()
    {
        hostObject = new SceneObject(nameof(Global)) { Persistent = true };
        if (CommonConfig.canShowFPS)
            hostObject.Add<FPSDisplay>();
        controller = hostObject.Add<GlobalController>();
        controller.Global = this;
        HandleCreate();
        ListenForOwnLinks();
    }

    internal void HandleStart()
    {
        AppLife.CloseAsked += quitApplication;
        var channel = ChannelManager.Instance;
        ListenForInvitations(channel); // first: the link that has opened the game may be waiting already
        channel.InitAppsflyer();
        channel.InitOrActiviteAccountSDK();
        NotificationManager.Instance.Initialize();
        DeepLinkSDKManager.InitManager();
        try
        {
            PrivateFiles.Folder(avatarImagePath);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"创建头像文件夹失败  error {error.Message}");
        }
    }

    internal void HandleFrame()
    {
        lastFrameTime = Time.SinceStart;
        GuideDataHandler.Instance.UpdateGuideStepStatus();
        checkQuit();
        updateTime(Time.UnscaledDelta);
        updateNoticeInformation();
        updateMaintain();
    }

    internal void HandlePause(bool paused)
    {
        OnPause?.Invoke(paused);
        Log.Info(paused ? "游戏暂停" : "游戏回复");
        if (!paused && pauseStatus)
            PopupManager.Instance.TriggerPopupOption();
        if (paused)
            DatabaseManager.Instance?.saveDB(); // no frame may come that would write what was just saved
        else
            ChannelManager.Instance.InitOrActiviteAccountSDK();
        pauseStatus = paused;
    }

    internal void HandleFocus(bool focused)
    {
        OnFocus?.Invoke(focused);
        if (!focused)
        {
            // A machine that slept only reports it when it wakes; the absence began with the last frame.
            lastPauseTime = lastFrameTime;
            ReportPlayTime();
            return;
        }

        lastOpenTime = Time.SinceStart;
        if (IsEduScene() && lastOpenTime - lastPauseTime > LongAbsence)
            PopupManager.Instance.ReloadLoadingScene();
    }

    internal void HandleQuit() => AppLife.CloseAsked -= quitApplication;

    internal void HandleDestroy()
    {
        serverStatus = ServerStatus.None;
        stopNetworkLoading();
    }

    private void HandleCreate()
    {
        RootWH = UIRoot.Instance.Size;
        isBang = RootWH.X / RootWH.Y <= NotchAspect && UIRoot.Instance.SafeArea.Height < RootWH.Y;
        lastOpenTime = lastFrameTime = Time.SinceStart;
        CommonConfig.TimeZone = (int)Time.Clock.LocalTimeZone.BaseUtcOffset.TotalHours;
        if (Device.Country.Length > 0)
            CommonConfig.MobileRegionJson = JsonParse.SerializeObject(new List<object?> { Device.Country });
        abtest.initialize();
        avatarImagePath = $"{Folders.PersistentPath}/ImageCache/";
        startNetworkLoading();
    }

    /// <summary>Reports each second only once, also if he closes the window while it is minimised.</summary>
    private void ReportPlayTime()
    {
        if (lastPauseTime > lastOpenTime && AccountDataHandler.Instance.dataRoot is { } account)
            StatManager.gt_alivetime(account.userId, (float)(lastPauseTime - lastOpenTime));
        lastOpenTime = lastPauseTime;
    }

    private void SetMultiTouch(int count)
    {
        multiTouchCount = count;
        multiTouchEnabled = count > 0;
    }

    private void checkQuit()
    {
        if (Input.BackPressed && loadingNode is not { Visible: true })
            Entrance.Of(() => onClickQuitButtonEvent?.Invoke());
    }

    private void updateTime(float dt)
    {
        currentDelay1 += dt;
        if (currentDelay1 < delay1)
            return;

        currentDelay1 = 0;
        if (updateTimeObjects.Count == 0 || !NTPManager.Instance.isEffective)
            return;

        updateTimeDataHandlers.Clear();
        var time = NTPManager.Instance.time;
        foreach (var (timed, handler) in updateTimeObjects.ToArray()) // what fires may register others
        {
            Guard.Run(
                () =>
                {
                    if (timed.updateByNtpTime(time) && !updateTimeDataHandlers.Contains(handler))
                        updateTimeDataHandlers.Add(handler);
                },
                "the time of", timed);
        }

        foreach (var handler in updateTimeDataHandlers)
            Guard.Run(handler.SaveCacheData, "saving", handler);
    }
}
