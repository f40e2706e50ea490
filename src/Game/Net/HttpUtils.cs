namespace Game.Net;

/// <summary>
/// All calls to the server, with one object for each kind. A caller fills it, sends it and listens to its two events;
/// everybody who listens gets every answer.
/// </summary>
public sealed partial class HttpUtils : Singleton<HttpUtils>
{
    private static readonly string XXTeaKey = Settings.Text("systemConfigKey");

    /// <summary>The game can't start without these, so the player is asked to try again.</summary>
    private static readonly HashSet<string> StartCalls =
        [NTPHttp.Time, SysConfigHttp.SysConfig, NoticeHttp.Notice, AccountHttp.Login, AccountHttp.Bind, UserHttp.Get, UserHttp.Set];

    private readonly Dictionary<HttpRequest, SimpleAlertWindow> retryOffers = [];

    /// <summary>Raised when the server's address has changed.</summary>
    public static event Action? changeUrlEvent;

    public event Action<SysConfig>? sysConfigRequestSuccEvent;

    /// <summary>Default values until the server has sent its own.</summary>
    public SysConfig sys { get; private set; } = null!;

    /// <summary>Null if the text can't be read.</summary>
    public static T? DeserializeObject<T>(string text) where T : class =>
        XXTEA.Decrypt(text, XXTeaKey) is { } json ? JsonParse.DeserializeObject<T>(json) : null;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (HttpManager.Instance is { } manager)
        {
            manager.requestFailEvent += Instance_RequestFailEvent;
            manager.requestSuccEvent += WithdrawRetryOffer;
        }

        sys = new SysConfig();
        sys.initialize(null);
        sysConfigRequest.isConstUrl = true; // its answer has the addresses of the other calls, but not its own
        sysConfigRequest.requestSuccEvent += SysConfigRequest_RequestSuccEvent;
    }

    protected override void OnDestroyed()
    {
        changeUrlEvent = null;
        base.OnDestroyed();
    }

    /// <summary>Closes the question whether to try again if the call has been repeated meanwhile, as happens with that for the time.</summary>
    private void WithdrawRetryOffer(HttpRequest request)
    {
        if (retryOffers.Remove(request, out var offer) && offer.IsShowing)
            offer.CloseBtnEvent();
    }

    private void Instance_RequestFailEvent(HttpRequest request)
    {
        if (!StartCalls.Contains(request.tag) || !request.responseParam.isUnknown || request.responseParam.errno == HttpErrorNo.None)
            return;

        if (retryOffers.GetValueOrDefault(request) is { IsShowing: true })
            return;

        Action retry = request.responseParam.NeedsLogin ? PopupManager.Instance.ReloadLoadingScene : request.request;
        PopupManager.Instance.ShowWindow(retryOffers[request] = new SimpleAlertWindow(
            LocalizedUtils.StringForKey("提示"), LocalizedUtils.StringForKey("与游戏的连接中断了，请重试"), SimpleAlertWindowType.OnlyOkBtn, retry,
            okBtnTitle: LocalizedUtils.StringForKey("好的"))
        {
            closeCallBack = () => retryOffers.Remove(request),
        });
    }

    private void SysConfigRequest_RequestSuccEvent(HttpRequest request)
    {
        sys.initialize(DeserializeObject<Dictionary<string, object?>>(sysConfigRequest.answer.Data?.Json ?? ""));
        if (sys.curUrl is { } url && !HttpConfig.IsRemote)
        {
            HttpConfig.BaseLogicUrl = url.logicUrl ?? HttpConfig.BaseLogicUrl;
            HttpConfig.BaseCloudUrl = url.cloudUrl ?? HttpConfig.BaseCloudUrl;
            HttpConfig.BaseAuthUrl = url.authUrl ?? HttpConfig.BaseAuthUrl;
            HttpConfig.BaseCDNUrl = url.cdnUrl ?? HttpConfig.BaseCDNUrl;
            HotfixUrlConfig.CdnUrl = UrlUtils.CdnUrl = HttpConfig.BaseCDNUrl;
            changeUrlEvent?.Invoke();
        }

        FileUtils.Instance.resVersion = sys.defaultResVersion;
        FileUtils.Instance.enableHotUpdate = sys.enableHotUpdate;
        sysConfigRequestSuccEvent?.Invoke(sys);
        Log.Info($"sysconfig change logicUrl: {HttpConfig.BaseLogicUrl}");
    }
}
