namespace Game.Events;

/// <summary>A reward for the VIP points of his purchases during the run.</summary>
public sealed class HDVipRewardConfig : HDClaimConfig;

/// <summary>How near he is to it.</summary>
public sealed class HDVipRewardData : HDClaimData<HDVipRewardConfig>
{
    public override string redPointKey => $"{parent.redPointKey}VipReward{id}";

    public override string taskDesc => LocalizedUtils.Format("通过充值获得{0}vip点", config.count);

    public override string desc => LocalizedUtils.Format("通过充值获得{0}vip点可领取", config.count);

    /// <returns>Whether it has just become claimable.</returns>
    public bool addVipPoint(int points)
    {
        SetCount(count + points);
        return checkAddStatus();
    }

    /// <summary>Points that come as a gift pass the reward by: it counts as claimed.</summary>
    public void addHD8Point(int points)
    {
        SetCount(count + points);
        if (status == HDClaimStatus.None && IsEarned)
            status = HDClaimStatus.Claim;
    }
}
