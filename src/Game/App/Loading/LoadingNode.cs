/*
 * Drives the loading as a state machine made of loadingStep and loadingStatus. UpdateStep runs
 * each frame: it turns Begin into Waiting and calls DoLoadingStep, and it turns Complete into the
 * Begin of the next step. CompleteStep marks the end of a step and leaves the advance to the next
 * UpdateStep. AddDot runs on its own timer and draws label and bar from the same two fields,
 * unless a download is shown there.
 */
namespace LoadingUI;

/// <summary>
/// Leads from the start to the main screen, step by step. A step ends at once or when its answer arrives. Answers may arrive late
/// or twice, so they are ignored unless their step is running.
/// </summary>
public partial class LoadingNode
{
    private const int totalDot = 3;
    private const float DotTime = 0.25f;

    /// <summary>Seconds after which the player is told what he is waiting for.</summary>
    private const float Patience = 5;

    /// <summary>
    /// StepNone, StepRewardChannel and StepFinish have no text, so CompleteStep and AddDot look it
    /// up with GetValueOrDefault. The texts are also keys for LocalizedUtils.
    /// </summary>
    public static readonly Dictionary<LoadingStep, string> loadingStepDesc = new()
    {
        [LoadingStep.StepInitSDK] = "初始化SDK",
        [LoadingStep.StepLoadInitAsset] = "加载初始化资源",
        [LoadingStep.StepShowVersion] = "检查版本号",
        [LoadingStep.StepSysConfig] = "加载服务器配置",
        [LoadingStep.StepNotice] = "加载公告",
        [LoadingStep.StepLoadConfig] = "加载本地配置",
        [LoadingStep.StepInitPushSDK] = "初始化通知",
        [LoadingStep.StepNTP] = "获取服务器时间",
        [LoadingStep.StepLogin] = "登录",
        [LoadingStep.StepInitHotFix] = "检查资源更新",
        [LoadingStep.StepHotFix] = "下载资源更新",
        [LoadingStep.StepInitConfigManager] = "加载模块配置",
        [LoadingStep.StepDownloadConfig] = "下载模块配置",
        [LoadingStep.StepUserGetByServer] = "加载用户数据",
        [LoadingStep.StepCloudGetByServer] = "加载公共数据",
        [LoadingStep.StepSysLogicConfig] = "加载服务器逻辑配置",
        [LoadingStep.StepAccountBlock] = "检查账号状态",
        [LoadingStep.StepCheckGuide] = "检查引导",
        [LoadingStep.StepInitScene] = "初始化游戏场景",
        [LoadingStep.StepReplaceScene] = "切换游戏场景",
    };

    private string userId = "";
    private int currentDotIndex;
    /// <summary>
    /// Counts the calls of AddDot while the current step waits; times DotTime, that is the waiting
    /// time in seconds.
    /// </summary>
    private int dotsInStep;
    private double stepBegan;

    /// <summary>Raised at the end of a step, with its duration in seconds.</summary>
    public static event Action<LoadingStep, double>? StepEnded;

    /// <summary>Set by the login window before it restarts the loading.</summary>
    public static LoadingLoginType LoadingLoginType { get; set; }

    public LoadingStep loadingStep { get; private set; }

    /// <summary>
    /// The default is LoadingStepBegin, the enum's zero value, so the first UpdateStep can call
    /// DoLoadingStep without any preparation.
    /// </summary>
    public LoadingStepStatus loadingStatus { get; private set; }

    /// <summary>Called by its window; a preview only shows the screen.</summary>
    public void start()
    {
        LogUtils.PropertyTestLog("Profile LoadingNode start");
        Subscribe();
        var number = UserDefaults.IntegerFromUserDefaults("orderId");
        // A positive orderId takes precedence over the stored userId. If both are missing, the
        // button stays as it is until StepLogin ends.
        ShowUserId(number > 0 ? $"{number}" : UserDefaults.StringFromUserDefaults("userId"));
        HttpConfig.language = LanguageUtils.GetCurrentLanguage();
        AddDot();
        UITimers.Add(DotTime, 0, AddDot);
        UITimers.AddFrame(UpdateStep);
    }

    public override void Dispose()
    {
        if (IsDisposed)
            return;

        // The timers exist only after start, and UpdateStep stands for all of them here.
        if (UITimers.Has(UpdateStep))
        {
            UITimers.Remove(UpdateStep);
            UITimers.Remove(AddDot);
            UITimers.Remove(DoLoadingStep);
        }

        base.Dispose();
    }

    private void UpdateStep()
    {
        if (loadingStatus == LoadingStepStatus.LoadingStepComplete)
        {
            StepEnded?.Invoke(loadingStep, Time.SinceStart - stepBegan);
            // The enum has no 17: StepSysLogicConfig is 16 and StepAccountBlock is 18, so adding 1
            // would lead to a step without a name.
            loadingStep = loadingStep == LoadingStep.StepSysLogicConfig ? LoadingStep.StepAccountBlock : loadingStep + 1;
            loadingStatus = LoadingStepStatus.LoadingStepBegin;
        }

        // No else: the next step begins in the same frame in which the last one is closed.
        if (loadingStatus == LoadingStepStatus.LoadingStepBegin)
        {
            // Has to be set before DoLoadingStep. A step may complete during that call, and
            // setting Waiting afterwards would overwrite its Complete and stop the loading.
            loadingStatus = LoadingStepStatus.LoadingStepWaiting;
            (stepBegan, dotsInStep) = (Time.SinceStart, 0);
            DoLoadingStep();
        }
    }

    private void CompleteStep()
    {
        loadingStatus = LoadingStepStatus.LoadingStepComplete;
        if (UserDefaults.StringFromUserDefaults("userHashId") is { Length: > 0 } hash)
            adapterNode.userIdLabel.Text = hash;
        if (loadingStep is > LoadingStep.StepNone and < LoadingStep.StepFinish)
            StatManager.gt_game_init((int)loadingStep, loadingStepDesc.GetValueOrDefault(loadingStep), 0);
        retryOffer?.CloseBtnEvent(); // the step has succeeded without his retry
        if (loadingStep == LoadingStep.StepLogin)
            ShowUserId(AccountDataHandler.Instance.dataRoot.userId);
    }

    /// <summary>
    /// For answers from outside: a second one finds the status Complete or another step running,
    /// and changes nothing.
    /// </summary>
    private void CompleteStep(LoadingStep step)
    {
        if (loadingStep == step && loadingStatus == LoadingStepStatus.LoadingStepWaiting)
            CompleteStep();
    }

    private bool IsAt(LoadingStep step) => loadingStep == step;

    private void AddDot()
    {
        if (showsDownload)
            return;

        // Goes 1, 2, 3, 0 and round again, so the text ends in at most three dots.
        currentDotIndex = (currentDotIndex + 1) % (totalDot + 1);
        // The share counts steps, not time: StepHotFix gives 11 / 23, about 48 percent.
        var share = (int)loadingStep / (float)LoadingStep.StepFinish;
        var text = LocalizedUtils.Format("加载中({0})", FloatConvert.rateString(share));
        // The counter rises only while the step waits. 20 calls make exactly 5 seconds, which is
        // not yet more than Patience, so the text changes at the 21st.
        if (loadingStatus == LoadingStepStatus.LoadingStepWaiting && ++dotsInStep * DotTime > Patience)
            text = LocalizedUtils.Format("正在{0}，请稍候", LocalizedUtils.StringForKey(loadingStepDesc.GetValueOrDefault(loadingStep, "连接服务器")));
        adapterNode.loadingProgressLabel.Text = text + new string('.', currentDotIndex);
        adapterNode.loadingProgressBar.AnimateTo(share * 100, DotTime);
    }

    private void ShowUserId(string? id)
    {
        if (string.IsNullOrEmpty(id))
            return;

        userId = id;
        var button = adapterNode.userIdButton;
        // A visible button already has its handler, and adding it again would copy twice. The new
        // id is stored above, so a later click copies that one.
        if (button.Visible)
            return;

        button.Visible = true;
        button.Clicked.Add(CopyUserId);
        button.Text = LocalizedUtils.StringForKey("点击复制用户Id");
    }

    private void CopyUserId()
    {
        Device.Clipboard = userId;
        adapterNode.userIdButton.Text = LocalizedUtils.StringForKey("用户id已复制");
    }

    private void OnPause(bool paused)
    {
        if (paused)
            Touchable = true;
    }
}
