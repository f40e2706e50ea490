using ChainedGiftHDUI;

namespace Game.Events;

/// <summary>One gift of a chain, as its card shows it.</summary>
/// <param name="Product">Null for a free gift.</param>
public sealed record ChainedGift(SimpleRewardListConfig Rewards, ShopProductConfig? Product);

/// <summary>The next six gifts of a chain on a winding way. Only the first can be taken; then the others move up.</summary>
public abstract class GiftChainWindow : BattleWindow<ChainedGiftMainNode, ChainedGiftNode>
{
    private const float AnimationDuration = 0.2f, AnimationDelay = 0.075f, AnimationSpawnOffsetX = 400, AnimationScaleStart = 0.3f;

    private ChainedGiftPricedPackNode[] displayNodes = [];
    private Vector2[] initialPositions = [];
    private TweenSequence? seq;

    /// <summary>Index of the gift on the first card. It lags behind <see cref="HeadIndex"/> until the cards have moved.</summary>
    private int shownHead;

    /// <summary>All gifts of the chain, including those already taken.</summary>
    protected abstract IReadOnlyList<ChainedGift> Gifts { get; }

    protected abstract int HeadIndex { get; }

    protected abstract OpenData? openData { get; }

    /// <summary>The page of the layout's controller <c>look</c> that draws this chain.</summary>
    protected abstract string Look { get; }

    private bool IsOver => openData is not { isOpen: true };

    protected abstract void TakeHead();

    protected override void OnInit()
    {
        base.OnInit();
        var view = viewNode;
        view.look.SelectedPage = Look;
        displayNodes =
        [
            view.pricedPackNode1, view.pricedPackNode2, view.pricedPackNode3,
            view.pricedPackNode4, view.pricedPackNode5, view.pricedPackNode6,
        ];
        initialPositions = Array.ConvertAll(displayNodes, static card => card.Position);
        Array.ForEach(displayNodes, card => card.look.SelectedPage = Look);
        view.pricedPackNode1.purchaseButton.Clicked.Add(purchasePack);
        Scope.Listen(openData, it => it.changeOpenAction += _ => reloadView());
        Scope.EverySecond(() => view.remainingTimeLabel.Text = IsOver
            ? LocalizedUtils.StringForKey("活动未开启")
            : LocalizedUtils.Format("距离活动结束：{0}", DateTimeFormatter.Default2Unit.GetFormatString(openData!.remainTime)));
        reloadView();
    }

    protected void reloadView()
    {
        seq?.Stop();
        (seq, shownHead) = (null, HeadIndex);
        var (view, gifts) = (viewNode, Gifts);
        var left = IsOver ? 0 : gifts.Count - shownHead;
        UIObject[] decoArrows = [view.arrow1, view.arrow2, view.arrow3, view.arrow4, view.arrow5];
        foreach (var (place, arrow) in decoArrows.Index())
            arrow.Visible = place + 1 < left;
        foreach (var (place, card) in displayNodes.Index())
        {
            (card.Position, card.Scale, card.Visible) = (initialPositions[place], Vector2.One, place < left);
            if (card.Visible)
                card.Show(gifts[shownHead + place], shownHead + place + 1, isHead: place == 0);
        }

        view.isSoldOut.SelectedIndex = left > 0 ? 0 : 1;
        view.soldoutLabel.Text = IsOver ? LocalizedUtils.StringForKey("活动已结束") : LocalizedUtils.StringForKey("已领完全部奖励");
        view.takenLabel.Text = $"{shownHead}/{gifts.Count}";
        view.takenBar.Width = view.takenTrough.Width * shownHead / Math.Max(1, gifts.Count);
        if (gifts is [.., var last])
            view.prizeList.FillRewards(last.Rewards, isClaimed: shownHead >= gifts.Count);
    }

    /// <summary>The taken card shrinks away, and the others follow one by one.</summary>
    protected void PlayPurchaseAnimation()
    {
        if (seq != null || shownHead == HeadIndex)
            return;

        seq = UIAction.createSequence(viewNode).Append(UITweenConvert.scaleTo(displayNodes[0], Vector2.Zero, AnimationDuration));
        for (var place = 1; place < displayNodes.Length; place++)
        {
            var move = UITweenConvert.moveTo(displayNodes[place], initialPositions[place - 1], AnimationDuration);
            seq.Insert(AnimationDuration + AnimationDelay * (place - 1), move);
        }

        seq.Call(BringInTail);
    }

    private void BringInTail()
    {
        seq = null;
        reloadView();
        var (head, tail) = (displayNodes[0], displayNodes[^1]);
        head.unlockAnim.Play();
        UIEffect.Show("eft_ui_35", head, head.purchaseButton.Position + head.purchaseButton.Size / 2)?.runRemoveActionByAnimation("ui2");
        (tail.X, tail.Scale) = (tail.X + AnimationSpawnOffsetX, new Vector2(AnimationScaleStart));
        UIAction.createSequence(tail)
            .Append(UITweenConvert.scaleTo(tail, Vector2.One, AnimationDuration))
            .Join(UITweenConvert.moveTo(tail, initialPositions[^1], AnimationDuration));
    }

    /// <summary>Takes the first gift. The button is never disabled, so it can't stay disabled, however a purchase ends.</summary>
    private void purchasePack()
    {
        if (shownHead == HeadIndex)
            TakeHead();
        else
            PlayPurchaseAnimation();
    }
}
