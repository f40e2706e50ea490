/*
 * Maps perks and rewards to the codes that choose a level tab's page. VipConfig.Follow takes the
 * first new or upgraded perk found in SpecialDict, unless the level already has a code; then the
 * last reward for which Of returns a code overrides it. VipLevelTabNode turns the result into a
 * page name.
 */
namespace Game.Store;

/// <summary>The most important perk of a VIP level, shown on its tab.</summary>
public static class VipSpecial
{
    /// <summary>
    /// None must stay 0, since a failed lookup in SpecialDict yields the default of int. The last
    /// three codes come from rewards through Of, not from perks. A new code also needs a page in
    /// VipLevelTabNode.PageOf.
    /// </summary>
    public const int None = 0, NoAds = 1, AdditionalIron = 2, ResetEnergyCount = 3, ResetEnergyCD = 4, PvPTrialEnterCount = 5,
        PvPTrialCD = 6, TrialEnterCount = 7, TrialCD = 8, MaxTrainingLevel = 9, ResetGetInternalForceRate = 10,
        ResetGetInternalForceCount = 11, BucketWeapon = 12, BucketArmor = 13, Avatar = 14;

    /// <summary>By the type of a perk that is new or upgraded.</summary>
    public static readonly IReadOnlyDictionary<string, int> SpecialDict = new Dictionary<string, int>
    {
        [VIPSkill.NoAds] = NoAds,
        [VIPSkill.GetIronRateByDisassemble] = AdditionalIron,
        [VIPSkill.ResetEnergyLimit] = ResetEnergyCount,
        [VIPSkill.ResetEnergyCD] = ResetEnergyCD,
        [VIPSkill.PvPTrialEnterCount] = PvPTrialEnterCount,
        [VIPSkill.PvPTrialCD] = PvPTrialCD,
        [VIPSkill.TrialEnterCount] = TrialEnterCount,
        [VIPSkill.TrialCD] = TrialCD,
        [VIPSkill.TrainLevelLimit] = MaxTrainingLevel,
        [VIPSkill.ResetGetInternalForceRate] = ResetGetInternalForceRate,
        [VIPSkill.ResetGetInternalForceCount] = ResetGetInternalForceCount,
    };

    /// <summary>
    /// An avatar counts whatever its id, a bucket only with one of two ids: bucket 205 gives 12,
    /// bucket 206 gives None.
    /// </summary>
    public static int Of(SimpleRewardConfig reward) => (reward.rewardType, reward.rewardId) switch
    {
        (SimpleRewardType.Avatar, _) => Avatar,
        (SimpleRewardType.Bucket, 205) => BucketWeapon,
        (SimpleRewardType.Bucket, 305) => BucketArmor,
        _ => None,
    };
}

/// <summary>The types of perks that code uses. The configuration may contain any type with a class.</summary>
public static class VIPSkill
{
    /// <summary>
    /// The constant's name is itself the type string that configured perks are matched with, so
    /// renaming one breaks the match. VipSkillConfig.ClassName builds on the same string: "NoAds"
    /// becomes "VipNoAdsSkill".
    /// </summary>
    public const string NoAds = nameof(NoAds);
    public const string GetIronRateByDisassemble = nameof(GetIronRateByDisassemble);
    public const string ResetEnergyLimit = nameof(ResetEnergyLimit);
    public const string ResetEnergyCD = nameof(ResetEnergyCD);
    public const string PvPTrialEnterCount = nameof(PvPTrialEnterCount);
    public const string PvPTrialCD = nameof(PvPTrialCD);
    public const string TrialEnterCount = nameof(TrialEnterCount);
    public const string TrialCD = nameof(TrialCD);
    public const string TrainLevelLimit = nameof(TrainLevelLimit);
    public const string ResetGetInternalForceRate = nameof(ResetGetInternalForceRate);
    public const string ResetGetInternalForceCount = nameof(ResetGetInternalForceCount);
    /// <summary>
    /// This type and those below have no entry in SpecialDict, so they don't give a level its
    /// special page.
    /// </summary>
    public const string MaxSTCount = nameof(MaxSTCount);
    public const string OfflineGold = nameof(OfflineGold);
    public const string OfflineTimeByStage = nameof(OfflineTimeByStage);
    public const string TotalOfflineTime = nameof(TotalOfflineTime);
    public const string OpenChest35Q5Rate = nameof(OpenChest35Q5Rate);
    public const string OpenChest45Q5Rate = nameof(OpenChest45Q5Rate);
}
