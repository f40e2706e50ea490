namespace EducationUI;

/// <summary>Leads from the right column to its event.</summary>
public partial class BingoHDSideBtn : EventSideButton
{
    protected override int OpenId => 316;
}
