/*
 * Performs the action of the current loading step. DoLoadingStep switches on loadingStep: short
 * work completes the step at once, requests leave that to the handlers of their answers, and
 * longer reading leaves it to a routine. Calling it again repeats the current step, which the
 * retry windows and timers rely on. A case whose condition fails falls to the default branch,
 * which passes over the step.
 */
using System.Collections;

namespace LoadingUI;

/// <summary>The actions of the steps.</summary>
public partial class LoadingNode
{
    private static HttpUtils Http => HttpUtils.Instance;

    private void DoLoadingStep()
    {
        LogUtils.PropertyTestLog($"Profile LoadingNode DoLoadingStep step: {loadingStep}");
        switch (loadingStep)
        {
            case LoadingStep.StepInitSDK:
                InitServices();
                CompleteStep();
                break;
            case LoadingStep.StepLoadInitAsset:
                SettingManager.Instance.AddCommonPackage();
                Global.Instance.CreateNetworkLoadingNode();
                Global.Instance.CreateLocusAnimationNode();
                // Reading starts this early so that it can go on while later steps wait for the
                // network; ReadFirstMoment waits for the rest.
                FirstMoment.Begin();
                NTPManager.Instance.canRetry = true;
                CompleteStep();
                break;
            case LoadingStep.StepShowVersion:
                adapterNode.versionLabel.Text = $"v{Device.AppVersion}";
                CompleteStep();
                break;
            case LoadingStep.StepSysConfig:
                Http.sysConfigRequest.request();
                break;
            case LoadingStep.StepNotice:
                Http.noticeRequest.request();
                break;
            // Without updates the configuration is read here. With them this condition fails, the
            // default branch passes on, and StepInitConfigManager reads it instead. The two
            // conditions are opposites and should be changed together.
            case LoadingStep.StepLoadConfig when !Http.sys.enableHotUpdate:
                UsePackagedContent();
                CoroutineUtils.Instance.StartRoutine(LoadConfigs());
                break;
            case LoadingStep.StepInitPushSDK:
                ChannelManager.Instance.InitPushSDK();
                CompleteStep();
                break;
            // A time that is already valid needs no request; otherwise OnTime completes the step.
            case LoadingStep.StepNTP when NTPManager.Instance.isEffective:
                CompleteStep();
                break;
            case LoadingStep.StepNTP:
                NTPManager.Instance.synchronizeTime();
                break;
            case LoadingStep.StepLogin:
                Login();
                break;
            case LoadingStep.StepInitHotFix:
                InitHotFix();
                CompleteStep();
                break;
            // If either condition is false, the step is passed over without an update run.
            case LoadingStep.StepHotFix when Http.sys.enableHotUpdate && FileUtils.Instance.getResVersionSucc:
                HotfixManager.Instance.StartHotfixProcedure();
                break;
            case LoadingStep.StepInitConfigManager when Http.sys.enableHotUpdate:
                CoroutineUtils.Instance.StartRoutine(LoadConfigs());
                break;
            case LoadingStep.StepUserGetByServer:
                Http.userGetRequest.request();
                break;
            case LoadingStep.StepCloudGetByServer:
                Http.cloudUserGetRequest.request();
                break;
            case LoadingStep.StepSysLogicConfig:
                Http.sysLogicConfigRequest.request();
                break;
            case LoadingStep.StepAccountBlock:
                Http.accountBlockRequest.request();
                break;
            case LoadingStep.StepRewardChannel:
                Http.rewardChannelRequest.request();
                break;
            case LoadingStep.StepInitScene:
                UserDefaults.SetIntegerToUserDefaults(0, "maintainEndTime");
                CoroutineUtils.Instance.StartRoutine(ReadFirstMoment());
                break;
            case LoadingStep.StepReplaceScene:
                Global.Instance.LoadNewScene(SceneName.Education);
                break;
            // Needs its own case, as the default branch would try to complete the last step.
            case LoadingStep.StepFinish:
                break;
            default:
                CompleteStep();
                break;
        }
    }

    private static void InitServices()
    {
        UrlUtils.InitServerUrl();
        Global.Instance.UnloadUnusedAssets(null);
        SettingManager.Instance.Initialize();
        ChannelManager.Instance.InitStatSDK();
        SettingManager.Instance.StartServices();
        Global.Instance.resetMultiTouch();
        DeviceUtils.InitInfo();
        Global.Instance.removeAllUpdateTime();
    }

    private IEnumerator LoadConfigs()
    {
        // Two steps use this routine, and reading takes several frames, so the step to complete is
        // noted at the beginning.
        var step = loadingStep;
        // Changed files require everything to be read again; otherwise Run skips the modules that
        // are already loaded.
        yield return StoredUpdate.Instance.HasChanged ? ChangedContent.ReadAnew() : ConfigLoading.Run();
        CacheManager.Instance.cacheTextAssets.Clear();
        // The step also waits for the statistics SDK, even if reading ends sooner.
        while (!ChannelManager.isStatSDKStarted)
            yield return null;
        CompleteStep(step);
    }

    private IEnumerator ReadFirstMoment()
    {
        yield return FirstMoment.Read();
        // Completed before HandOver, which waits for the main scene. In the other order the scene
        // would wait for this step and this routine for the scene.
        CompleteStep(LoadingStep.StepInitScene);
        yield return FirstMoment.HandOver();
    }

    private void Login()
    {
        var handler = AccountDataHandler.Instance;
        // Reloaded before dataRoot is used, so that the login starts from the stored account.
        handler.ReloadUserData(null, null);
        var account = handler.dataRoot;
        account.Listen();
        Scope.Fresh(account).Listen(account, it =>
        {
            it.loginFinishAction += LoginFinish;
            it.thirdPartyLogoutSuccEvent += AwaitNextLogin;
        });
        StoreManager.Instance.Initialize(ShopProductDataHandler.Instance.iapProductConfigs);
        // With a login window and the type Game, the step completes without starting a login. In
        // the other two cases LoginFinish completes it.
        if (!Http.sys.needLoginWindow)
            account.loginStart();
        else if (LoadingLoginType == LoadingLoginType.Game)
            CompleteStep();
        else
            account.loginStartByUserName();
    }

    private void LoginFinish(bool result, bool isRealNameVerified, bool isAdult)
    {
        if (!IsAt(LoadingStep.StepLogin))
            return;

        var account = AccountDataHandler.Instance.dataRoot;
        StatManager.gt_set_userId(account.userId, DataTimeConvert.timestampDefaultForamt(account.registerTime));
        StatManager.gt_game_login(1, account.userId);
        CompleteStep(LoadingStep.StepLogin);
    }

    /// <summary>
    /// Only sets the state and starts no login, so that LoginFinish passes its step check when the
    /// next one ends.
    /// </summary>
    private void AwaitNextLogin() => (loadingStep, loadingStatus) = (LoadingStep.StepLogin, LoadingStepStatus.LoadingStepWaiting);
}
