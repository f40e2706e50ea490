namespace EducationUI;

/// <summary>Leads from the main screen to the feature of this folder.</summary>
// TODO: offers - seen while shouldShowEntry; a tap sets redPointedDuringThisLogin and opens BeginnersPackWindow
public partial class BeginnersPackSideBtn : SideButton;
