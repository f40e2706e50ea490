namespace Game.State;

/// <summary>The gift for the age of his account.</summary>
partial class EducationData
{
    /// <returns>What was given; none when he has had it.</returns>
    public SimpleRewardListConfig? claimBCHDReward(HDData hd) => hd.currData?.claimBCHDReward() is { } gift ? GiveOfEvent(hd, gift) : null;
}
