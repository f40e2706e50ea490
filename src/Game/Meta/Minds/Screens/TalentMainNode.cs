using EducationUI;

namespace TalentUI;

/// <summary>The two pages of the talent tab: the sects' books, and the inner arts.</summary>
// TODO: clan - the page "clan" with onClickClanTabBtn; a created or found clan leaves it for "book"
public partial class TalentMainNode
{
    private EducationNode educationNode = null!;
    private RedPointObj bookBadge = null!;
    private RedPointObj mindBadge = null!;

    public TalentTabBtn bookTabBtn => tabBtn1;

    public TalentTabBtn mindTabBtn => tabBtn2;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        bookBadge = Scope.BindBadge(RedPointKey.TalentEduTabSectBookTab, bookTabBtn.redPointStatus);
        mindBadge = Scope.BindBadge(RedPointKey.TalentEduTabMindTab, mindTabBtn.redPointStatus);
        mindTabBtn.Text = LocalizedUtils.StringForKey("门派心法");
        bookTabBtn.Text = LocalizedUtils.StringForKey("门派秘籍");
        mindTabBtn.Clicked.Add(onClickMindTabBtn);
        bookTabBtn.Clicked.Add(onClickBookTabBtn);
        bookNode.reload(educationNode);
        mindNode.reload(educationNode);
        page.Changed.Add(ShowNews);
        Scope.BindUnlock(educationNode.mainData.unlockSystemDataRoot.mindUnlockData, mindTabBtn.isLocked);
        Scope.Listen(educationNode.uiNode, it => it.tabChangeEvent += OnEduTabChange);
    }

    public void onClickMindTabBtn()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickTalentMenuMindTabNotification);
        page.SelectedPage = "mind";
    }

    public void onClickBookTabBtn() => page.SelectedPage = "book";

    /// <summary>The tab opens at the page on which something waits.</summary>
    private void OnEduTabChange(EduTab before, EduTab curTab)
    {
        if (curTab != EduTab.Talent)
            return;

        if (educationNode.needAutoChangeTab && bookBadge.isRedPoint)
            onClickBookTabBtn();
        else if (educationNode.needAutoChangeTab && mindBadge.isRedPoint)
            onClickMindTabBtn();
        ShowNews();
    }

    private void ShowNews()
    {
        if (page.SelectedPage == "mind")
            mindNode.OpenNewLocks();
    }
}
