/*
 * Ties the side button to the shared badge key and unlock condition of all events; a click opens
 * the list.
 */
namespace EducationUI;

/// <summary>Leads to the list of live events.</summary>
public partial class HDSideBtn : SideButton
{
    protected override string redPointKey => RedPointKey.HDSideBtn;

    protected override UnlockSystemData? unlockData => educationData.hdUnlockSystemData;

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new HDListWindow());
}
