using EducationUI;

namespace TourUI;

/// <summary>The page of the tour: the board and its buttons. For rolling see <c>TourMainNode.Roll.cs</c>.</summary>
public partial class TourMainNode
{
    private const int CellCount = 40;
    private const float DiceScale = 1.15f;
    private const float LyingStill = 2; // seconds, longer than a throw

    private EducationNode educationNode = null!;
    private SkeletonAnimation? diceSa1, diceSa2;
    private LongPressGesture? longPressGesture;
    private bool hasBeenEntered;

    /// <summary>In the order of the board.</summary>
    public List<TourRewardNode> rewardNodes { get; } = [];

    private EducationData Hub => educationNode.mainData;

    protected override void OnCreated()
    {
        rewardNodes.AddRange(Enumerable.Range(1, CellCount).Select(number => (TourRewardNode)bg.GetChild($"node{number}")!));
        foreach (var (place, cell) in rewardNodes.Index())
        {
            cell.nextNode = rewardNodes[(place + 1) % CellCount];
            cell.nextNode.prevNode = cell;
        }

        diceSa1 = SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_ui_13", bg.diceGraph1, DiceScale);
        diceSa2 = SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_ui_13", bg.diceGraph2, DiceScale);
        diceSa1?.setAnimation("ui4", false, time: LyingStill);
        diceSa2?.setAnimation("ui3", false, time: LyingStill);
        bg.throwAni.SetHook("heroMoveAction", heroMoveAction);

        diceNode.btn.TouchBegan.Add(diceBtnEvent);
        diceNode.btn.rateBtn.TouchBegan.Add(ChangeRate);
        diceNode.btn.rateBtn.Clicked.Add(static touch => touch.StopPropagation());
        houseBtn.Clicked.Add(WhenIdle(static () => PopupManager.Instance.ShowWindow(new HouseWindow())));
        friendBtn.Clicked.Add(WhenIdle(static () => PopupManager.Instance.ShowWindow(new FriendWindow())));
        giftBtn.Clicked.Add(WhenIdle(TourNotices.ComingSoon));
        eventBtn.Clicked.Add(WhenIdle(TourNotices.ComingSoon));
        bg.chestNode.Clicked.Add(() => PopupManager.Instance.ShowWindow(new TourChestWindow(Hub.getFriendChestRewardData()!)));
    }

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.Listen(Hub, it =>
        {
            it.unlockHouseAction += _ => reloadView();
            it.tourDiceRewardEvent += tourDiceRewardEvent;
        });
        Scope.On(educationNode.topNode.tourBackBtn.Clicked, WhenIdle(() => educationNode.uiNode.eduTab = EduTab.None));
        Scope.EveryFrame(updateTour);

        longPressGesture = new LongPressGesture(diceNode.btn) { Trigger = 1 };
        longPressGesture.Fired.Add(startDiceLongPress);
        Scope.Defer(longPressGesture.Dispose);
        reloadView();
    }

    public void reloadView()
    {
        foreach (var (view, cell) in rewardNodes.Zip(Hub.tourDataRoot.dataList))
            view.reload(cell);
        diceNode.reload(educationNode);
        friendBtn.reload(educationNode);
        houseBtn.reload(educationNode);
        bg.heroNode.reload(rewardNodes, Hub.tourDataRoot.index);
        bg.chestNode.reload(educationNode);
    }

    /// <summary>
    /// Called when the page is shown. It is created long before, so a roll or a visit that was open at the last exit goes on here.
    /// </summary>
    public void Enter()
    {
        bg.heroNode.Dress(educationNode.battleObject?.hero);
        if (hasBeenEntered)
            return;

        hasBeenEntered = true;
        if (Hub.tourDataRoot.Thrown != default)
            ThrowDice();
        Hub.ResumeTourVisits();
    }

    /// <summary>Stops the automatic roll, so that no dice are spent while the page is hidden.</summary>
    public void Leave() => stopDiceLongPress();

    /// <summary>During the automatic roll, the first tap only stops that.</summary>
    private Action WhenIdle(Action action) => () =>
    {
        if (!stopDiceLongPress() && isDiceIdle)
            action();
    };

    private void ChangeRate(EventContext touch)
    {
        touch.StopPropagation();

        // The multiplier can't change while a ruin waits for its target, since it also determines the reward.
        if (isDiceIdle && Hub.getCurTourData() == null)
            Hub.changeTourRate();
    }

    private void gotoGetDice()
    {
        if (Hub.friendData.taskList.Exists(static task => task.status == TaskStatus.Unlock))
            PopupManager.Instance.ShowWindow(new GetDiceWindow(ShowOtherSources));
        else
            ShowOtherSources();

        static void ShowOtherSources() => PopupManager.Instance.ShowWindow(new MoreDiceWindow());
    }
}
