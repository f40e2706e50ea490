/*
 * Turns a task type, and the list in which its button was pressed, into a jump to a tab, a page or
 * a window. Each kind of calling window has its own entry method; all of them pass through
 * doTaskGuideActionByTaskType, whose result decides whether the caller closes. The GoTo methods do
 * the moving and may leave a target with setGesture. The hand appears only after a delay and if
 * its target is in reach by then, so a target may be set before the windows above it have closed.
 */
using StoreUI;
using static Game.Meta.TaskType;

namespace EducationUI;

/// <summary>The "go" button of a task: takes the player to the place where he can do it.</summary>
public partial class EducationNode
{
    private static readonly Vector2 LeftOfMiddle = new(-50, 0);

    /// <summary>The task types with such a place.</summary>
    public IReadOnlySet<int> hadGuideTaskTypeList { get; } = new HashSet<int>
    {
        XL, SJMJ, HDZB, FB, ST, LW, CZMJ, CQBX, JBBOSS, ZBSX, TGGQ, JSXG, GKQHGG, SJZB, MRRW, DSGW, PVP, GKSBSGG, SJZBCT,
        GMZTLB, MPRW, SPFB, SPHCZB, SPHCWQ, SPHCFJ, TGMAX, YL,
    };

    /// <summary>
    /// When false, doClanTaskGuideAction leaves the scene window beneath open; the task window
    /// closes regardless.
    /// </summary>
    public bool needCloseSceneWindow { get; set; } = true;

    private UnlockSystemDataRoot Unlocks => mainData.unlockSystemDataRoot;

    /// <summary>Call this while an <see cref="ITaskWindow"/> is on top; it is closed if the player is taken elsewhere.</summary>
    public void doTaskGuideAction(int taskType, TaskGuideType guideType = TaskGuideType.None)
    {
        if (!hadGuideTaskTypeList.Contains(taskType))
            return;

        // Both windows are looked up before the guide runs, since it may open a window that would
        // then be on top.
        var (top, second) = (PopupManager.Instance.GetTopWindow(), PopupManager.Instance.GetSecondWindow());
        if (top is not ITaskWindow window)
            Log.Error($"{top?.GetType().Name} 没有实现 ITaskWindow");
        else if (doTaskGuideActionByTaskType(taskType, guideType))
            window.closeWindow(second);
    }

    public void doClanTaskGuideAction(int taskType, TaskGuideType guideType = TaskGuideType.None)
    {
        // Taken before the guide, which can change the order of the windows.
        var second = PopupManager.Instance.GetSecondWindow();
        if (GuideFromTop<ClanTaskWindow>(taskType, guideType, static window => window.Hide()) && needCloseSceneWindow)
            (second as ClanSceneWindow)?.Hide();
    }

    public void doHDTaskGuideAction(int taskType, TaskGuideType guideType = TaskGuideType.None) =>
        GuideFromTop<EventWindow>(taskType, guideType, static window =>
        {
            var opened = UIRoot.Instance.TopWindow; // some tasks are done in a window, which now lies over the event's
            // If the guide only switched a page, the event window is still on top, so nothing is
            // excluded and it closes too.
            PopupManager.Instance.HideAllWindow(exclude: opened == window ? null : opened);
        });

    public void doHelpGuideAction(int taskType) =>
        GuideFromTop<HelpWindow>(taskType, TaskGuideType.None, static window => window.Hide());

    /// <returns>Whether the player was taken somewhere, so that the calling window should close.</returns>
    public bool doTaskGuideActionByTaskType(int taskType, TaskGuideType guideType = TaskGuideType.None)
    {
        // The flag stays false while tabs switch, so no arm may leave the method before it is set
        // back below. Arms are tried from the top. A type of the set that matches none reaches the
        // last arm and yields true: TGGQ, for example, has no place of its own, so the calling
        // window just closes. A locked system that goes through IsOpenOrTell yields false, which
        // keeps that window open.
        needAutoChangeTabObj.result = false;
        var went = (taskType, guideType) switch
        {
            (XL, _) => GoToTraining(),
            (LW, _) => Unlocks.resetUnlockData.IsOpenOrTell() && GoToReset(),
            (ST, _) => Unlocks.breakthroughUnlockData.IsOpenOrTell() && GoToBreakthrough(),
            (SJMJ, _) => GoToBookUpgrade(),
            (CZMJ, _) => GoToBookReset(),
            (JBBOSS or JSXG or TGMAX, _) => GoToTab(EduTab.None),
            (YL, _) => Unlocks.tourUnlockData.IsOpenOrTell() && GoToTour(),
            (MRRW, _) => GoToWindow(new TaskWindow()),

            (HDZB, TaskGuideType.NT) or (CQBX, TaskGuideType.None) => GoToStore(StoreMainNode.ChestPageIndex),
            (CQBX, TaskGuideType.ClanMemTaskWQ) => GoToStore(StoreMainNode.ChestPageIndex, shelf: 0),
            (CQBX, TaskGuideType.ClanMemTaskZB) => GoToStore(StoreMainNode.ChestPageIndex, shelf: 1),
            (DSGW, _) => GoToStore(StoreMainNode.DashuPageIndex),
            (GMZTLB, _) => GoToStore(StoreMainNode.PackPageIndex, shelf: 2),

            (HDZB, TaskGuideType.None) => GoToEquipmentTrial(),
            (FB, _) => GoToTrialWithTickets(),
            (PVP, _) => GoToArena(),
            (SPFB, _) => GoToChipTrial(),

            (ZBSX or SJZB or SJZBCT, TaskGuideType.None or TaskGuideType.NT) => GoToEquipment(guideType == TaskGuideType.NT),

            (SPHCZB or SPHCWQ or SPHCFJ, _) => GoToTab(EduTab.Equipment) && Unlocks.trial3UnlockData.isUnlock
                && GoToWindow(new EquipmentManagerWindow(EquipmentManagerWindow.ChipPage)),

            (MPRW, _) => GoToClan(),

            (GKQHGG, _) when Unlocks.battleAdsUnlockData.isUnlock => GoToWindow(new BattleAdsWindow()),
            (GKSBSGG, _) when Unlocks.speedupData.isUnlock => GoToWindow(new SpeedupWindow()),
            _ => hadGuideTaskTypeList.Contains(taskType),
        };
        needAutoChangeTabObj.result = true;
        return went;
    }

    /// <summary>
    /// The constant result lets the call stand as a switch arm or behind a condition.
    /// </summary>
    private static bool GoToWindow(Window window)
    {
        PopupManager.Instance.ShowWindow(window);
        return true;
    }

    /// <returns>Whether the guide ran, even if it led nowhere.</returns>
    private bool GuideFromTop<T>(int taskType, TaskGuideType guideType, Action<T> close)
    {
        if (!hadGuideTaskTypeList.Contains(taskType) || PopupManager.Instance.GetTopWindow() is not T window)
            return false;

        // The window was captured above, so the right one closes even if the guide has opened
        // another over it.
        if (doTaskGuideActionByTaskType(taskType, guideType))
            close(window);
        return true;
    }

    private bool GoToTab(EduTab tab)
    {
        // A null page doesn't match this pattern and is let through; only a page that reports
        // itself absent is refused.
        if (uiNode.GetPage(tab) is { isThere: false })
        {
            onClickLockBtn();
            return false;
        }

        uiNode.eduTab = tab;
        return true;
    }

    /// <summary>
    /// Selects the tab without the check in GoToTab, so callers get no refusal to handle.
    /// </summary>
    private TrainingUI.TrainingMainNode ShowTrainingPage(string page)
    {
        uiNode.eduTab = EduTab.Training;
        uiNode.trainingNode.tab.SelectedPage = page;
        return uiNode.trainingNode;
    }

    private bool GoToTour()
    {
        if (!GoToTab(EduTab.Tour))
            return false;

        // The tour node is read only after GoToTab has succeeded, hence the "!".
        setGesture(uiNode.tourNode!.diceNode.btn);
        return true;
    }

    private bool GoToTraining()
    {
        var list = ShowTrainingPage("training").trainingNode.trainingNode;
        // Evaluated lazily: cells are fetched one by one until the first affordable one is found.
        var cells = Enumerable.Range(0, list.dataList.Count).Select(list.Cell);
        if (cells.FirstOrDefault(static cell => cell.goldEnough.SelectedIndex == 1) is { } affordable)
            setGesture(affordable.btn);
        return true;
    }

    private bool GoToReset()
    {
        // If the button is hidden or in another state, the page still opens, but without a new
        // target for the hand.
        if (ShowTrainingPage("training").trainingNode.resetNode.btn is { Visible: true, status.SelectedPage: "normal" } button)
            setGesture(button);
        return true;
    }

    private bool GoToBreakthrough()
    {
        // The target may be set before the tab changes, because setGesture only records it and
        // checks its reach after the delay.
        setGesture(uiNode.breakthroughBtn, LeftOfMiddle);
        return GoToTab(EduTab.None);
    }

    private bool GoToBookUpgrade()
    {
        // With no book to raise, a toast explains where to get one. The result is still true,
        // since the page has already changed.
        if (ShowTrainingPage("book").bookNode.ShowBookToRaise() is not { } cell)
        {
            Toast.Show("可通过门派秘籍获得可修炼的秘籍");
            return true;
        }

        // A shortage doesn't stop the guide: the player is told how to get the missing resource,
        // by training if a level can be raised, and the hand still points at the button.
        if (cell.bookUpgradeBtn.isEnough.SelectedIndex == 0)
        {
            if (mainData.trainingDataRoot.canUpgradeTrainingLevel)
                Toast.Show("可通过修炼获得悟性以升级秘籍");
            else
                ResourceNotEnough(Resource.Focus);
        }

        setGesture(cell.bookUpgradeBtn);
        return true;
    }

    private bool GoToBookReset()
    {
        // The argument is evaluated first, so the book page is already selected when its button is
        // read.
        setGesture(ShowTrainingPage("book").bookNode.resetBookBtn, LeftOfMiddle);
        return true;
    }
}
