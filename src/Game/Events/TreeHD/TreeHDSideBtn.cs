namespace EducationUI;

/// <summary>Leads from the right column to its event.</summary>
// TODO: TreeHD - Tab is "chest" when a prize can be picked, else "store"
public partial class TreeHDSideBtn : EventSideButton
{
    protected override int OpenId => 326;
}
