namespace Game.State;

/// <summary>VIP points, the rewards of the levels, and hints at levels that would help the player.</summary>
partial class EducationData
{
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

    /// <inheritdoc cref="StoreItemText.BetterOdds"/>
    public string? getVipOpenChestRateTargetString(int chestId) => StoreItemText.BetterOdds(this, chestId);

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
