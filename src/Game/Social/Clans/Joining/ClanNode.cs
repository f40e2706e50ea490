using EducationUI;

namespace ClanUI;

/// <summary>The talent tab's page for a player without a clan: clans to apply to, and the button to found one.</summary>
public partial class ClanNode
{
    private EducationNode educationNode = null!;
    private ClanFinder finder = null!;

    private ClanData clanData => educationNode.mainData.clanData;

    protected override void OnCreated()
    {
        finder = new ClanFinder(searchNode.userNameLabel, list, hintLabel, emptyPicture);
        createClanBtn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new ClanCreateWindow()));
        searchClanBtn.Clicked.Add(finder.SearchByNumber);
        refreshClanBtn.Clicked.Add(ClanFinder.Recommend);
        searchNode.userNameLabel.Changed.Add(() => clearBtn.Visible = searchNode.userNameLabel.Text != "");
        clearBtn.Clicked.Add(StartOver);
    }

    /// <summary>Called when the page is shown. Its parent clears the scope when it is hidden.</summary>
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        var unlock = educationNode.mainData.clanUnlockSystemData;
        lockLabel.Text = LocalizedUtils.Format("通过{0}关即可开创自己的门派", unlock.config.stage);
        desLabel.Text = LocalizedUtils.StringForKey(
            "1.可以借用门派其他成员装备\n2.可以参与门派其他成员开启的神秘试炼\n3.可以完成门派任务获取丰厚奖励\n4.可以与门派成员互相捐赠装备碎片");
        finder.Listen(Scope, educationNode.mainData);
        Scope.BindUnlock(unlock, isOpen =>
        {
            isLock.SelectedIndex = isOpen ? 0 : 1;
            if (isOpen)
                StartOver();
        });

        educationNode.mainData.WatchClan(Scope);
        Scope.HearCall(HttpUtils.Instance?.clanCreateRequest, _ => EnterHall().showAnim());
        Scope.HearCall(HttpUtils.Instance?.clanGetRequest, _ =>
        {
            // An open window is not interrupted: the next record comes in a few seconds.
            if (clanData.hasClan && PopupManager.Instance.GetTopWindow() == null)
                EnterHall();
        });
    }

    private void StartOver()
    {
        (searchNode.userNameLabel.Text, clearBtn.Visible) = ("", false);
        ClanFinder.Recommend();
    }

    private ClanSceneWindow EnterHall()
    {
        var hall = new ClanSceneWindow(clanData);
        PopupManager.Instance.ShowWindow(hall);
        educationNode.uiNode.eduTab = EduTab.None;
        educationNode.uiNode.showBooks();
        return hall;
    }
}
