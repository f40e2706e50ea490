namespace EducationUI;

/// <summary>Windows and pages over the battle. The back key closes them one by one.</summary>
public partial class EducationNode
{
    private int _windowCount;

    /// <summary>Raised when the last window has closed.</summary>
    public event Action? windowCountChangeEvent;

    /// <summary>Number of open windows.</summary>
    public int windowCount
    {
        get => _windowCount;
        set
        {
            _windowCount = value;
            if (value != 0)
                return;

            GuideAnimeManager.Instance.startNextAnime();
            windowCountChangeEvent?.Invoke();
        }
    }

    /// <summary>The bar at the top: the usual one, or that of trials.</summary>
    public EducationUITopNode topNode => uiNode.topNode;

    public EducationUITopNode topNode2 => uiNode.topNode2;

    public EducationUITopNode curTopNode => uiNode.curTopNode;

    /// <summary>Whether pages may choose the tab with news themselves; off while the player is led to a certain one.</summary>
    public BoolObject needAutoChangeTabObj { get; private set; } = new(true);

    public bool needAutoChangeTab => needAutoChangeTabObj.result && !GuideDataHandler.Instance.IsGuiding;

    // The unlocks of the three counters in the bar at the top; null for those that are always shown.
    public UnlockSystemData? resource1UnlockData => null;

    public UnlockSystemData? resource2UnlockData => null;

    public UnlockSystemData? resource3UnlockData => mainData.unlockSystemDataRoot.daShuData;

    /// <summary>Whether neither a window nor a page covers the battle, be it on the road or in a trial; see <see cref="WatchesRoad"/>.</summary>
    public bool inBattleScene => PopupManager.Instance.GetTopWindow() == null && uiNode.eduTab == EduTab.None && windowCount == 0;

    /// <summary>Whether the player sees only the battle of the main line.</summary>
    public bool WatchesRoad => inBattleScene && inNormalBattle;

    /// <summary>Handles the back key.</summary>
    public void onClickQuitButton()
    {
        if (GuideDataHandler.Instance.IsGuiding || inStoreAni)
            return;

        if (powerSavingObject is { isShown: true } dimmed)
        {
            dimmed.wakeUp();
        }
        else if (PopupManager.Instance.GetTopWindow() is { } window)
        {
            if (window.CanQuit())
                window.CloseWindowDoEvent(static () => { });
        }
        else if (uiNode.eduTab != EduTab.None)
        {
            uiNode.eduTab = EduTab.None;
        }
        else if (curTopNode == topNode2)
        {
            PopupManager.Instance.ShowWindow(new TrialPauseWindow());
        }
        else
        {
            PopupManager.Instance.ShowWindow(new BattleAlertWindow(
                "", LocalizedUtils.StringForKey("确实要退出游戏吗?"), SimpleAlertWindowType.ConfirmBtn, Global.Instance.quitApplication));
        }
    }

    public bool needShowAddResourceBtn(int resourceType) => resourceType == Resource.Gem;

    /// <summary>Opens a source of a resource, or explains it.</summary>
    public void onClickResourceBtn(int resourceType)
    {
        var shelf = resourceType switch { Resource.Gem => 0, Resource.PvpTrialEnergy => 2, _ => IC.NotFound };
        if (resourceType != Resource.Honor)
            GoToStore(StoreUI.StoreMainNode.ShopPageIndex, shelf);
        else
            PopupManager.Instance.ShowWindow(new ItemInfoWindow(resourceType));
    }

    /// <summary>Tells the player that a feature is not unlocked yet.</summary>
    public void onClickLockBtn() => Toast.Show("尚未开放");

    private void startUI()
    {
        needAutoChangeTabObj = new BoolObject(true);
        windowCount = 0;
        Global.Instance.UpdateLoadingNodeView();
        startRefresh();
        uiNode.reload(this);
        topNode.reload(this);
        topNode2.reload(this);
        uiNode.startSideBtn();
    }

    private void startButton() => battleNode.heroBtn.Touchable = battleNode.startBtn.Touchable = false;

    private void startQuitButton() => Scope.Listen(Global.Instance, it =>
    {
        it.onClickQuitButtonEvent += onClickQuitButton;
        it.OnPause += OnPause;
    });

    /// <summary>Pauses trials while the player is away.</summary>
    private void OnPause(bool paused)
    {
        if (paused && curTopNode == topNode2 && PopupManager.Instance.GetTopWindow() is not (TrialPauseWindow or RewardWindow or ITrialResultWindow))
            PopupManager.Instance.ShowWindow(new TrialPauseWindow());
    }
}
