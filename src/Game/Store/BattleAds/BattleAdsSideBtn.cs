namespace EducationUI;

/// <summary>Boosts for the battle.</summary>
// TODO: battle boosts - its window
public partial class BattleAdsSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.battleAdsUnlockData;

    protected override string? redPointKey => RedPointKey.BattleAds;
}
