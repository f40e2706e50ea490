namespace Game.State;

/// <summary>The daily lots: which one is drawn, what it is worth to this player, and the rewards for the total.</summary>
partial class EducationData
{
    public KFQDDataRoot? kfqdDataRoot => KFQDDataHandler.Instance.dataRoot;

    /// <summary>The only event of daily lots that has a window.</summary>
    public KFQDData? kfqdData2 => kfqdDataRoot?.getData(2);

    public void saveKFQD() => addCacheData(EduModule.KFQD);

    /// <summary>
    /// Draws by weight among today's remaining lots, leaving out those that the player has no use for. The lot is not yet marked
    /// as drawn.
    /// </summary>
    public KFQDRewardData? getKFQDRewardData(KFQDData data) =>
        data.rewardList.FindAll(lot => !lot.claim && !IsOfNoUse(lot.config.reward)).getRandomOneByWeight();

    public SimpleRewardListConfig getKFQDRewardList(KFQDRewardData lot) => [.. lot.config.reward.Select(one => one * LotFactorOf(one))];

    /// <param name="lot">The drawn lot; null when a tea break only adds to the total.</param>
    public void addKFQDCount(bool byFree, KFQDData data, KFQDRewardData? lot)
    {
        lot?.claimReward();
        data.addCount(1, byFree);
        saveKFQD();
    }

    /// <summary>Claims a stage's reward; null unless the stage is ready.</summary>
    public SimpleRewardListConfig? ClaimKFQDStage(KFQDData data, KFQDStageData stage)
    {
        var reward = stage.Reward;
        return SaveIf(stage.claim(), saveKFQD) ? GiveOfEvent(data, reward) : null;
    }

    /// <summary>
    /// Whether the player has no use for a lot: its first reward is exhausted, and so is every other that can be.
    /// </summary>
    private bool IsOfNoUse(SimpleRewardListConfig reward) =>
        reward.count > 0 && IsExhausted(reward[0]) == true && reward.All(one => IsExhausted(one) != false);

    /// <summary>Whether the player can no longer spend a resource; null for one that always keeps its use.</summary>
    private bool? IsExhausted(SimpleRewardConfig one) => (one.rewardType, one.rewardId) switch
    {
        (SimpleRewardType.Resource, Resource.Contribution) =>
            sectDataRoot.dataList.SelectMany(static sect => sect.book.bookList).All(static book => book.status >= BookStatus.MaxLevel),
        (SimpleRewardType.Resource, Resource.WeaponExpJuan) => weaponDataRoot!.dataList.TrueForAll(static weapon => weapon.isMaxLevel),
        (SimpleRewardType.Resource, Resource.Sutongwan) => breakthroughData.isMaxLevel,
        _ => null,
    };

    /// <summary>
    /// By how much a lot's reward grows with the player's progress. At least 1: without an arena tier, honor would otherwise be
    /// 0.
    /// </summary>
    private double LotFactorOf(SimpleRewardConfig one) => Math.Max(1, Math.Round((one.rewardType, one.rewardId) switch
    {
        (SimpleRewardType.Resource, Resource.Honor) => pvpTrialDataRoot?.getHonorCountByPvpChapterIndex(pvpTrialDataRoot.pvpTier) ?? 1,
        (SimpleRewardType.Resource, Resource.Iron) => Trial4DataHandler.Instance.dataRoot.reward.FirstOrDefault()?.count ?? 1,
        (SimpleRewardType.Resource, Resource.Gold) => chapterData?.maxStage ?? 1,
        _ => 1,
    }));
}
