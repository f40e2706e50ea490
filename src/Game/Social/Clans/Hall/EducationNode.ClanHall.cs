namespace EducationUI;

/// <summary>Opens the clan's screens from anywhere on the main screen.</summary>
public partial class EducationNode
{
    /// <summary>Opens the page for searching or founding a clan.</summary>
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
