/*
 * Takes the outcome of the calls that the loading steps make and decides whether loading goes on.
 * Subscribe ties the outcomes to handlers; DoLoadingStep sends a call, and its handler completes
 * the step, opens a window or has the step repeated. While a window waits for the player the step
 * stays current, which is why a retry needs no more than another DoLoadingStep. Many handlers
 * check IsAt first, so that a late answer can't complete a different step.
 */
namespace LoadingUI;

/// <summary>Handles the server's answers.</summary>
public partial class LoadingNode
{
    /// <summary>
    /// With this status OnAskAgain skips the automatic tries and asks the player at once.
    /// </summary>
    private const int UnknownDevice = -106;

    /// <summary>Seconds between two automatic tries, and their number before the player is asked.</summary>
    private const float RetryDelay = 1;

    private const int Tries = 3;

    /// <summary>
    /// Shared by the account block and reward channel steps. It returns to zero on success and
    /// before the player is asked, so each step and each manual retry has the full number of tries.
    /// </summary>
    private int failures;
    private SimpleAlertWindow? retryOffer;

    private void Subscribe()
    {
        Scope.Listen(Global.Instance, it => it.OnPause += OnPause);
        Scope.Listen(NTPManager.Instance, it =>
        {
            it.synchronizeSuccEvent += OnTime;
            it.synchronizeFailEvent += OnNoTime;
        });
        Scope.Listen(Http, it => it.sysConfigRequestSuccEvent += OnSysConfig);
        Scope.Listen(Http.sysConfigRequest, it => it.requestFailEvent += OnRefused);
        Scope.Listen(Http.accountLoginRequest, it => it.requestFailEvent += OnRefused);
        Scope.HearCall(Http.noticeRequest, OnNotice, OnNoticeRefused);
        Scope.HearCall(Http.userGetRequest, OnUser, OnUserRefused);
        Scope.HearCall(Http.cloudUserGetRequest, OnCloud, OnRefused);
        Scope.HearCall(Http.sysLogicConfigRequest, OnSysLogicConfig, OnNoSysLogicConfig);
        Scope.HearCall(Http.accountBlockRequest, OnAccountBlock, OnAskAgain);
        Scope.HearCall(Http.rewardChannelRequest, OnRewardChannel, OnAskAgain);
        Scope.Defer(StopHotFix);
    }

    private void OnTime() => CompleteStep(LoadingStep.StepNTP);

    /// <summary>The time is requested again automatically, but the player is told what he is waiting for.</summary>
    private void OnNoTime()
    {
        // This may be reported repeatedly, so no further alert is opened while one is on top.
        if (IsAt(LoadingStep.StepNTP) && PopupManager.Instance.GetTopWindow() is not SimpleAlertWindow)
            OfferRetry(null);
    }

    private void OnSysConfig(SysConfig config)
    {
        // Set before the step completes, so that the steps after it already find the download
        // address.
        FileUtils.Instance.SetCloudPath(HttpConfig.getUrl(ServerType.CDN));
        CompleteStep(LoadingStep.StepSysConfig);
    }

    private void OnNotice(HttpRequest request)
    {
        if (!IsAt(LoadingStep.StepNotice))
            return;

        var notice = Http.noticeRequest.answer.Data;
        // Missing data, another status and an empty text all mean that there is nothing to show.
        if (notice is not { Status: ServerNoticeType.notice, Notice: not "" })
        {
            CompleteStep();
            return;
        }

        // The step is completed by the window's callback, so loading waits until the notice is
        // dealt with.
        PopupManager.Instance.ShowWindow(new NoticeWindow(
            TitleOf(notice.Title), LocalizedUtils.StringForKey(notice.Notice), () => CompleteStep(LoadingStep.StepNotice)));
    }

    /// <summary>
    /// Maintenance is recognised by the answer's data and tested first; the other cases go by
    /// status. Only the last case offers to repeat the step, since a closed server or an outdated
    /// game would refuse the same call again.
    /// </summary>
    private void OnNoticeRefused(HttpRequest request)
    {
        if (request.responseParam.isUnknown)
            return;

        var popups = PopupManager.Instance;
        var message = request.responseParam.message;
        if (Http.noticeRequest.answer.Data is { Status: ServerNoticeType.maintain } notice)
        {
            popups.ShowWindow(
                new MaintainWindow(TitleOf(notice.Title), Global.MaintenanceText(notice.Content, notice.Version), notice.Endtime));
        }
        else if (request.responseParam.status == NoticeHttp.Closed)
        {
            popups.ShowWindow(new SimpleAlertWindow(
                TitleOf(null), LocalizedUtils.StringForKey(message), SimpleAlertWindowType.OnlyOkBtn, Global.Instance.quitApplication,
                okBtnTitle: LocalizedUtils.StringForKey("好的")));
        }
        else if (request.responseParam.status == NoticeHttp.UpdateNeeded)
        {
            popups.ShowWindow(new SimpleAlertWindow(
                LocalizedUtils.StringForKey("更新提醒"), LocalizedUtils.StringForKey("请更新到最新版本。商店可能会稍后才提供更新"),
                SimpleAlertWindowType.OnlyOkBtn, () => Pages.Open(UrlUtils.GetAppUrl()), okBtnTitle: LocalizedUtils.StringForKey("前往更新"))
            {
                // Opening the store page doesn't update the running game, so the alert stays.
                stayAfterConfirmEvent = true,
            });
        }
        else
        {
            OfferRetry(message);
        }
    }

    private void OnUser(HttpRequest request)
    {
        if (!IsAt(LoadingStep.StepUserGetByServer))
            return;

        // The save arrives as compressed text that holds a JSON object of tables by name.
        var json = StringConvert.GZipDecompressString(Http.userGetRequest.answer.Data?.Json);
        if (JsonParse.DeserializeObject<Dictionary<string, object?>>(json) is not { } saved)
        {
            OfferRetry(null); // a game without its save would soon be saved over it
            return;
        }

        // The local progress must be loaded first, because the fork check compares it with the
        // server's copy.
        PackDataHandler.Instance.ReloadUserData(null, null);
        if (ServerCopy.IsForked(PackDataHandler.Instance.dataRoot, saved))
            AskWhichGoesOn(PackDataHandler.Instance.dataRoot, saved);
        else
            GoOnWith(saved);
    }

    /// <summary>
    /// Null stands for an account without a save on the server. The data is reloaded before
    /// packing, since packing saves the tables of the handlers.
    /// </summary>
    private void GoOnWith(Dictionary<string, object?>? saved)
    {
        SettingManager.Instance.ReloadGameData(saved);
        PackForServer(saved);
        CompleteStep();
    }

    /// <summary>
    /// Loading stands still until one button is pressed. The text sets the stage and time of both
    /// copies side by side: the first pair comes from the server's copy, the second from this
    /// device.
    /// </summary>
    private void AskWhichGoesOn(PackData pack, Dictionary<string, object?> saved)
    {
        var chapters = ChapterDataHandler.Instance;
        var facts = LocalizedUtils.Format(
            "您在别处也玩过，而本机有一段进度没能上传到这个服务器。只能继续其中一份。\n别处：第{0}关，{1}\n本机：第{2}关，{3}",
            StageOf(saved.dictionaryValue(chapters.tableName!)), When(ServerCopy.ChangeTime(saved)), StageOf(ServerCopy.Own(pack, chapters)), When(pack.timestamp));
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            TitleOf(null), facts, SimpleAlertWindowType.ConfirmBtn, () => GoOn(here: true), () => GoOn(here: false),
            LocalizedUtils.StringForKey("继续本机的"), LocalizedUtils.StringForKey("继续别处的")));

        void GoOn(bool here)
        {
            // Must come before GoOnWith, which loads from the same dictionary whichever copy was
            // chosen.
            ServerCopy.Prefer(here, pack, saved);
            GoOnWith(saved);
        }

        // A chapter table with data, then "1", then maxStage 12 gives 12.
        static int StageOf(Dictionary<string, object?>? chapter) => chapter.dictionaryValue("data").dictionaryValue("1").intValue("maxStage");

        static string When(double time) => DataTimeConvert.timestampDefaultForamt((int)time);
    }

    private void OnUserRefused(HttpRequest request)
    {
        if (!IsAt(LoadingStep.StepUserGetByServer) || request.responseParam.isUnknown)
            return;

        // A missing save is the normal case for a new account and no failure; any other status
        // offers a retry.
        if (request.responseParam.status != AccountRules.NoSave)
        {
            OfferRetry(request.responseParam.message);
            return;
        }

        GoOnWith(null);
        // Sent after GoOnWith, which has by then attached the pack actions and saved the tables
        // that the server lacks.
        Http.userSetRequest.request();
    }

    /// <summary>
    /// Texts that are saved before the main screen exists are kept for it. Among them are tables that an older game kept on this device alone.
    /// </summary>
    private static void PackForServer(Dictionary<string, object?>? saved)
    {
        foreach (var handler in ModuleManager.Instance.moduleDatas.Values)
        {
            if (handler.handleDataType != HandleDataType.PackToSvr)
                continue;

            // Removed before it is added, so that passing through loading again in the same run
            // doesn't leave two subscriptions and pack each table twice.
            handler.packAction -= Global.Instance.packValue;
            handler.packAction += Global.Instance.packValue;
            // Saves a table only if the server's copy lacks it and this device has it stored. A
            // table present in both is left alone, as it has just been reloaded.
            if (handler.tableName is { } table && saved.dictionaryValue(table) == null && DatabaseManager.Instance.GetStored(table) != null)
                handler.SaveCacheData();
        }
    }

    private void OnCloud(HttpRequest request)
    {
        if (!IsAt(LoadingStep.StepCloudGetByServer))
            return;

        SettingManager.Instance.ReloadCloudData(
            JsonParse.DeserializeObject<Dictionary<string, object?>>(Http.cloudUserGetRequest.answer.Data?.Json));
        CompleteStep();
    }

    private void OnSysLogicConfig(HttpRequest request)
    {
        // The answer is applied whatever step is current; only completing is tied to the step.
        if (SysLogicDataHandler.Instance.dataRoot is { } root)
        {
            root.reload(JsonParse.DeserializeObject<Dictionary<string, object?>>(Http.sysLogicConfigRequest.answer.Data?.Json));
            SysLogicDataHandler.Instance.SaveCacheData();
        }

        CompleteStep(LoadingStep.StepSysLogicConfig);
    }

    /// <summary>
    /// A refusal completes the step too, so loading goes on with the values already there.
    /// </summary>
    private void OnNoSysLogicConfig(HttpRequest request) => CompleteStep(LoadingStep.StepSysLogicConfig);

    private void OnAccountBlock(HttpRequest request)
    {
        if (!IsAt(LoadingStep.StepAccountBlock))
            return;

        failures = 0;
        var isBlock = AccountDataHandler.Instance.dataRoot.isBlock = Http.accountBlockRequest.answer.IsBlock;
        // For a blocked account the step is not completed, so loading ends at this window.
        if (isBlock)
            CheatUtils.PopupBlockWindow(request.responseParam.message);
        else
            CompleteStep();
    }

    private void OnRewardChannel(HttpRequest request)
    {
        if (!IsAt(LoadingStep.StepRewardChannel))
            return;

        // An answer without data keeps the present channels and still completes the step.
        failures = 0;
        if (Http.rewardChannelRequest.answer.Data is { } channels)
            RewardChannelDataHandler.Instance.dataRoot.reloadDataByModel(channels);
        CompleteStep();
    }

    /// <summary>Repeats calls that the player knows nothing of, up to a limit.</summary>
    private void OnAskAgain(HttpRequest request)
    {
        // Serves two requests, so the step to check follows from the one that failed.
        if (!IsAt(request == Http.accountBlockRequest ? LoadingStep.StepAccountBlock : LoadingStep.StepRewardChannel))
            return;

        // With three tries, failures 1 and 2 each repeat the step after a second, and the third
        // opens the window.
        if (++failures < Tries && request.responseParam.status != UnknownDevice)
        {
            UITimers.Add(RetryDelay, 1, DoLoadingStep);
            return;
        }

        failures = 0;
        // If the login is no longer accepted, repeating the call would be refused again, so the
        // retry button reloads the loading scene instead.
        OfferRetry(request.responseParam.message, request.responseParam.NeedsLogin ? PopupManager.Instance.ReloadLoadingScene : null);
    }

    /// <summary>Called when the server's answer is unusable. Without any answer, the call itself asks the player.</summary>
    private void OnRefused(HttpRequest request)
    {
        // Subscribed to three requests: what is neither the system configuration nor the login is
        // the cloud data.
        var step = request == Http.sysConfigRequest ? LoadingStep.StepSysConfig
            : request == Http.accountLoginRequest ? LoadingStep.StepLogin
            : LoadingStep.StepCloudGetByServer;
        // In the login window the player tries again himself.
        if (!IsAt(step) || request.responseParam.isUnknown || PopupManager.Instance.GetTopWindow() is LoginWindow)
            return;

        // The same ID would be refused again, so a plain retry is not offered here.
        if (request.responseParam.status == AccountRules.IdIsTaken)
            OfferNewId();
        else
            OfferRetry(request.responseParam.message);
    }

    private static void OfferNewId() => PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
        TitleOf(null), LocalizedUtils.StringForKey("这个服务器上，您的编号已被其他设备使用。\n要带着本机的进度，以新编号继续游戏吗？"),
        SimpleAlertWindowType.ConfirmBtn, AccountDataHandler.Instance.dataRoot.registerStart, Global.Instance.quitApplication,
        LocalizedUtils.StringForKey("以新编号继续"), LocalizedUtils.StringForKey("退出游戏")));

    /// <param name="retry">Null repeats the step.</param>
    private void OfferRetry(string? message, Action? retry = null) => PopupManager.Instance.ShowWindow(retryOffer = new SimpleAlertWindow(
        TitleOf(null), LocalizedUtils.StringForKey(string.IsNullOrEmpty(message) ? "网络连接失败，请检查网络后重试。" : message),
        SimpleAlertWindowType.ConfirmBtn, retry ?? DoLoadingStep, Global.Instance.quitApplication,
        LocalizedUtils.StringForKey("重试"), LocalizedUtils.StringForKey("退出游戏"))
    {
        // Lets go of the window once it is closed.
        closeCallBack = () => retryOffer = null,
    });

    private static string TitleOf(string? title) => LocalizedUtils.StringForKey(string.IsNullOrEmpty(title) ? "提示" : title);
}
