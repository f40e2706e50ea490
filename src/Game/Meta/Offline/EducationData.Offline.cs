namespace Game.State;

/// <summary>Gold, iron and weapon experience accrue from one claim to the next, whether the game runs or not.</summary>
public partial class EducationData
{
    /// <summary>Seconds between two notes that the player is still there.</summary>
    private const float PresenceInterval = 15;

    private float _currentOfflineStageTime;
    private float _currentOnlineTime;

    /// <summary>Every frame, before the player's presence is noted.</summary>
    public event Action? updateOfflineStageEvent;

    /// <summary>Perks add their extra counts to the list.</summary>
    public event Action<SimpleRewardListConfig>? getOfflineRewardEvent;

    public OfflineData offlineData => OfflineDataHandler.Instance.dataRoot;

    public float offlineGetCoinRate => getFloatProperty(BattleProperty.OfflineGetCoinRate);

    public OfflineSegConfig OfflineSegment => offlineData.config.getCfgByStage(chapterData?.maxStage ?? 0);

    /// <summary>The seconds of absence that count at most, with perks.</summary>
    public int MaxIdleTime => IdleCapAt(OfflineSegment);

    /// <summary>The seconds that a claim would pay now.</summary>
    public int IdleTime => offlineData.lastClaimTime == OfflineData.Never
        ? 0
        : Math.Clamp(NTPManager.Instance.time - offlineData.lastClaimTime, 0, MaxIdleTime);

    public SimpleRewardListConfig getOfflineReward(int secondCount, int maxStage)
    {
        var segment = offlineData.config.getCfgByStage(maxStage);
        var reward = segment.rewardRate * Math.Min(secondCount, IdleCapAt(segment));
        reward.addExtraGoldByRate("extraOfflineGold", offlineGetCoinRate);
        getOfflineRewardEvent?.Invoke(reward);
        reward.removeAll(static entry => entry.count < 1);
        return reward;
    }

    public float getWeaponExpByOffline(int secondCount, int maxStage)
    {
        var segment = offlineData.config.getCfgByStage(maxStage);
        return segment.weaponExpRate * Math.Min(secondCount, IdleCapAt(segment));
    }

    /// <summary>The gains start again from nothing.</summary>
    /// <returns>False without server time.</returns>
    public bool updateOfflineClaimTime()
    {
        if (!NTPManager.Instance.isEffective)
            return false;

        offlineData.updateLastRewardTime(NTPManager.Instance.time);
        saveOffline();
        return true;
    }

    public void updateOfflineStageTime()
    {
        if (!NTPManager.Instance.isEffective)
            return;

        offlineData.updateLastOfflineTime(NTPManager.Instance.time);
        saveOffline();
    }

    public void saveOffline() => addCacheData("offline");

    private int IdleCapAt(OfflineSegConfig segment) => (int)getTotalOfflineTime(segment.maxIdleTime);

    private void updateOffline(float dt)
    {
        updateOfflineReward();
        updateOfflineStage();
        updateOnlineTime(dt);
    }

    private void updateOfflineReward()
    {
        if (offlineData.lastClaimTime == OfflineData.Never && unlockSystemDataRoot.offlineUnlockData.isUnlock)
            updateOfflineClaimTime();
    }

    private void updateOfflineStage()
    {
        updateOfflineStageEvent?.Invoke();
        _currentOfflineStageTime += Time.UnscaledDelta;
        if (_currentOfflineStageTime < PresenceInterval)
            return;

        _currentOfflineStageTime = 0;
        updateOfflineStageTime();
    }

    private void updateOnlineTime(float dt)
    {
        if (!EnvUtils.IsPreview() || (_currentOnlineTime += dt) < IC.OneMinute)
            return;

        offlineData.onlineTime += _currentOnlineTime;
        _currentOnlineTime = 0;
        saveOffline();
    }
}
