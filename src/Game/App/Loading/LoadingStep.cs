namespace Game.App;

/// <summary>The steps between the start and the main screen, in this order. Statistics use their numbers.</summary>
public enum LoadingStep
{
    StepNone = 0,
    StepInitSDK = 1,
    StepLoadInitAsset = 2,
    StepShowVersion = 3,
    StepSysConfig = 4,
    StepNotice = 5,
    StepLoadConfig = 6,
    StepInitPushSDK = 7,
    StepNTP = 8,
    StepLogin = 9,
    StepInitHotFix = 10,
    StepHotFix = 11,
    StepInitConfigManager = 12,
    StepDownloadConfig = 13,
    StepUserGetByServer = 14,
    StepCloudGetByServer = 15,
    StepSysLogicConfig = 16,
    StepAccountBlock = 18,
    StepRewardChannel = 19,
    StepCheckGuide = 20,
    StepInitScene = 21,
    StepReplaceScene = 22,
    StepFinish = 23,
}

public enum LoadingStepStatus { LoadingStepBegin, LoadingStepWaiting, LoadingStepComplete }

/// <summary>How the player has logged in before the loading began.</summary>
public enum LoadingLoginType { None, Game }
