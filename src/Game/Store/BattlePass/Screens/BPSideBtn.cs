namespace EducationUI;

/// <summary>The side button of the battle pass and the stage passes.</summary>
public partial class BPSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.battlePassData;

    protected override string? redPointKey => RedPointKey.BattlePassSideBtn;

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new BPWindow());
}
