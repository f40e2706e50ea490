namespace Game.Guide;

/// <summary>How far the player is in the tutorial, and whether it is talking to him right now.</summary>
public sealed class GuideDataHandler : SimpleProtoBufDataHandler<GuideConfigRoot, GuideDataRoot, GuideDataHandler>
{
    public const string USERNAMEKEY = "<USERNAME>";

    private bool _isGuiding;

    /// <summary>The running guide has begun.</summary>
    public event Action<GuideData?>? guideStartEvent;

    /// <summary>What stands for something else in the tutorial's texts.</summary>
    public static Dictionary<string, object?> IconDictionary { get; } = new() { [USERNAMEKEY] = "" };

    public override string module => "guide";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    /// <summary>Set before <see cref="IsGuiding"/>.</summary>
    public GuideData? currentGuideData { get; set; }

    public bool IsGuiding
    {
        get => _isGuiding;
        set
        {
            if (_isGuiding == value)
                return;

            _isGuiding = value;
            if (value)
                guideStartEvent?.Invoke(currentGuideData);
        }
    }

    /// <summary>Between stages the battle waits for the player to follow.</summary>
    public bool holdsBattle => IsGuiding && currentGuideData?.currentStep?.config.NoStopBattle != true;

    /// <summary>No guide starts. For tests of everything else.</summary>
    public static bool IsSwitchedOff { get; set; }

    /// <summary>That guide is still to be shown.</summary>
    public bool IsWaiting(int guideId) => !IsSwitchedOff && dataRoot?.getData(guideId) is { hasComplete: false };

    /// <summary>Tells the tutorial of a moment at which it may have something to say.</summary>
    public static void PostNotification(string? notificationName, object? source = null, object? userInfo = null)
    {
        if (!string.IsNullOrEmpty(notificationName))
            NotificationCenter.Default.Post(notificationName, source, userInfo);
    }

    public void UpdateGuideStepStatus()
    {
        if (IsGuiding)
            currentGuideData?.UpdateStatus();
    }

    public override void CleanCacheData()
    {
        base.CleanCacheData();
        StopGuiding();
    }

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot ??= new GuideConfigRoot();
    }

    protected override void OnLoadUserData()
    {
        base.OnLoadUserData();
        StopGuiding();
    }

    private void StopGuiding()
    {
        currentGuideData?.Leave();
        _isGuiding = false;
    }
}
