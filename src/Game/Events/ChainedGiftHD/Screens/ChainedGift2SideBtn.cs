namespace EducationUI;

/// <summary>Leads from the main screen to the weekly gift chain.</summary>
public partial class ChainedGift2SideBtn : SideButton
{
    protected override string redPointKey => RedPointKey.ChainedGift2SideBtn;

    protected override UnlockSystemData? unlockData => educationData.chainedGiftHD2UnlockData;

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new ChainedGiftHD2Window());
}
