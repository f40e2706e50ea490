namespace Game.State;

/// <summary>The rewards of trials, with their bonuses.</summary>
public partial class EducationData
{
    /// <summary>Raised when a reward is known, before the player gets it.</summary>
    public event Action<TrialData, SimpleRewardListConfig>? updateTrialFinalRewardEvent;

    /// <summary>Raised to collect the sources of a bonus on this trial's reward.</summary>
    public event Action<TrialDataRoot, List<SimpleRewardSource>>? checkTrialAdditionSourceEvent;

    /// <param name="baseRate">The completed fraction of the trial.</param>
    /// <param name="inMenu">Whether it is only displayed.</param>
    /// <returns>Copies, which the caller may change.</returns>
    public SimpleRewardListConfig getTrialReward(TrialData trialData, double baseRate = 1, bool passed = false, bool inMenu = false)
    {
        var (root, level) = (trialData.dataRoot, trialData.config);
        if (root.trialKey == TrialKey.Pvp)
            return getPvpTrialReward(root.pvpChapterIndex);

        var reward = (passed || inMenu) && !trialData.hadClaimFirstReward ? level.firstReward.deepCopy() : [];
        if (root.trialKey == TrialKey.Mystery && MysteryChips(trialData, inMenu) is { } chips)
            reward.add(chips);

        var rate = baseRate * (1 + TrialRewardBonus(root.trialKey));
        var main = root.trialKey == TrialKey.Gold ? instantiateReward(level.reward) : level.reward;
        reward.add(main.Concat(level.reward2)
            .Select(one => one.rewardType == SimpleRewardType.Resource ? one * rate : one.copy()));
        return reward;
    }

    /// <summary>The displayed reward of a perfect run: with the gold of all money boxes, and with a running boost.</summary>
    public SimpleRewardListConfig PromisedTrialReward(TrialData trialData)
    {
        var reward = getTrialReward(trialData, inMenu: true);
        if (reward.FirstOrDefault(static one => one is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gold }) is { } gold)
            gold.count += Math.Round(getCoinTrialGetCoin(trialData.config.GoldOfAllFoes));

        var key = trialData.dataRoot.trialKey;
        if (key == TrialKey.Gold ? propDataRoot.doubleGoldTrialReward : key == TrialKey.Iron && propDataRoot.doubleIronTrialReward)
        {
            foreach (var one in reward.Where(static one => one.rewardType == SimpleRewardType.Resource))
                one.addExtraCount(TrialStageObject.ExtraKey, one.count, null);
        }

        return reward;
    }

    public SimpleRewardListConfig getPvpTrialReward(int chapterIndex)
    {
        var honor = Trial10DataHandler.Instance.dataRoot.getHonorCountByPvpChapterIndex(chapterIndex);
        return [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Honor, honor)];
    }

    public void updateTrialFinalReward(TrialData trialData, SimpleRewardListConfig reward) =>
        updateTrialFinalRewardEvent?.Invoke(trialData, reward);

    public void checkTrialAdditionSource(TrialDataRoot root, List<SimpleRewardSource> sources) =>
        checkTrialAdditionSourceEvent?.Invoke(root, sources);

    private float TrialRewardBonus(string trialKey) => trialKey switch
    {
        TrialKey.Gold => coinTrialGetCoinRate,
        TrialKey.Iron => ironTrialRewardRate,
        TrialKey.CommonForgeMat => commonMatTrialRewardRate,
        TrialKey.FistForgeMat => fistMatTrialRewardRate,
        TrialKey.SwordForgeMat => swordMatTrialRewardRate,
        TrialKey.BladeForgeMat => bladeMatTrialRewardRate,
        TrialKey.StickForgeMat => stickMatTrialRewardRate,
        _ => 0,
    };

    private SimpleRewardConfig? MysteryChips(TrialData trialData, bool inMenu)
    {
        var equipment = equipmentConfigRoot.getConfig(trialData.dataRoot.equipment);
        if (equipment == null || !trialData.config.rewardByQuality.TryGetValue(equipment.quality.id, out var amount))
            return null;

        return new SimpleRewardConfig(SimpleRewardType.EquipmentChip, equipment.id, amount.rewardCount)
        {
            counts = inMenu && amount.counts.Count > 0 ? amount.counts : null,
        };
    }
}
