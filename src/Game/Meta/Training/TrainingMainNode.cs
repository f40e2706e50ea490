using EducationUI;

namespace TrainingUI;

/// <summary>The two pages of the training tab: training with the reset, and books.</summary>
public partial class TrainingMainNode
{
    private const int BookPage = 1;

    private EducationNode educationNode = null!;
    private int prevTab;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        bookNode.reload(educationNode);
        trainingNode.reload(educationNode);
        bookTabBtn.reload(educationNode);
        trainingTabBtn.reload(educationNode);
        tab.Changed.Add(onTabChange);
        Scope.Listen(educationNode.uiNode, it => it.tabChangeEvent += onEduTabChange);
    }

    private void onTabChange()
    {
        if (tab.SelectedIndex == prevTab)
            return;

        if (prevTab == BookPage)
            bookNode.viewAllBook();
        else
            ViewWeapons();

        prevTab = tab.SelectedIndex;
        if (prevTab != BookPage)
            return;

        GuideDataHandler.PostNotification(GuideNotification.ClickTalentBookTabNotification);
        bookNode.onView();
    }

    /// <summary>Opens the training tab on a page with a red point.</summary>
    private void onEduTabChange(EduTab before, EduTab curTab)
    {
        if (curTab != EduTab.Training || !educationNode.needAutoChangeTab)
            return;

        ViewWeapons();
        if (trainingTabBtn.redPointObj.isRedPoint)
            tab.SelectedPage = "training";
        else if (bookTabBtn.redPointObj.isRedPoint)
            tab.SelectedPage = "book";
    }

    private void ViewWeapons()
    {
        foreach (var weapon in educationNode.mainData.weaponDataRoot!.dataList)
            educationNode.mainData.viewWeapon(weapon);
    }
}

/// <summary>The first page: the trainings and the reset.</summary>
public partial class TrainingPageNode
{
    public void reload(EducationNode educationNode)
    {
        resetNode.reload(educationNode);
        trainingNode.reload(educationNode);
    }
}

public partial class TrainingTabBtn
{
    public RedPointObj redPointObj { get; private set; } = null!;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        redPointObj = Scope.BindBadge(RedPointKey.TrainingEduTabTrainingTab, redPointStatus);
    }
}
