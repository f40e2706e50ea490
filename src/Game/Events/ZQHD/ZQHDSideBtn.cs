namespace EducationUI;

/// <summary>Leads from the main screen to the feature of this folder.</summary>
// TODO: events - when it is seen, its badge and its window
public partial class ZQHDSideBtn : SideButton;
