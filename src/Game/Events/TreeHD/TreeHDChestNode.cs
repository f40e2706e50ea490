/*
 * Connects the tree's places, the stage rewards and the paid refresh to the event's data. Taps are
 * checked here for status and points, then handed to educationData, which changes the data and
 * takes the points. The events of the data lead back to reloadView, which updates the counter and
 * the refresh button, and to the stage node when a tree is finished.
 */
namespace TreeHDUI;

/// <summary>The tree: ten prizes, of which one can be picked at a time.</summary>
public sealed partial class TreeHDChestNode : EventPage<TreeHDData>
{
    private const float FallTime = 0.5f;
    private const string NoBells = "铃铛不够，做任务、开宝箱就有";

    public List<TreeHDRewardNode> treeHDRewardNodes { get; } = [];

    protected override void Show()
    {
        foreach (var slot in Event.slotList)
        {
            // Nodes are found by name, so the slot with id 3 needs a child called itemNode3 in the
            // layout.
            var node = GetChild<TreeHDRewardNode>($"itemNode{slot.id}")!;
            treeHDRewardNodes.Add(node);
            node.reload(Event, slot);
            Scope.On(node.Clicked, () => onClickRewardNode(node));
        }

        stageNode.reload(
            educationNode,
            [
                .. Event.stageList.Select(stage => new StageMark(
                    stage.config.count, stage.config.reward, () => (int)stage.status, () => educationData.claimTreeHDStageReward(Event, stage))),
            ],
            () => Event.finishCount, "累计完成{0}次", "{0}棵");
        Scope.OnSingleClick(refrehBtn.Clicked, clickRefreshBtnEvent);
        Scope.On(infoBtn.Clicked, () => PopupManager.Instance.ShowWindow(new TreeHDInfoWindow(Event)));
        Scope.Listen(Event, it =>
        {
            // Both events are needed: refreshAction is raised before a paid refresh takes its
            // points, so on its own it would leave the old number on the label.
            it.changeCountAction += _ => reloadView();
            it.refreshAction += _ => reloadView();
            it.finishAllRewardAction += stageNode.Advance;
        });
        reloadView();
    }

    /// <summary>Hides the banner's counter of points while the tree is shown, which has its own.</summary>
    protected override void OnSelected(bool isSelected) => window.viewNode.bannerNode.pointLabel.Visible = !isSelected;

    private void reloadView()
    {
        var (refresh, cost) = (Event.refreshData, Event.refreshData.getCost());
        countLabel.Text = $"x{ObjectConvert.toMPLString(Event.hdPoint)}";
        refrehBtn.Visible = refresh.IsOffered;
        refrehBtn.resourceLabel.Text = $"{cost}";
        // Page 1 stands for enough points, page 0 for too few; having exactly the cost is enough.
        refrehBtn.isEnough.SelectedIndex = Event.hdPoint >= cost ? 1 : 0;
    }

    private void clickRefreshBtnEvent()
    {
        // Checked here because refreshTreeHDReward takes the cost without comparing it with the
        // points.
        if (Event.hdPoint < Event.refreshData.getCost())
        {
            Toast.Show(NoBells);
            return;
        }

        educationData.refreshTreeHDReward(Event);
        Toast.Show("刷新成功!");
    }

    private void onClickRewardNode(TreeHDRewardNode node)
    {
        var slot = node.slotData;
        // Places that are still locked or already claimed ignore the tap without a message.
        if (slot.status != TreeHDSlotDataStatus.Unlock)
            return;

        // claimTreeHDReward doesn't compare the points with the cost itself, so this has to come
        // before it.
        if (Event.hdPoint < slot.config.cost)
        {
            Toast.Show(NoBells);
            return;
        }

        if (educationData.claimTreeHDReward(Event, slot) is not { } given)
            return;

        // Blocks input for the half second until the window opens, so that no other place can be
        // tapped meanwhile. The rewards have already been given by then; the window only shows
        // them.
        Touchable = false;
        Scope.After(FallTime, () =>
        {
            Touchable = true;
            PopupManager.Instance.ShowWindow(new RewardWindow(given));
        });
    }
}
