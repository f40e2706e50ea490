namespace Game.Events;

/// <summary>A reward for the VIP points of the player's purchases during the run.</summary>
public sealed class HDVipRewardConfig : HDClaimConfig;

/// <summary>The player's progress towards a VIP reward.</summary>
public sealed class HDVipRewardData : HDClaimData<HDVipRewardConfig>
{
    public override string redPointKey => $"{parent.redPointKey}VipReward{id}";

    public override string taskDesc => LocalizedUtils.Format("通过充值获得{0}vip点", config.count);

    public override string desc => LocalizedUtils.Format("通过充值获得{0}vip点可领取", config.count);

    /// <returns>Whether the reward has just become claimable.</returns>
    public bool addVipPoint(int points)
    {
        SetCount(count + points);
        return checkAddStatus();
    }

    /// <summary>Adds points that came as a gift. They do not earn the reward: if they reach it, it counts as claimed.</summary>
    public void addHD8Point(int points)
    {
        SetCount(count + points);
        if (status == HDClaimStatus.None && IsEarned)
            status = HDClaimStatus.Claim;
    }
}
