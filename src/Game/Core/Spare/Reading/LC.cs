namespace Game.Core;

/// <summary>
/// Keys of saved data. Short keys keep the saves small; games from before them have the long keys, whose constants begin with "Origin".
/// </summary>
public static class LC
{
    public const string IsNew = "in";
    public const string OriginIsNew = "isNew";
    public const string PlayNewAni = "pna";
    public const string OriginPlayNewAni = "playNewAni";
    public const string IsHalfCost = "ihc";
    public const string OriginIsHalfCost = "isHalfCost";
    public const string NeedAni = "ni";
    public const string OriginNeedAni = "needAni";
    public const string UnlockOrder = "uo";
    public const string OriginUnlockOrder = "unlockOrder";
    public const string Claimed = "c";
    public const string OriginClaimed = "claimed";
    public const string RewardClaimed = "rc";
    public const string OriginRewardClaimed = "rewardClaimed";
    public const string BucketClaimed = "bc";
    public const string OriginBucketClaimed = "bucketClaimed";

    public const string Miles = "miles";
    public const string FishCount = "fc";
    public const string FishWeight = "fw";
    public const string WeaknessCount = "wc";
    public const string Counts = "cs";
    public const string Count = "c";
    public const string TriggerCount = "tc";
    public const string UseCount = "uc";
    public const string Status = "s";
    public const string Exp = "exp";
    public const string Period = "p";
    public const string MaxWeight = "mw";
    public const string TargetTime = "tt";
    public const string Level = "lv";
}
