using EducationUI;
using LoadingUI;
using Messages;

namespace Game.Net;

/// <summary>
/// The player's identity for the server, and his login. A new player becomes a guest without being asked; the device's id then identifies
/// him at every start.
/// </summary>
public sealed partial class AccountData : UnitSimpleData<AccountConfig>
{
    private string? user;

    /// <summary>Called after a login with its success, and with two answers that only some countries ask for.</summary>
    public Action<bool, bool, bool>? loginFinishAction { get; set; }

    public Action<bool>? registerFinishAction { get; set; }

    /// <summary>Null before the first login.</summary>
    public string? userId
    {
        get => user;
        set
        {
            if (user == value)
                return;

            user = value;
            UserDefaults.SetStringToUserDefaults(value ?? "", "userId");
        }
    }

    /// <summary>The name with which he signed up, if he did.</summary>
    [Saved] public string? userName { get; private set; }

    public string? version { get; private set; }

    /// <summary>Seconds that he has played.</summary>
    [Saved] public double usedTime { get; private set; }

    /// <summary>Seconds that he has played this version of the game.</summary>
    public double testUsedTime { get; private set; }

    public List<AccountBindData> binds { get; private set; } = null!;

    public AccountSwitchData switchData { get; private set; } = null!;

    [Saved] public int lastLoginTime { get; private set; }

    [Saved] public int registerTime { get; internal set; }

    /// <summary>When he registered, in server seconds. Until a login has told it, this is the current time.</summary>
    public int JoinTime => registerTime > 0 ? registerTime : NTPManager.Instance.time;

    /// <summary>The number by which other players find him.</summary>
    [Saved] public int orderId { get; private set; }

    [Saved] public string? tecentYunUserSig { get; private set; }

    [Saved] public string? deeplink { get; private set; }

    [Saved] public int deeplinkNextTime { get; private set; }

    /// <summary>Whether the server has locked the account.</summary>
    public bool isBlock { get; set; }

    public bool hasBindAccount => binds.Exists(static bind => bind.hasBind);

    /// <summary>The name of the account with a password that is bound to this game; null without one.</summary>
    public string? BoundName => binds.Find(static bind => bind.type == AccountBindType.Name)?.aId;

    private static string TestUsedTimeKey => StringConvert.SHA1(CommonConfig.StatTestUsedTimeKey + Device.AppVersion);

    private static HttpUtils Http => HttpUtils.Instance;

    public override void initialize()
    {
        base.initialize();
        binds = [];
        switchData = new AccountSwitchData();
    }

    /// <summary>Subscribes to the server's answers. Called once, when the server can be called.</summary>
    public void Listen()
    {
        ListenTo(Http.accountLoginRequest, OnLogin, ShowRefusal);
        ListenTo(Http.accountBindRequest, OnBind, OnBindRefused);
        ListenTo(Http.accountQueryRequest, OnQuery, OnQueryRefused);
        ListenTo(Http.accountRemoveBindRequest, OnBindRemoved, ShowFailure);
        ListenToChannels();

        static void ListenTo(HttpRequest request, OnHttpAction<HttpRequest> succ, OnHttpAction<HttpRequest> fail)
        {
            request.requestSuccEvent -= succ;
            request.requestFailEvent -= fail;
            request.requestSuccEvent += succ;
            request.requestFailEvent += fail;
        }
    }

    /// <summary>Logs in the player of this machine, or registers a new one.</summary>
    public void loginStart()
    {
        if (string.IsNullOrEmpty(userId))
            registerStart();
        else
            Http.accountLoginRequest.requestLoginByClr();
    }

    /// <summary>The same where players sign up by name: a new player is asked for his.</summary>
    public void loginStartByUserName()
    {
        if (string.IsNullOrEmpty(userId))
            PopupManager.Instance.ShowWindow(new LoginWindow(LoginWindow.Register));
        else
            loginStart(); // this machine vouches for him, so his password need not lie on it
    }

    public void loginStartByUserName(string userName, string userPwd) => Http.accountLoginRequest.requestLoginByUserName(userName, userPwd);

    public void registerStart() => Http.accountLoginRequest.requestRegister();

    public void loginStartByOpenId(string thirdParty, string openId, string token) =>
        Http.accountLoginRequest.requestLoginByOpenId(thirdParty, openId, token);

    public void regsterStartByOpenId(string thirdParty, string openId, string token) =>
        Http.accountLoginRequest.requestRegisterByOpenId(thirdParty, openId, token);

    /// <summary>The player's invitation link; a new one if the last has expired.</summary>
    public void getDeeplink(Action<string> callback, int time)
    {
        if (deeplink == null || deeplinkNextTime < time)
            Global.Instance.getDeepLink(userId ?? "", callback);
        else
            callback(deeplink);
    }

    public void setDeeplink(string link, int time)
    {
        (deeplink, deeplinkNextTime) = (link, time);
        Save();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["userId"] = userId;
        cacheData["version"] = version;
        cacheData[TestUsedTimeKey] = testUsedTime;
        cacheData["binds"] = binds.ConvertAll<object?>(static bind => bind.toCacheData());
        cacheData["switch"] = switchData.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        version = Device.AppVersion;
        switchData.reloadByConfig(config?.switchConfig!);
        isBlock = false;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        user = parameters.stringValue("userId", null);
        version = parameters.stringValue("version", Device.AppVersion);
        testUsedTime = parameters.doubleValue(TestUsedTimeKey);
        ReadBinds(parameters);
        switchData.reloadData(parameters?.GetValueOrDefault("switch") as Dictionary<string, object?>, config?.switchConfig!);
        isBlock = false;
        TellWhoPlays();
    }

    private static void ShowRefusal(HttpRequest request)
    {
        if (request.responseParam is { isUnknown: false, status: not AccountRules.OtherSaveChanged } answer)
            Toast.Show(string.IsNullOrEmpty(answer.message) ? "登录失败，请重试" : answer.message);
    }

    /// <summary>For calls that don't offer another try when there is no answer.</summary>
    private static void ShowFailure(HttpRequest request)
    {
        if (request.responseParam.isUnknown)
            Toast.Show("与游戏的连接中断了，请重试");
        else
            ShowRefusal(request);
    }

    private static void Save() => AccountDataHandler.Instance.SaveCacheData();

    private void OnLogin(HttpRequest request)
    {
        var answer = Http.accountLoginRequest.answer.Data;
        var query = Http.accountLoginRequest.body.Data;
        switch (query.Type)
        {
            case LoginType.LoginByClr:
                Enter(answer);
                break;
            case LoginType.LoginByUserName when answer.UserId == userId:
                Enter(answer);
                break;
            case LoginType.LoginByOpenId when answer.UserId == userId:
                break; // he was logged in already, and keeps his session
            default:
                var another = !string.IsNullOrEmpty(userId) && answer.UserId != userId;
                if (another && query.Type == LoginType.Register)
                    ServerCopy.MoveTo(answer.UserId); // his id was taken
                else if (another)
                {
                    if (!hasBindAccount)
                        LeaveOthers(); // a guest can't come back to his game
                    DropLocalGame();
                }

                userId = answer.UserId;
                userName = query.UserName == "" ? null : query.UserName;
                Adopt();
                if (answer.Register)
                    registerFinishAction?.Invoke(true);
                Enter(answer);
                if (another && query.Type == LoginType.LoginByOpenId)
                    StartOver();
                if (answer.Register)
                    StatManager.gt_game_register();
                break;
        }
    }

    private void Enter(AccountLoginModel answer)
    {
        HttpConfig.userToken = answer.UserToken;
        var document = JsonParse.DeserializeObject<Dictionary<string, object?>>(answer.Json);
        lastLoginTime = document.intValue("lastLoginTime");
        if (document.intValue("registerTime") is var told && (registerTime <= 0 || told < registerTime))
            registerTime = told; // a server that he has joined later doesn't make him a newcomer
        tecentYunUserSig = document.stringValue("tecentYunUserSig", null);
        version = document.stringValue("version", null);
        if (document.intValue("orderId") is var number && number != orderId)
        {
            orderId = number;
            UserDefaults.SetStringToUserDefaults($"{number}", "orderId");
        }

        ReadBinds(document);
        Save();
        KeyValueStore.Player.KeepCopy(); // without his ids nobody would find his game again
        LoadingNode.LoadingLoginType = LoadingLoginType.Game;
        loginFinishAction?.Invoke(true, false, false);
    }

    /// <summary>Switches to another player.</summary>
    private void Adopt()
    {
        usedTime = testUsedTime = 0;
        isBlock = false;
        deeplink = null;
        deeplinkNextTime = 0;
        TellWhoPlays();
    }

    private void TellWhoPlays()
    {
        HttpConfig.userId = userId ?? "";
        if (!string.IsNullOrEmpty(userId))
            DatabaseManager.Instance.setSecretSourceKey(userId);
    }

    private void DropLocalGame()
    {
        registerTime = 0;
        EducationNode.Instance?.mainData?.Leave();
        PackDataHandler.Instance.dataRoot?.Clear();
        ModuleManager.Instance.DropDB();
    }

    private void ReadBinds(Dictionary<string, object?>? document)
    {
        binds.Clear();
        foreach (var entry in document.dictListValue("binds"))
        {
            var bind = new AccountBindData();
            bind.reloadByData(entry, config?.bind!);
            binds.Add(bind);
        }
    }
}
