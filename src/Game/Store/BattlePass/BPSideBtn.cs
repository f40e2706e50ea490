namespace EducationUI;

/// <summary>The pass.</summary>
// TODO: battle pass - its window
public partial class BPSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.battlePassData;

    protected override string? redPointKey => RedPointKey.BattlePassSideBtn;
}
