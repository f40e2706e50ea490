namespace Game.State;

/// <summary>The gift for the age of the player's account.</summary>
partial class EducationData
{
    /// <returns>The rewards given; null when they were claimed before.</returns>
    public SimpleRewardListConfig? claimBCHDReward(HDData hd) => hd.currData?.claimBCHDReward() is { } gift ? GiveOfEvent(hd, gift) : null;
}
