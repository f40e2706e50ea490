namespace Game.State;

/// <summary>Offline gains: gold, iron and weapon experience for the time since the last claim, played or not.</summary>
public partial class EducationData
{
    /// <summary>Seconds between two updates of the time when the player was last seen.</summary>
    private const float PresenceInterval = 15;

    private float _currentOfflineStageTime;
    private float _currentOnlineTime;

    /// <summary>Raised every frame, before the time when the player was last seen is updated.</summary>
    public event Action? updateOfflineStageEvent;

    /// <summary>Raised with the gains, so that the player's bonuses can add to them.</summary>
    public event Action<SimpleRewardListConfig>? getOfflineRewardEvent;

    public OfflineData offlineData => OfflineDataHandler.Instance.dataRoot;

    public float offlineGetCoinRate => getFloatProperty(BattleProperty.OfflineGetCoinRate);

    public OfflineSegConfig OfflineSegment => offlineData.config.getCfgByStage(chapterData?.maxStage ?? 0);

    /// <summary>The most seconds that count, with the player's bonuses.</summary>
    public int MaxIdleTime => IdleCapAt(OfflineSegment);

    /// <summary>The seconds that count if the player claims now.</summary>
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

    /// <summary>Restarts the gains from zero.</summary>
    /// <returns>False if the server's time is unknown.</returns>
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
        if (unlockSystemDataRoot.offlineUnlockData.isUnlock
            && (offlineData.lastClaimTime == OfflineData.Never || offlineData.HasClaimedInFuture(NTPManager.Instance.time)))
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
