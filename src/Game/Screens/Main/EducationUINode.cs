using Engine.Window;

namespace EducationUI;

/// <summary>The frame around the battle: the bar at the top, two columns of buttons, and six tabs with their pages.</summary>
public partial class EducationUINode
{
    /// <summary>Whether code changes the page, not the player.</summary>
    private bool ignoreCheck;

    /// <summary>Gets the previous page and the new one.</summary>
    public event Action<EduTab, EduTab>? tabChangeEvent;

    public EducationNode? mainNode { get; private set; }

    public EducationData mainData => mainNode!.mainData;

    public List<BottomTabButtonObject> tabObjs { get; } = [];

    public EduTab prevEduTab { get; set; }

    /// <summary>The open page. Setting it asks the player nothing.</summary>
    public EduTab eduTab
    {
        get => (EduTab)type.SelectedIndex;
        set
        {
            ignoreCheck = true;
            tabNode.page.SelectedIndex = (int)value;
            ignoreCheck = false;
        }
    }

    /// <summary>The bar at the top that is currently shown.</summary>
    public EducationUITopNode curTopNode => inTrial.SelectedIndex == 1 ? topNode2 : topNode;

    public EduTabButton trialTabBtn => tabNode.tabBtn1;

    public EduTabButton talentTabBtn => tabNode.tabBtn2;

    public EduTabButton tourTabBtn => tabNode.tabBtn3;

    public EduTabButton trainingTabBtn => tabNode.tabBtn4;

    public EduTabButton equipmentTabBtn => tabNode.tabBtn5;

    public EduTabButton storeTabBtn => tabNode.tabBtn6;

    public void reload(EducationNode mainNode)
    {
        Scope.Renew(mainNode);
        this.mainNode = mainNode;
        prevEduTab = EduTab.None;
        trainingTabBtn.showNew = storeTabBtn.showGrowth = false;
        var unlocks = mainData.unlockSystemDataRoot;
        AddTab(trialTabBtn, RedPointKey.TrialEduTab, unlocks.trialUnlockData);
        AddTab(talentTabBtn, RedPointKey.TalentEduTab, unlocks.sectBookUnlockData);
        AddTab(tourTabBtn, RedPointKey.TourEduTab, unlocks.tourUnlockData);
        AddTab(trainingTabBtn, RedPointKey.TrainingEduTab, unlocks.trainingUnlockData);
        AddTab(equipmentTabBtn, RedPointKey.EquipmentEduTab, unlocks.equipmentUnlockData);
        AddTab(storeTabBtn, RedPointKey.StoreEduTab, unlocks.storeUnlockData);
        Scope.Listen(mainData, it => it.resetBeginEvent += onResetBegin);
        startPagePackage();
        stageInfoNode.educationNode = mainNode;
        if (mainNode.battleObject != null)
            onAwakeOver();
        else
            Scope.Listen(mainNode, it => it.startMainBattleEndEvent += onAwakeOver);
        Scope.Defer(onDestroy);
    }

    /// <summary>Opens the books of the talent page.</summary>
    public void showBooks()
    {
        if (talentTabPackageObj != null) // none before the tabs are set up
            talentNode.onClickBookTabBtn();
    }

    /// <summary>Opens the mystery trials of the trial page.</summary>
    public void showMysteries() => trialNode.tab.SelectedPage = "mystery";

    /// <summary>Updates the locks of the tabs.</summary>
    public void reloadLockStatus()
    {
        foreach (var tab in tabObjs)
            tab.reloadLockStatus();
    }

    public void onDestroy()
    {
        tabNode.page.Changed.Remove(onTabChanged);
        StopPages();
        mainNode = null;
    }

    protected override void OnCreated() => tabNode.page.Changed.Add(onTabChanged);

    private void AddTab(EduTabButton button, string badge, UnlockSystemData? unlock) =>
        tabObjs.Add(new BottomTabButtonObject(mainNode!, this, button, badge, unlock));

    private void onTabChanged()
    {
        var next = (EduTab)tabNode.page.SelectedIndex;
        if (next == eduTab)
            return;

        if (next == EduTab.Trial && !ignoreCheck && mainNode?.battleObject is { isTrialBattle: true })
        {
            tabNode.page.SelectedIndex = type.SelectedIndex;
            Toast.Show("已经处于试炼之中了");
            return;
        }

        if (eduTab == EduTab.None)
            updatePropertySnapShot();
        var before = eduTab;
        type.SelectedIndex = (int)next;
        reloadPagePackage(before, next);
        if (next == EduTab.Trial)
            mainNode?.redPointManager.OpenTrials();
        TellTutorial(next);
        PauseFor(next);
        var told = prevEduTab;
        prevEduTab = next;
        tabChangeEvent?.Invoke(told, next);
        Input.MultiTouch = next == EduTab.None;
        if (next == EduTab.None && mainNode != null)
            ComeBackToBattle();
    }

    private static void TellTutorial(EduTab tab)
    {
        string[] news = tab switch
        {
            EduTab.Trial => ["ClickTrialTabBtnNotification", "Guide24CheckNotification", "Guide14CheckNotification"],
            EduTab.Talent => ["ClickTalentTabBtnNotification"],
            EduTab.Training => ["ClickTrainingTabBtnNotification"],
            EduTab.Equipment => ["ClickEquipTabBtnNotification", "Guide21CheckNotification"],
            EduTab.Store => ["ClickStoreTabBtnNotification"],
            _ => [],
        };
        foreach (var name in news)
            GuideDataHandler.PostNotification(name);
    }

    /// <summary>Pauses the battle while a page covers it, unless the player has set it to go on.</summary>
    private void PauseFor(EduTab tab)
    {
        if (mainNode is not { battleObject: not null } main)
            return;

        var pauses = mainData.settingData.autoPause;
        main.autoAttackPauseObj?.pause("tab", pauses && tab != EduTab.None);
        if (!pauses && tab != EduTab.None)
            main.battleObject.autoAttacking = true;
    }

    private void onAwakeOver()
    {
        Scope.Listen(mainNode!.battleObject, it => it.changeBattleModeEvent += onBattleModeChange);
        inTrial.Changed.Add(MoveControls);
        onBattleModeChange();
        Scope.After(0, () => MakePagesAhead(EduTab.Trial)); // the frame that brings the main screen is a long one and doesn't count
    }

    /// <summary>Without the tab bar, the battle's controls stand lower. Some ways into a trial hide it before the trial begins.</summary>
    private void MoveControls() => mainNode!.battleUINode.inTrial.SelectedIndex = inTrial.SelectedIndex;

    private void onBattleModeChange()
    {
        inTrial.SelectedIndex = mainNode!.inNormalBattle ? 0 : 1;
        battlePropertySnapShot = null;
    }
}
