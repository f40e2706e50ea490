using EducationUI;

namespace Game.Guide;

/// <summary>The tutorial: the player's progress, and the running guide.</summary>
public sealed class GuideDataHandler : SimpleProtoBufDataHandler<GuideConfigRoot, GuideDataRoot, GuideDataHandler>
{
    public const string USERNAMEKEY = "<USERNAME>";

    private bool _isGuiding;
    private double begun;

    /// <summary>Raised when a guide has begun.</summary>
    public event Action<GuideData?>? guideStartEvent;

    /// <summary>Replacements for keys in the tutorial's texts.</summary>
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

            (_isGuiding, begun) = (value, Time.SinceStart);
            if (value)
                guideStartEvent?.Invoke(currentGuideData);
        }
    }

    /// <summary>Whether the battle waits between stages until the player has followed the guide.</summary>
    public bool holdsBattle => IsGuiding && currentGuideData?.currentStep?.config.NoStopBattle != true;

    /// <summary>
    /// Whether the player has left a hero who fights by himself. No guide holds him up then, or he would stand there all night: it leaves, and
    /// comes again when the player is back.
    /// </summary>
    public static bool IsHeroAlone =>
        PopupManager.IsPlayerGone && EducationNode.Instance is { inNormalBattle: true, battleObject.autoAttacking: true };

    /// <summary>Prevents all guides, for tests of other features.</summary>
    public static bool IsSwitchedOff { get; set; }

    /// <summary>Whether that guide still has to be shown.</summary>
    public bool IsWaiting(int guideId) => !IsSwitchedOff && dataRoot?.getData(guideId) is { hasComplete: false };

    /// <summary>Tells the tutorial of an event at which a guide may start.</summary>
    public static void PostNotification(string? notificationName, object? source = null, object? userInfo = null)
    {
        if (!string.IsNullOrEmpty(notificationName))
            NotificationCenter.Default.Post(notificationName, source, userInfo);
    }

    public void UpdateGuideStepStatus()
    {
        if (!IsGuiding)
            return;

        if (IsHeroAlone && Time.SinceStart - begun > PopupManager.Absence) // who has only watched may still read it
            currentGuideData?.Postpone();
        else
            currentGuideData?.UpdateStatus();
    }

    public override void CleanCacheData()
    {
        base.CleanCacheData();
        StopGuiding();
    }

    protected override GuideConfigRoot EmptyConfig => new();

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
