using CommonUI;

namespace Game.Events;

/// <summary>
/// Sells one track: shows what it gives at once, the sum of its rows, and the price. The window closes once the track is bought.
/// </summary>
public abstract class TrackPurchaseWindow(RewardTrack track) : BattleWindow<TrackPurchaseMainNode, TrackPurchaseNode>
{
    private const int ShortName = 4;
    private const float LongTitleSize = 80;

    protected RewardTrack Track => track;

    protected abstract ITrackOwner Owner { get; }

    protected abstract ShopProductConfig? productConfig { get; }

    /// <summary>The rewards that the purchase gives at once.</summary>
    protected abstract SimpleRewardListConfig paidReward { get; }

    /// <summary>The address of the head's picture, 1440 x 512.</summary>
    protected abstract string Picture { get; }

    /// <summary>The rewards that stand first in the sum, in their order.</summary>
    protected abstract (int Type, int Id)[] Foremost { get; }

    protected override void OnInit()
    {
        base.OnInit();
        var title = LocalizedUtils.StringForKey(productConfig?.Title);
        (viewNode.bgLabel.Text, viewNode.bgLabel.Icon) = (LocalizedUtils.Format("购买{0}", title), Picture);
        if (title.Length > ShortName)
            viewNode.bgLabel.TitleFontSize = LongTitleSize; // it ends before the hero in the picture
        viewNode.descLabel.Text = LocalizedUtils.Format("解锁所有{0}奖励:", title);
        viewNode.rewardList1.FillRewards(paidReward.rewardList);
        viewNode.rewardList2.FillRewards(Owner.SumOf(track).OrderBy(getRewardSortingOrder));
        viewNode.Height -= viewNode.rewardList2.SpareHeight();
        viewNode.btn.Text = productConfig?.getProductPrice() ?? "";
        viewNode.btn.Clicked.Add(onClickPurchaseBtn);
        Scope.Listen(Owner, it => it.anyRewardStateChangeEvent += () =>
        {
            if (Owner.HasBought(track))
                CloseBtnEvent();
        });
    }

    protected virtual void onClickPurchaseBtn()
    {
        if (productConfig is { } product && !Owner.HasBought(track))
            educationData.buyIAP(product);
    }

    private int getRewardSortingOrder(SimpleRewardConfig reward) =>
        Array.IndexOf(Foremost, (reward.rewardType, reward.rewardId)) is >= 0 and var place ? place : Foremost.Length;
}
