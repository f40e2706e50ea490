namespace EducationUI;

/// <summary>Leads from the right column to its event.</summary>
// TODO: lantern dice - no badge, and a tap opens ZQHDExchangeWindow
public partial class ZQHDSideBtn : EventSideButton
{
    protected override int OpenId => 310;
}
