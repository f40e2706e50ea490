namespace Game.State;

/// <summary>VIP points, the rewards of the levels, and hints at levels that would help the player.</summary>
partial class EducationData
{
    private const string Orange = "#FF6600";

    public event Action<VipData>? claimVipDataEvent;

    public VipDataRoot vipDataRoot => VipDataHandler.Instance.dataRoot;

    public bool IsVipOpen => vipDataRoot != null && unlockSystemDataRoot.vipUnlockData.isUnlock;

    /// <summary>Marks the level's reward as claimed; the caller gives it.</summary>
    public bool claimVipData(VipData data) => data.claim() && TellOfClaim(data);

    /// <summary>The same for its buckets alone.</summary>
    public bool claimVipBucketData(VipData data) => data.claimBucket() && TellOfClaim(data);

    public void saveVip() => addCacheData("vip");

    /// <param name="temp">Delays the banner until the flying points have arrived.</param>
    public void addVipPoint(int point, bool temp = false)
    {
        if (point == 0)
            return;

        if (point > 0 && mainNode is { hadStartBattleOver: true })
        {
            GuideAnimeManager.Instance.cacheVipGetAnime(vipDataRoot.level, vipDataRoot.vipPoint, point);
            if (!temp)
                clearTempVipPoint();
        }

        vipDataRoot.addPoint(point);
        saveVip();
    }

    /// <summary>The player's current perks of these types.</summary>
    public List<VipSkillConfig> VipPerks(params string[] types) =>
        IsVipOpen ? [.. types.Select(type => vipDataRoot.curData?.config.Perk(type)).OfType<VipSkillConfig>()] : [];

    /// <summary>The next level with this perk or more of it; null while VIP is locked.</summary>
    public VipData? NextVipLevelWith(string type) => IsVipOpen
        ? vipDataRoot.Ahead.FirstOrDefault(level => level.config.Perk(type) is { isNew: true } or { isUpgrade: true })
        : null;

    /// <summary>The stage or VIP level that raises the chest's best chance, as text; null if nothing does.</summary>
    public string? getVipOpenChestRateTargetString(int chestId)
    {
        if (chestConfigRoot.getConfig(chestId) is { stageConvertList: [.., var last] } chest)
        {
            var rise = chest.getNextConvertStageData() ?? last;
            return LocalizedUtils.Format(
                "(通过关卡{0}可将{1}抽取概率提升至{2})", StringConvert.colorString($"{rise.startStage}", Orange),
                LocalizedUtils.StringForKey(chest.poolList[^1].desc), Marked("[value%]", rise.rateList[^1] / rise.rateList.Sum()));
        }

        if (VipChestRateSkill.TypeFor(chestId) is not { } type)
            return null;

        // The chest of famous weapons already has better chances than level 2 could give it.
        var goal = vipDataRoot?.Ahead.FirstOrDefault(
            level => level.config.originSkillList.Exists(skill => skill.type == type) && (chestId, level.id) != (6000, 2));
        return goal == null ? null : LocalizedUtils.Format(
            "(达到{0}可将5星抽取概率提升至{1})", StringConvert.colorString($"Vip{goal.id}", Orange),
            Marked("[value0.0%]", goal.config.skills[type].value));

        static string Marked(string form, double rate) => StringConvert.colorString(PerkText.Fill(form, rate), Orange);
    }

    private void clearTempVipPoint()
    {
        GuideAnimeManager.Instance.addCachedVipAnime();
        Redeem(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.VIPPoint, double.MaxValue)); // the banner tells of all
    }

    private bool TellOfClaim(VipData data)
    {
        claimVipDataEvent?.Invoke(data);
        saveVip();
        return true;
    }
}
