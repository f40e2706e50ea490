namespace Game.Meta;

/// <summary>When the player last claimed his offline gains, and when he was last seen. Both in server time.</summary>
public sealed partial class OfflineData : UnitSimpleData<OfflineConfig>
{
    public const int Never = -1;

    public int lastClaimTime { get; private set; } = Never;

    public int lastOfflineTime { get; private set; }

    /// <summary>Seconds played, counted in preview builds only.</summary>
    [Saved("ot")] public float onlineTime { get; set; }

    /// <summary>Whether a wrong clock was far ahead at the last claim.</summary>
    public bool HasClaimedInFuture(int time) => lastClaimTime - time > NTPManager.LongestSetBack;

    /// <summary>Moves back only after a wrong clock: otherwise the same hours would count twice if the clock is set back.</summary>
    public void updateLastRewardTime(int time) => lastClaimTime = HasClaimedInFuture(time) ? time : Math.Max(lastClaimTime, time);

    public void updateLastOfflineTime(int time) => lastOfflineTime = time;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("lastTime", lastOfflineTime);
        cacheData.setInt("lastClaimTime", lastClaimTime);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig() => (lastClaimTime, lastOfflineTime) = (Never, 0);

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        lastOfflineTime = parameters.intValue("lastTime", Never);
        lastClaimTime = parameters.intValue("lastClaimTime", Never);
    }
}
