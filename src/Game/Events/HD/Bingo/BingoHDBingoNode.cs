using HDCommonUI;

namespace BingoHDUI;

/// <summary>The bingo board with the draw button and the stages. A draw is given and saved first, then revealed.</summary>
public sealed partial class BingoHDBingoNode : EventPage<HDData>
{
    private const float OpenTime = 0.6f, SweepTime = 0.5f, SweepLead = 0.3f, ToastTime = 1, LineGap = 0.2f;
    private const float EffectScale = 1.4f, ShimmerAlpha = 0.3f;

    private readonly Dictionary<BingoSlot, BingoSlotNode> nodes = [];

    public BingoHDBingoNodeStatus status
    {
        get;
        private set
        {
            field = value;
            btn.Greyed = value == BingoHDBingoNodeStatus.Stay;
            btn.Touchable = !btn.Greyed;
        }
    }

    private HDContentData Content => Event.currData!;

    private BoolSettingSingleData SkipsReveal => educationData.settingData.skipCircleHDAnim;

    protected override void Show()
    {
        var shimmer = UIEffect.Show("eft_ui_33", this, list.Position + list.Size / 2, EffectScale);
        shimmer?.graph?.Alpha = ShimmerAlpha;
        shimmer?.setAnimation("ui1", true);
        var stages = Content.stageList;
        stageList.Fill(stages, (PointStageBar bar, HDStageData stage) => bar.reload(
            educationNode, Event, () => Event.totalHdPoint, stage, stages.ElementAtOrDefault(stages.IndexOf(stage) - 1),
            () => educationData.claimStageReward(stage, Event)));
        btn.Icon = Resource.getResourceIcon(Event.resourceType);
        animBox.Selected = SkipsReveal.value;
        Scope.On(animBox.Clicked, onClickAnimBoxEvent);
        Scope.On(btn.Clicked, clickBtnEvent);
        Scope.Listen(Event, it => it.changeCountAction += _ => ShowPoints());
        ShowPoints();
        reloadView();
    }

    private void ShowPoints()
    {
        countLabel.Text = ObjectConvert.toMPLString(Event.totalHdPoint);
        btn.ShowTickets(Event.hdPoint);
    }

    private void reloadView()
    {
        nodes.Clear();
        list.Fill(Content.bingoCommonSlotList, (BingoHDCommonItemNode node, HDBingoCommonSlotData cell) =>
        {
            node.look.SelectedIndex = (cell.slotX + 2 * cell.slotY + cell.rewardId) % node.look.PageCount;
            (nodes[cell] = node).reload(cell);
        });
        foreach (var (index, line) in Content.bingoExtraSlotList.Index())
        {
            var node = GetChild<BingoHDBlackItemNode>($"blackNode{index + 1}")!;
            node.isMark.SelectedIndex = line.isMark ? 1 : 0;
            (nodes[line] = node).reload(line);
        }
    }

    private void onClickAnimBoxEvent()
    {
        SkipsReveal.setValue(!SkipsReveal.value);
        educationData.saveSettingData();
    }

    private void clickBtnEvent()
    {
        if (Event.hdPoint < 1)
        {
            educationNode.ResourceNotEnough(Event.resourceType);
            return;
        }

        educationData.removeHDCount(1, Event);
        var result = educationNode.Keep(new RewardWindow(educationData.claimBingoCommonReward(Event)));
        if (educationData.curBingoNeedReset)
            (result.title, result.title2) = (LocalizedUtils.StringForKey("获得全部额外奖励"), LocalizedUtils.StringForKey("获得奖励，刷新棋盘"));
        if (SkipsReveal.value || educationData.curBingoCommonSlot is not { } cell)
            Finish(result);
        else
            Reveal(cell).Call(() => Finish(result));
    }

    /// <summary>
    /// Opens the drawn cell and the completed lines on the nodes, which still show the board from before the draw.
    /// </summary>
    private TweenSequence Reveal(HDBingoCommonSlotData cell)
    {
        status = BingoHDBingoNodeStatus.Stay;
        var steps = UIAction.createSequence(this).Call(nodes[cell].Open).Wait(OpenTime);
        foreach (var line in educationData.curBingoExtraSlotList)
            steps.Call(() => Sweep(line)).Wait(SweepLead).Call(nodes[line].Open).Wait(SweepTime - SweepLead);
        if (educationData.curBingoLockExtraSlotList is not { Count: > 0 } rest)
            return steps;

        steps.Call(static () => Toast.Show("目标点位已全部解锁"))
            .Wait(ToastTime);
        foreach (var line in rest)
            steps.Call(nodes[line].Open).Wait(line == rest[^1] ? OpenTime : LineGap);
        return steps;
    }

    private void Sweep(HDBingoExtraSlotData line)
    {
        var map = Content.config.bingoMap;
        var (column, row, angle) = line switch
        {
            { isDiagonal1: true } => (map.width / 2, map.height / 2, 135),
            { isDiagonal2: true } => (map.width / 2, map.height / 2, 45),
            { isColumn: true } => (line.slotX, map.height / 2, 90),
            _ => (map.width / 2, line.slotY, 0),
        };
        var middle = list.GetItem(row * map.width + column)!;
        var sweep = UIEffect.Show("eft_ui_34", this, list.Position + middle.Position + middle.Size / 2, EffectScale);
        sweep?.graph?.Rotation = angle;
        sweep?.runRemoveActionByAnimation("ui1");
    }

    private void Finish(RewardWindow result)
    {
        status = BingoHDBingoNodeStatus.Over;
        PopupManager.Instance.ShowWindow(result);
        reloadView();
    }
}
