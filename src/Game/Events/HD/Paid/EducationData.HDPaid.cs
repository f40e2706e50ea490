namespace Game.State;

/// <summary>The rewards of the common events for all that the player has ever paid.</summary>
partial class EducationData
{
    public event Action<HDPaidRewardData>? hdPaidRewardCompleteEvent;

    /// <returns>The paid rewards that have just become claimable.</returns>
    public List<HDPaidRewardData> setHDCount(int count, HDData hd)
    {
        hd.setCount(count);
        saveHD();
        return hd.currData?.setPaidAmount(count) ?? [];
    }

    /// <summary>Sets the event's points to the VIP points of all orders of the player.</summary>
    public void setHDPaidAmount(HDData? hd)
    {
        if (hd is not { isOpen: true, currData: not null })
            return;

        var amount = Orders.Where(static order => order.isPurchased).Sum(static order => (float)(order.Product?.VipPoint ?? 0));
        setHDCount((int)MathF.Round(amount), hd).ForEach(reward => hdPaidRewardCompleteEvent?.Invoke(reward));
    }

    /// <param name="list">The rewards that the player has chosen; null for all.</param>
    /// <returns>The rewards given; null if the reward can't be claimed.</returns>
    public SimpleRewardListConfig? claimPaidReward(HDPaidRewardData reward, HDData hd, SimpleRewardListConfig? list = null) =>
        ClaimEarned(reward, hd, list ?? reward.reward);

    /// <returns>Whether the multiplier has risen.</returns>
    public bool addProbabilityResult(HDPaidRewardData reward)
    {
        saveHD();
        return reward.addProbabilityResult();
    }

    private SimpleRewardListConfig? ClaimEarned<TConfig>(HDClaimData<TConfig> reward, HDData hd, SimpleRewardListConfig list)
        where TConfig : HDClaimConfig, new() =>
        reward.claim() ? GiveOfEvent(hd, list) : null;
}
