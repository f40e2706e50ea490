namespace EducationUI;

/// <summary>What the hero earned while the game was closed.</summary>
// TODO: offline rewards - its window
public partial class OfflineSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.offlineUnlockData;
}
