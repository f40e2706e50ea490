using CommonUI;

namespace TicketUI;

/// <summary>
/// The board of an event. A draw is given and saved at once; then a light hops over the slots that were closed, and those that
/// were drawn light up. Each event's layout has its own picture, and the children that are looked up here by name.
/// </summary>
public abstract class DrawBoardPage : EventPage<IDrawEvent>
{
    private const int FewestHops = 13;

    /// <summary>
    /// Seconds before each hop of the light, by the number of hops that follow it. The last entry also holds for all earlier
    /// hops.
    /// </summary>
    private static readonly float[] intervals = [0.3f, 0.13333334f, 0.1f];

    private const float ResultPause = 0.37f;

    private IDrawBoard Board => Event.Board;

    private UIList SlotList => GetChild<UIList>("slotList")!;

    private DrawFootNode Foot => GetChild<DrawFootNode>("footNode")!;

    private int ClosedCount => Board.Drawn.Count(static isDrawn => !isDrawn);

    /// <summary>The number of slots that one tap can draw at most.</summary>
    private int DrawCount => Math.Min(Event.hdPoint, ClosedCount);

    private bool IsDrawing
    {
        get;
        set => window.Touchable = !(field = value);
    }

    protected override void Show()
    {
        var foot = Foot;
        Scope.On(foot.drawBtn.Clicked, () => Draw(1));
        Scope.On(foot.multipleDrawBtn.Clicked, () => Draw(DrawCount));
        foot.animeBox.Selected = Board.skipAnimation;
        Scope.On(foot.animeBox.Clicked, () => educationData.skipDrawAnimation(Event, foot.animeBox.Selected));
        Scope.On(GetChild<Button>("infoBtn")!.Clicked, () => PopupManager.Instance.ShowWindow(new DrawRateWindow(Event)));
        Scope.Listen(Event, it => it.changeCountAction += _ => ShowPrices());
        reloadView();
    }

    private void reloadView()
    {
        SlotList.Fill(Board.Drawn, (DrawSlot cell, bool _, int slot) => cell.reload(Board, slot));
        ShowPrices();
        ShowMilestones();
    }

    private void ShowPrices()
    {
        if (IsDrawing)
            return; // the slots still show the board as it was

        var (tickets, foot) = (Event.hdPoint, Foot);
        var count = tickets > 0 ? DrawCount : ClosedCount; // without tickets, the button shows how many slots are closed
        foot.drawBtn.Text = LocalizedUtils.StringForKey("抽奖1次");
        foot.drawBtn.ShowTickets(tickets);
        foot.multipleDrawBtn.Text = LocalizedUtils.Format("抽奖{0}次", count);
        foot.multipleDrawBtn.ShowTickets(tickets, count);
        foot.choice.SelectedPage = count > 1 ? "many" : "one";
        foot.drawBtn.Icon = foot.multipleDrawBtn.Icon = Resource.getResourceIcon(Event.resourceType);
    }

    private void ShowMilestones()
    {
        var (milestones, list) = (Board.Milestones, GetChild<UIList>("stackRewardList")!);
        GetChild<TextField>("rewardTitle")?.Text = LocalizedUtils.Format("累计完成:\n{0} 次", Board.totalDrawRounds);
        MilestoneNode.Fill(list, educationNode, milestones, Board.totalDrawRounds, milestone => educationData.claimDrawMilestone(Event, milestone));

        // Scrolls to the milestone after the next one, so that the next one is not at the list's edge.
        var next = milestones.OrderByDescending(static one => one.state == MilestoneState.Claimable)
            .FirstOrDefault(static one => one.state != MilestoneState.Claimed);
        var place = milestones.Index().FirstOrDefault(it => it.Item == next).Index;
        if (milestones.Count > 0)
            list.ScrollToItem(next == null ? 0 : Math.Min(place + 1, milestones.Count - 1));
    }

    private void Draw(int count)
    {
        if (IsDrawing)
            return;

        if (Event.hdPoint < 1)
        {
            educationNode.ResourceNotEnough(Event.resourceType);
            return;
        }

        var closed = SlotList.Children.OfType<DrawSlot>().Where((_, slot) => !Board.Drawn[slot]).ToList();
        IsDrawing = true; // the cells show the board as it was
        if (educationData.drawFromBoard(Event, count) is not var (given, slots))
        {
            IsDrawing = false;
            return;
        }

        if (Board.skipAnimation)
        {
            Finish();
            return;
        }

        var results = slots.ConvertAll(slot => (DrawSlot)SlotList.GetItem(slot)!);
        var hops = FewestHops + IntConvert.toCCRandomIndex(2);
        HoppingLight.Run(
            this, Enumerable.Range(0, hops).Select(_ => closed.getRandomOne()!.Light), () =>
            {
                results.ForEach(static cell => cell.Light.SelectedIndex = 1);
                UIAction.createSequence(this).Wait(ResultPause).Call(() => results.ForEach(cell => cell.PlaySelected(Finish)));
            },
            hop => intervals[Math.Min(hops - 1 - hop, intervals.Length - 1)]);

        void Finish()
        {
            if (!IsDrawing)
                return; // the first slot to finish its animation ends the draw

            IsDrawing = false;
            PopupManager.Instance.ShowWindow(new RewardWindow(given, () =>
            {
                if (!IsDisposed)
                    reloadView();
            }));
        }
    }
}

/// <summary>
/// A slot of a board. Its layout has an "itemNode", the controllers "status" (whether it was drawn) and "page" (the light), and
/// the transition "selectAni".
/// </summary>
public abstract class DrawSlot : UIComponent
{
    public Controller Light => GetController("page")!;

    public virtual void reload(IDrawBoard board, int slot)
    {
        GetChild<ItemNode>("itemNode")!.reload(board.PrizeOf(slot));
        GetController("status")!.SelectedIndex = board.Drawn[slot] ? 1 : 0;
        Light.SelectedIndex = 0;
    }

    public void PlaySelected(Action done) => GetTransition("selectAni")!.Play(done);
}
