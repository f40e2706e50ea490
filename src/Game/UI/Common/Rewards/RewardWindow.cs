using CommonUI;

namespace Game.UI;

/// <summary>
/// Shows rewards that the player has already been given. A long list takes several windows, one after the other, and the
/// last of them calls back.
/// </summary>
public partial class RewardWindow(SimpleRewardListConfig reward, Action? callback = null)
    : BattleWindow<RewardMainNode, RewardNode>
{
    private const int PageSize = 30;
    private const int Columns = 5;
    private const float RowHeight = 324;
    private const float LastRowHeight = 244;
    private const float BandMargins = 300;
    private const float HighestLift = 560;
    private const float Rise = 120;
    private const float ButtonGap = 20;

    /// <summary>Seconds until the player has seen what is in the window.</summary>
    private const float ReadingTime = 1;

    /// <summary>What a line above the list takes from the room below it.</summary>
    private const float SubtitleRoom = 32;

    private int segRewardIndex;
    private float lift;
    private TweenSequence? entrance;

    public RewardWindow(List<EquipmentInstance> instanceList, Action? callback = null)
        : this([.. instanceList.Select(static one => new EquipmentInstanceRewardConfig(one))], callback) { }

    public SimpleRewardListConfig reward { get; } = reward;

    public string? title { get; set; } = LocalizedUtils.StringForKey("获得奖励");

    /// <summary>A text above the list.</summary>
    public string? title2 { get; set; }

    /// <summary>A text below the list.</summary>
    public string? extraDesc { get; set; }

    public string closeBtnTitle { get; set; } = LocalizedUtils.StringForKey("点击关闭");

    /// <summary>The patron cards that have paid this.</summary>
    public List<PatronData> patronDataList { get; set; } = [];

    public string? noRewardText { get; set; }

    /// <summary>Prevents offers for new equipment.</summary>
    public bool immediateCallBack { get; set; }

    public string bgType { get; set; } = RewardWindowBgType.Normal;

    /// <summary>One of <see cref="RewardWindowType"/>: a list, or a single thing with its description.</summary>
    public string type { get; set; } = RewardWindowType.Normal;

    /// <summary>Opens with the animation of a trial's result.</summary>
    public bool needPopAni { get; set; }

    /// <summary>Lets the hero equip pieces for free slots at once.</summary>
    public bool needAdvancedAni { get; set; }

    public bool showName { get; set; }

    /// <summary>Shows a summary of the whole list before the last page closes.</summary>
    public bool needState { get; set; }

    /// <summary>Seconds; below 0 it waits for the player.</summary>
    public double autoCloseTime { get; set; } = -1;

    public TrialStageObject? trialObj { get; set; }

    /// <summary>Additional content of a trial's result.</summary>
    public UIComponent? otherContentNode { get; set; }

    /// <summary>The part of the list that this window shows.</summary>
    public SimpleRewardListConfig curSegReward { get; private set; } = [];

    public bool lastSeg => (segRewardIndex + 1) * PageSize >= reward.count;

    public string curCloseBtnTitle =>
        !lastSeg ? LocalizedUtils.StringForKey("点击查看更多") : needState ? LocalizedUtils.StringForKey("查看抽取统计") : closeBtnTitle;

    /// <summary>Up to three rewards are shown larger.</summary>
    private bool IsFew => curSegReward.count <= 3;

    private bool IsDetail => type == RewardWindowType.Detail;

    public Button CloseButton => IsDetail ? viewNode.confirmBtn : mainNode.adapterNode.closeBtn;

    private string CloseTitle => IsDetail ? LocalizedUtils.StringForKey("确定") : curCloseBtnTitle;

    public override void Dispose()
    {
        UITimers.Remove(CountDown);
        UITimers.Remove(RevealNext);
        mysteryTrialCheckEvent = null;
        base.Dispose();
    }

    protected override void OnInit()
    {
        base.OnInit();
        PopupWindowSFX = null; // its layout has a chime
        curSegReward = [.. reward.Skip(segRewardIndex * PageSize).Take(PageSize)];
        CheckPopup = lastSeg;
        GuideDataHandler.PostNotification(GuideNotification.Guide22CheckNotification);

        (viewNode.bgType.SelectedPage, viewNode.type.SelectedPage) = (bgType, type);
        viewNode.title.Text = viewNode.bgLabel1.Text = title ?? "";
        viewNode.title2.Text = title2 ?? "";
        if (!string.IsNullOrEmpty(title2))
            viewNode.rewardList.Y += SubtitleRoom;
        viewNode.extraDescLabel.Text = extraDesc ?? "";
        viewNode.showExtraDescLabel.SelectedIndex = string.IsNullOrEmpty(extraDesc) ? 0 : 1;
        (viewNode.noRewardLabel.Text, viewNode.noRewardLabel.Visible) = (noRewardText ?? "", curSegReward.count == 0);
        viewNode.nothing.Visible = curSegReward.count == 0 && !string.IsNullOrEmpty(noRewardText);
        mainNode.adapterNode.closeBtn.Visible = !IsDetail;
        CloseButton.Text = CloseTitle;
        CloseButton.Clicked.Add(OnTap);
        viewNode.btn.Clicked.Add(OnTap);

        foreach (var details in (Button[])[viewNode.descNode.skillInfoBtn, viewNode.sourceLabel.btn, viewNode.vipLabel.vipInfoBtn])
            details.Clicked.Add(cancelAutoClose);
        if (needAdvancedAni)
            PutOn();
        if (otherContentNode != null)
            viewNode.AddChild(otherContentNode);
        WireExtras();
        reloadAdsBtn();
        reloadList();
    }

    protected override void DoShowAnimation()
    {
        viewNode.rewardList.Alpha = 0;
        if (!IsDetail)
            extraButtonList.ForEach(static button => button.Alpha = 0);
        if (!needPopAni || curSegReward.count >= Columns)
        {
            base.DoShowAnimation();
            return;
        }

        Backdrop.Set(0);
        viewNode.trialPopAni.SetHook("showModal", () => Backdrop.FadeTo(BackgroundAlpha));
        viewNode.trialPopAni.SetHook("complete", OnShown);
        viewNode.trialPopAni.Play();
    }

    protected override void OnShown()
    {
        if (isClosing)
            return;

        base.OnShown();
        UIAction.runDelayAction(this, ReadingTime, OnRead);
        if (autoCloseTime >= 0)
            StartCountDown();

        if (IsDetail)
        {
            entrance = LandInFrame(viewNode.rewardList);
            return;
        }

        foreach (var (place, button) in extraButtonList.Index())
            RiseIntoSight(button, 1 / 3f + (place + 1) * 2 / 15f);
        if (needPlayTenChestOpenAni)
        {
            viewNode.rewardList.Alpha = 1;
            RevealNext();
            return;
        }

        entrance = RiseIntoSight(viewNode.rewardList, 1 / 3f);
        PopUpInTurn(1 / 3f);
    }

    private void OnRead()
    {
        if (!needPlayTenChestOpenAni)
            Redeem(curSegReward);
        CheckMystery();
    }

    private static TweenSequence RiseIntoSight(UIObject part, float delay)
    {
        var place = part.Y;
        part.Y += Rise;
        return UIAction.createSequence(part)
            .Wait(delay)
            .Append(UITweenConvert.fadeTo(part, 1, 0.2f))
            .Join(UITweenConvert.moveYTo(part, place, 0.2f));
    }

    private void PopUpInTurn(float delay)
    {
        var step = Math.Min(0.04f, 0.4f / curSegReward.count);
        var size = new Vector2(IsFew ? 1.35f : 1);
        foreach (var (place, cell) in viewNode.rewardList.Children.Index())
        {
            cell.SetPivot(0.5f, IsFew ? 0 : 0.5f); // the larger ones grow into the room below them
            cell.Scale = size * 0.3f;
            UIAction.createSequence(cell)
                .Wait(delay + place * step)
                .Append(UITweenConvert.scaleTo(cell, size, 0.24f).WithEase(Ease.OutBack));
        }
    }

    private TweenSequence LandInFrame(UIObject part)
    {
        var scale = part.Scale;
        part.Scale *= 1.6f;
        return UIAction.createSequence(part)
            .Append(UITweenConvert.scaleTo(part, scale, 0.3f).WithEase(Ease.OutBack))
            .Join(UITweenConvert.fadeTo(part, 1, 0.12f))
            .Call(() => UIEffect.Play(UIEffect.Arrival, viewNode, viewNode.disc.Center, 2.5f))
            .Wait(0.4f);
    }

    private void reloadList()
    {
        viewNode.rewardList.RenderItem = ShowReward;
        viewNode.rewardList.ItemCount = curSegReward.count;
        Describe();
        if (!IsDetail)
        {
            ShowSources();
            MakeRoom();
        }

        StackButtons();
    }

    private void ShowSources()
    {
        var sources = curSegReward.SelectMany(static one => one.sources ?? []).Distinct().ToList();
        var others = sources.Where(static one => one.type != SimpleRewardSourceType.Vip).OrderBy(static one => one.type).ToList();
        viewNode.hadMindSource.SelectedIndex = others.Count > 0 ? 1 : 0;
        viewNode.sourceLabel.reload(others);
        viewNode.hadVipSource.SelectedIndex = others.Count < sources.Count ? 1 : 0;
        if (others.Count < sources.Count && HasMainScreen)
            viewNode.vipLabel.reload(educationNode, () => new VipInfoWindow(sources));
        if (patronDataList.MinBy(static card => card.remainTime) is not { } endsFirst)
            return;

        viewNode.showPatron.SelectedIndex = 1;
        viewNode.patronLabel.reload(endsFirst, educationData.IsPatronOnSale(endsFirst));
        viewNode.patronLabel.btn.Clicked.Add(educationNode.ShowPatronOffers);
    }

    private void ShowReward(int index, UIObject item)
    {
        var (cell, one) = ((ItemNode)item, curSegReward[index]);
        cell.reload(one);
        cell.Clicked.Add(cancelAutoClose);
        cell.Touchable = !IsDetail; // its description stands below it
        var isNamed = curSegReward.count < Columns ? showName : one is { rewardType: SimpleRewardType.Equipment, count: 1 };
        cell.hideName.SelectedIndex = isNamed && !IsDetail ? 0 : 1;
        cell.nameLabel.Color = viewNode.noRewardLabel.Color;
        if (needAdvancedAni && one.rewardInstance is EquipmentInstance { equiped: true })
            cell.tipLabel.tipType.SelectedPage = "worn";
    }

    private void Describe()
    {
        if (!IsDetail || curSegReward.count == 0 || !HasMainScreen)
            return;

        viewNode.nameLabel.Text = CellOf(0).nameLabel.Text;
        viewNode.descNode.reload(educationNode, curSegReward[0]);
        var (frame, below) = (viewNode.bgLabel1, extraButtonList.Sum(static button => button.Height + ButtonGap));
        Lift(Math.Max(0, frame.Y + frame.Height + below + 2 * Rise - viewNode.Height));
    }

    /// <summary>Extends the list's frame upwards for its rows, as far as the screen allows.</summary>
    private void MakeRoom()
    {
        var (list, band) = (viewNode.rewardList, viewNode.bgLabel);
        var moreRows = Math.Max(0, curSegReward.count - 1) / Columns;
        list.Height = moreRows * RowHeight + LastRowHeight;
        list.Scale = new Vector2(curSegReward.count >= Columns ? 0.9f : 1.08f);
        list.ColumnGap = IsFew ? 110 : 40;
        band.Height = list.ScaleY * list.Height + BandMargins;
        Lift(Math.Min(moreRows * RowHeight / 2, HighestLift));
    }

    private void Lift(float by) => (viewNode.Y, lift) = (viewNode.Y + lift - by, by);

    /// <summary>Stacks the buttons below the rewards, within the screen.</summary>
    private void StackButtons()
    {
        UIObject above = IsDetail ? viewNode.bgLabel1 : viewNode.bgLabel;
        var top = above.Y + above.Height + (IsDetail ? 2 * ButtonGap : Rise);
        if (otherContentNode is { } result)
        {
            result.Position = new Vector2((viewNode.Width - result.Width) / 2, top - Rise / 2);
            top += result.Height;
        }

        var y = Math.Min(viewNode.Y + top, Adapter.Height - extraButtonList.Sum(static button => button.Height + ButtonGap));
        foreach (var button in extraButtonList)
            (button.Y, y) = (y, y + button.Height + ButtonGap);
    }

    private ItemNode CellOf(int index) => (ItemNode)viewNode.rewardList.GetItem(index)!;
}
