namespace EducationUI;

/// <summary>The ways to the clan from anywhere on the main screen.</summary>
public partial class EducationNode
{
    /// <summary>The page on which a player without a clan finds or founds one.</summary>
    public void ShowClanPage()
    {
        uiNode.eduTab = EduTab.Talent;
        uiNode.talentNode.page.SelectedPage = "clan";
    }

    private bool GoToClan()
    {
        if (mainData.clanData.hasClan)
            return GoToWindow(new ClanSceneWindow(mainData.clanData));

        ShowClanPage();
        return true;
    }
}
