// TODO: progression, shop and events - each feature takes its button to a file of its own and gives it what it does
namespace EducationUI;

/// <summary>What the hero earned while the game was closed.</summary>
public partial class OfflineSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationNode?.mainData.unlockSystemDataRoot.offlineUnlockData;
}

/// <summary>Boosts for the battle.</summary>
public partial class BattleAdsSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationNode?.mainData.unlockSystemDataRoot.battleAdsUnlockData;

    protected override string? redPointKey => "BattleAds";
}

/// <summary>Tasks of the day and of the week.</summary>
public partial class TaskSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationNode?.mainData.unlockSystemDataRoot.dailyTaskData;

    protected override string? redPointKey => "Task";
}

/// <summary>Battles at another speed.</summary>
public partial class SpeedupSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationNode?.mainData.unlockSystemDataRoot.speedupData;
}

/// <summary>The hero leaps over many stages.</summary>
public partial class BreakthroughSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationNode?.mainData.unlockSystemDataRoot.breakthroughUnlockData;

    protected override string? redPointKey => "Breakthrough";
}

/// <summary>The pass.</summary>
public partial class BPSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationNode?.mainData.unlockSystemDataRoot.battlePassData;

    protected override string? redPointKey => "BattlePassSideBtn";
}

/// <summary>Who is ahead.</summary>
public partial class RankBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationNode?.mainData.unlockSystemDataRoot.trial10UnlockData;
}

public partial class TreasureHubSideBtn : SideButton;

public partial class BeginnersPackSideBtn : SideButton;

public partial class ChainedGift2SideBtn : SideButton;

public partial class YLXXSideBtn : SideButton;

public partial class XTJTrialSideBtn : SideButton;

public partial class XMWCSideBtn : SideButton;

public partial class SummerHDSideBtn : SideButton;

public partial class RaceHDRankBtn : SideButton;

public partial class BlessSideBtn : SideButton;

public partial class ZQHDSideBtn : SideButton;

public partial class TreeHDSideBtn : SideButton;

public partial class TrialHDSideBtn : SideButton;

public partial class CXHDSideBtn : SideButton;

public partial class BingoHDSideBtn : SideButton;

public partial class WYHDSideBtn : SideButton;

public partial class GemGiftSideBtn : SideButton;

public partial class KFQDSideBtn : SideButton;

public partial class LoginBonusSideBtn : SideButton;

public partial class VipSideBtn : SideButton;

public partial class VipEntryBtn : SideButton;

public partial class HDSideBtn : SideButton;
