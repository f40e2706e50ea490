/*
 * Counts purchases and gift points towards the rewards of hdData8, as long as that event is open
 * and has current data. A purchase raises the event's points, then the gem rewards, then the VIP
 * rewards, and reports the affected ones through the two events. Gift points raise only the
 * event's points and the VIP rewards, and report nothing.
 */
namespace Game.State;

/// <summary>The extra rewards of the event hd8 for purchases during its run.</summary>
partial class EducationData
{
    public event Action<HDGemRewardData>? hdGemRewardCompleteEvent;

    public event Action<HDVipRewardData>? hdVipRewardCompleteEvent;

    public void addHDVipPoint(IAPInstance order)
    {
        // The cast drops a fraction, so 6.5 points would count as 6. An order without a product
        // counts for nothing.
        if (order.Product is { } product)
            addHDVipPoint(order, (int)product.VipPoint);
    }

    /// <summary>
    /// Without an order, the points still count for the VIP rewards, but no gem reward moves.
    /// </summary>
    public void addHDVipPoint(IAPInstance? order, int vipPoint)
    {
        if (hdData8 is not { isOpen: true, currData: { } content })
            return;

        addHDCount(vipPoint, hdData8);
        // FindAll updates all gem rewards before the first handler runs. A gem reward is reported
        // for each purchase that counts, even if it was claimable already; a VIP reward only when
        // it becomes claimable.
        foreach (var reward in content.gemRewardList.FindAll(reward => order != null && reward.addIAPInstance(order)))
            hdGemRewardCompleteEvent?.Invoke(reward);
        foreach (var reward in content.vipRewardList.FindAll(reward => reward.addVipPoint(vipPoint)))
            hdVipRewardCompleteEvent?.Invoke(reward);
        if (order != null && !content.iapOrderIds.Contains(order.orderId))
            content.iapOrderIds.Add(order.orderId);
    }

    public void addHD8Point(int vipPoint)
    {
        if (hdData8 is not { isOpen: true, currData: { } content })
            return;

        addHDCount(vipPoint, hdData8);
        // A VIP reward that a gift completes goes straight to Claim, so it can't be claimed
        // afterwards.
        content.vipRewardList.ForEach(reward => reward.addHD8Point(vipPoint));
    }

    /// <returns>The rewards given; null if the reward can't be claimed.</returns>
    public SimpleRewardListConfig? claimGemReward(HDGemRewardData reward, HDData hd) => ClaimEarned(reward, hd, reward.reward);

    /// <returns>The rewards given; null if the reward can't be claimed.</returns>
    public SimpleRewardListConfig? claimVipReward(HDVipRewardData reward, HDData hd) => ClaimEarned(reward, hd, reward.reward);
}
