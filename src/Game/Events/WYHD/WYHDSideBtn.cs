namespace EducationUI;

/// <summary>Leads from the right column to its event.</summary>
public partial class WYHDSideBtn : EventSideButton
{
    protected override int OpenId => 337;
}
