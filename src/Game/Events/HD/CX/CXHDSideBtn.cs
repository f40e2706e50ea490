namespace EducationUI;

/// <summary>Leads from the right column to its event.</summary>
public partial class CXHDSideBtn : EventSideButton
{
    protected override int OpenId => 315;
}
