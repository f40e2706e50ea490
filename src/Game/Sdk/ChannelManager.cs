namespace Game.Sdk;

public enum DeepLinkStatus { Found, NotFound, Error }

/// <summary>A link that has led to the game.</summary>
/// <param name="IsDeferred">It was followed before the game was installed.</param>
public sealed record DeepLinkNews(DeepLinkStatus Status, Dictionary<string, object?> Data, bool IsDeferred = false);

/// <summary>The services of the store that the game comes from.</summary>
// TODO: channel - nothing makes or follows links yet
public sealed class ChannelManager : SingletonData<ChannelManager>
{
    public static bool isStatSDKStarted { get; private set; }

    public static bool isStatSDKInited => isStatSDKStarted && !Failures.Has("stats-start");

    public EventHandler<DeepLinkNews>? appsflyerOnDeepLinkReceived { get; set; }

    /// <summary>With JSON: what has led the player to install the game.</summary>
    public Action<string>? appsflyerOnConversionDataSuccess { get; set; }

    public Action<string>? appsflyerOnConversionDataFail { get; set; }

    public Action<string>? appsflyerOnAppOpenAttribution { get; set; }

    public Action<string>? appsflyerOnAppOpenAttributionFailure { get; set; }

    public void InitStatSDK() => isStatSDKStarted = true;

    public void InitPushSDK() { }

    public void InitAppsflyer() { }

    public void InitOrActiviteAccountSDK() { }

    public void GenerateUserInviteLink(Dictionary<string, string> parameters, GlobalController receiver) =>
        receiver.onInviteLinkGeneratedFailure("this channel makes no links");

    protected override void OnInit() { }
}
