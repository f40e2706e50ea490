/*
 * Switches the talent tab between the pages "book", "mind" and "clan". The tab buttons set
 * page.SelectedPage, whose change runs ShowNews to refresh the page now in view; OnEduTabChange
 * may pick another page when the main tab changes, and then runs ShowNews too. The book and mind
 * pages are loaded once in reload, while the clan page is loaded only when a player without a clan
 * looks at it and is cleared otherwise.
 */
using EducationUI;

namespace TalentUI;

/// <summary>The talent tab: the sects' books, the inner arts, and the way to the clan.</summary>
public partial class TalentMainNode
{
    private EducationNode educationNode = null!;
    private RedPointObj bookBadge = null!;
    private RedPointObj mindBadge = null!;

    public TalentTabBtn bookTabBtn => tabBtn1;

    public TalentTabBtn mindTabBtn => tabBtn2;

    public TalentTabBtn clanTabBtn => tabBtn3;

    private ClanData OwnClan => educationNode.mainData.clanData;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        // These two badges are kept because OnEduTabChange reads them to choose a page; the clan's
        // badge is only displayed.
        bookBadge = Scope.BindBadge(RedPointKey.TalentEduTabSectBookTab, bookTabBtn.redPointStatus);
        mindBadge = Scope.BindBadge(RedPointKey.TalentEduTabMindTab, mindTabBtn.redPointStatus);
        mindTabBtn.Text = LocalizedUtils.StringForKey("门派心法");
        bookTabBtn.Text = LocalizedUtils.StringForKey("门派秘籍");
        mindTabBtn.Clicked.Add(onClickMindTabBtn);
        bookTabBtn.Clicked.Add(onClickBookTabBtn);
        clanTabBtn.Clicked.Add(onClickClanTabBtn);
        Scope.BindBadge(RedPointKey.TalentEduTabClanTab, clanTabBtn.redPointStatus);
        Scope.BindUnlock(educationNode.mainData.clanUnlockSystemData, clanTabBtn.isLocked);
        bookNode.reload(educationNode);
        mindNode.reload(educationNode);
        // Added after both pages are loaded, because ShowNews calls methods that need their
        // education node.
        page.Changed.Add(ShowNews);
        Scope.BindUnlock(educationNode.mainData.unlockSystemDataRoot.mindUnlockData, mindTabBtn.isLocked);
        Scope.Listen(educationNode.uiNode, it => it.tabChangeEvent += OnEduTabChange);
    }

    /// <summary>The target of flying contribution or inner force in this tab: the counter, or the tab of its page.</summary>
    public UIObject CounterOf(int resourceType) => (resourceType, page.SelectedPage) switch
    {
        (Resource.Contribution, "book") => bookNode.resourceNode,
        (Resource.Contribution, _) => bookTabBtn,
        (_, "mind") => mindNode.resourceNode,
        _ => mindTabBtn,
    };

    /// <summary>
    /// OnEduTabChange calls this too, so the guide can be notified without a click.
    /// </summary>
    public void onClickMindTabBtn()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickTalentMenuMindTabNotification);
        page.SelectedPage = "mind";
    }

    public void onClickBookTabBtn() => page.SelectedPage = "book";

    public void onClickClanTabBtn()
    {
        educationNode.mainData.viewClan();
        // A clan member gets the clan's own window, and the tab behind it goes to the books, as
        // the clan page is for players without a clan.
        if (educationNode.mainData.isClanUnlock && OwnClan.hasClan)
        {
            PopupManager.Instance.ShowWindow(new ClanSceneWindow(OwnClan));
            onClickBookTabBtn();
            return;
        }

        page.SelectedPage = "clan";
        educationNode.mainData.updateClanDelay();
    }

    /// <summary>Opens the talent tab on a page with a red point.</summary>
    private void OnEduTabChange(EduTab before, EduTab curTab)
    {
        // Comes before the early return, so that leaving the tab also ends the clan page's
        // subscriptions; ShowNews loads the page again if it is still in view.
        clanNode.Scope.Clear();
        if (curTab != EduTab.Talent)
            return;

        // With red points on both, the books win. The second condition holds even without
        // automatic switching: a player who has joined a clan is moved off the clan page.
        if ((educationNode.needAutoChangeTab && bookBadge.isRedPoint) || (page.SelectedPage == "clan" && OwnClan.hasClan))
            onClickBookTabBtn();
        else if (educationNode.needAutoChangeTab && mindBadge.isRedPoint)
            onClickMindTabBtn();
        // Called directly because the selected page may be the same as before, for example when
        // the player returns to "mind".
        ShowNews();
    }

    private void ShowNews()
    {
        if (page.SelectedPage == "mind")
            mindNode.OpenNewLocks();
        if (page.SelectedPage == "book")
            bookNode.reloadAdditionDesc(); // an inner art that was learned meanwhile raises what the books add
        // The page can remain "clan" while another main tab is open, so the main tab is checked as
        // well.
        if (page.SelectedPage == "clan" && !OwnClan.hasClan && educationNode.uiNode.eduTab == EduTab.Talent)
            clanNode.reload(educationNode);
        else
            clanNode.Scope.Clear();
    }
}
