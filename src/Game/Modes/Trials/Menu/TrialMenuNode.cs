using EducationUI;
using TrialUI.UserDefineObject;

namespace TrialUI;

/// <summary>The menu with all trials in groups: the normal ones on one page, the mysteries on the other.</summary>
public partial class TrialMenuNode
{
    private EducationNode educationNode = null!;
    private bool selected;

    /// <summary>The groups of the page "normal".</summary>
    public IEnumerable<TrialMenuModuleNode> NormalModules => ModulesOf(list1);

    private EducationData educationData => educationNode.mainData;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.Listen(educationNode.uiNode, it => it.tabChangeEvent += onEduTabChange);
        Scope.BindBadge(RedPointKey.TrialTabNormal, normalTabBtn.isRedPoint);
        Scope.BindBadge(RedPointKey.TrialTabMystery, mysteryTabBtn.isRedPoint);
        startRankReq();

        var mysteries = educationData.unlockSystemDataRoot.mysteryTrialUnlockData;
        mysteryTipLabel.Text = lockLabel.descLabel.Text = LocalizedUtils.StringForKey("挑战神秘试炼，得刀剑拳棍装备碎片");
        lockLabel.Text = LocalizedUtils.Format("通过关卡{0}解锁", IntConvert.colorString(mysteries?.config.stage ?? 0));
        lockLabel.infoPage.SelectedIndex = 1;
        Scope.BindUnlock(mysteries, isOpen => isLocked.SelectedIndex = mysteryTabBtn.isLocked.SelectedIndex = isOpen ? 0 : 1);
    }

    /// <summary>Shows the groups, one with each step.</summary>
    public IEnumerable<TrialMenuModuleNode> FillGroups() =>
        list1.FillOneByOne<TrialMenuModuleNode, TrialModuleObject>(educationData.trialNormalModuleList, ShowModule)
            .Concat(list2.FillOneByOne<TrialMenuModuleNode, TrialModuleObject>(educationData.trialMysteryModuleList, ShowModule));

    /// <summary>Scrolls the page "normal" to one of its cells.</summary>
    public void ScrollTo(TrialMenuCellNode cell)
    {
        list1.LayoutNow();
        var module = NormalModules.First(one => one.Cells.Contains(cell));
        list1.Scroll?.SetPos(0, module.Y + cell.Y);
    }

    protected override void OnCreated()
    {
        tab.Changed.Add(onTabChange);
        infoBtn.Clicked.Add(onClickInfoBtn);
        lockLabel.infoBtn.Clicked.Add(onClickInfoBtn);
    }

    private static IEnumerable<TrialMenuModuleNode> ModulesOf(UIList list) => list.Children.OfType<TrialMenuModuleNode>();

    private static void onClickInfoBtn() => PopupManager.Instance.ShowWindow(new TrialMysteryInfoWindow());

    private void ShowModule(TrialMenuModuleNode group, TrialModuleObject module) => group.reload(educationNode, module);

    /// <summary>Marks all trials as seen when the player leaves the tab.</summary>
    private void onEduTabChange(EduTab prevTab, EduTab eduTab)
    {
        if (selected == (eduTab == EduTab.Trial))
            return;

        selected = !selected;
        onTabChange();
        if (selected)
            return;

        var modules = educationData.trialNormalModuleList.Concat(educationData.trialMysteryModuleList);
        foreach (var trial in modules.SelectMany(static module => module.trialList))
            educationData.viewTrial((TrialDataRoot)trial.dataRoot);
    }

    private void onTabChange()
    {
        if (!selected)
            return;

        foreach (var cell in ModulesOf(tab.SelectedPage == "normal" ? list1 : list2).SelectMany(static module => module.Cells))
            cell.Refresh();
        updateRankReq();
    }
}
