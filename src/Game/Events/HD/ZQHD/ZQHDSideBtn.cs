namespace EducationUI;

/// <summary>Leads from the right column to the night market's packs.</summary>
public partial class ZQHDSideBtn : EventSideButton
{
    protected override int OpenId => 310;

    protected override string? redPointKey => null;

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new ZQHDExchangeWindow(educationData.hdData10!));
}
