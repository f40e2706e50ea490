namespace EducationUI;

/// <summary>Battles at another speed.</summary>
// TODO: battle boosts - its window
public partial class SpeedupSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.speedupData;
}
