namespace Game.Sdk;

public enum DeepLinkStatus { Found, NotFound, Error }

/// <summary>A link with which the game was opened.</summary>
/// <param name="IsDeferred">Whether the profile was first started with it.</param>
public sealed record DeepLinkNews(DeepLinkStatus Status, Dictionary<string, object?> Data, bool IsDeferred = false);

/// <summary>
/// The services of the store that distributes the game: statistics, push messages and invitations. There is no store, so all of them stay on
/// this machine. They answer on a later frame.
/// </summary>
public sealed class ChannelManager : SingletonData<ChannelManager>
{
    private const string InstalledKey = "channel.installed";

    private bool started, inited, isNewInstall;

    /// <summary>Whether the readiness check of the statistics is over, whatever its result.</summary>
    public static bool isStatSDKStarted => Instance.started;

    public static bool isStatSDKInited => Instance.inited;

    public Action? sdkInitedEvent { get; set; }

    public EventHandler<DeepLinkNews>? appsflyerOnDeepLinkReceived { get; set; }

    /// <summary>Gets JSON about what has led the player to install the game.</summary>
    public Action<string>? appsflyerOnConversionDataSuccess { get; set; }

    public Action<string>? appsflyerOnConversionDataFail { get; set; }

    public Action<string>? appsflyerOnAppOpenAttribution { get; set; }

    public Action<string>? appsflyerOnAppOpenAttributionFailure { get; set; }

    /// <summary>Null without push messages. Nobody ever sends to it.</summary>
    public string? PushToken { get; private set; }

    public string? PushTopic { get; private set; }

    public void InitStatSDK()
    {
        if (!started)
            MainThread.Post(FinishCheck);
    }

    public void InitPushSDK()
    {
        if (inited)
            (PushToken, PushTopic) = ($"local-{Device.Id}", "tallowmere");
    }

    public void InitAppsflyer()
    {
        var startedByLink = DeepLinkSDKManager.HasWaitingLink;
        var isNew = !KeyValueStore.Player.Has(InstalledKey);
        isNewInstall = isNew && startedByLink;
        if (isNew)
            KeyValueStore.Player.Set(InstalledKey, "1");
        MainThread.Post(() =>
        {
            if (Failures.Has("attribution"))
                appsflyerOnConversionDataFail?.Invoke("the attribution service does not answer");
            else if (isNew && !startedByLink)
                appsflyerOnConversionDataSuccess?.Invoke("""{"af_status":"Organic","is_first_launch":true}""");
        });
    }

    /// <summary>Does nothing: this channel has no accounts of its own.</summary>
    public void InitOrActiviteAccountSDK() { }

    /// <summary>Called when the player has followed an invitation link.</summary>
    public void onDeepLinking(Dictionary<string, string> query)
    {
        var status = Failures.Has("attribution") ? DeepLinkStatus.Error : DeepLinkStatus.Found;
        var data = query.ToDictionary(static pair => pair.Key, static object? (pair) => pair.Value);
        appsflyerOnDeepLinkReceived?.Invoke(this, new DeepLinkNews(status, data, isNewInstall));
        isNewInstall = false;
    }

    public void GenerateUserInviteLink(Dictionary<string, string> parameters, GlobalController receiver) => MainThread.Post(() =>
    {
        if (Failures.Has("link-make"))
            receiver.onInviteLinkGeneratedFailure("the link can't be made");
        else
            receiver.onInviteLinkGenerated(new GameLink(GameLink.Invite, parameters).ToString());
    });

    protected override void OnInit() { }

    private void FinishCheck()
    {
        (started, inited) = (true, !Failures.Has("stats-start"));
        sdkInitedEvent?.Invoke();
        if (!inited)
            Log.Warning("the statistics are not ready; this run goes without them and without push");
    }
}
