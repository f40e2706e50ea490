/*
 * Counts today's revivals in three separate tallies, for trials, normal stages and bought time,
 * and prices the next one. ReviveObject.Accept leads here through EducationData.onRevive, which
 * adds one and then saves. The tallies fall back to zero when timeObject raises its startEvent.
 */
namespace Game.Meta;

/// <summary>How often the player has continued after a defeat today.</summary>
public sealed partial class ReviveData : UnitSimpleData<ReviveConfig>, IUpdateTimeObject
{
    [Saved("targetTime")] private UpdateTimeObject timeObject { get; } = new() { name = "revive" };

    public ReviveData() => timeObject.startEvent += () => curReviveCount = curNormalReviveCount = curLimitReviveCount = 0;

    /// <summary>The number of times in trials.</summary>
    [Saved] public int curReviveCount { get; private set; }

    [Saved] public int curNormalReviveCount { get; private set; }

    [Saved] public int curLimitReviveCount { get; private set; }

    public int normalReviveCountPerDay => config.normalReviveCountPerDay;

    public int limitReviveCountPerDay => config.limitReviveCountPerDay;

    /// <summary>
    /// Trials share one tally, so a revival paid with gems lowers this number as well as one by ad.
    /// It isn't clamped and can drop below zero.
    /// </summary>
    public int remainAdReviveCount => config.adReviveCountPerDay - curReviveCount;

    public int remainNormalReviveCount => normalReviveCountPerDay - curNormalReviveCount;

    public int remainLimitReviveCount => limitReviveCountPerDay - curLimitReviveCount;

    public void addReviveCount(ReviveType type, int cnt)
    {
        switch (type)
        {
            case ReviveType.Ads or ReviveType.Gem: curReviveCount += cnt; break;
            case ReviveType.Normal: curNormalReviveCount += cnt; break;
            case ReviveType.Limit: curLimitReviveCount += cnt; break;
        }
    }

    /// <param name="count">The number of times before this one.</param>
    public double getReviveCostReviveCount(int count, ReviveType type)
    {
        var prices = type switch
        {
            ReviveType.Ads or ReviveType.Gem => config.trialReviveCost,
            ReviveType.Normal => config.normalReviveCost,
            ReviveType.Limit => config.limitReviveCost,
            _ => null,
        };
        // The index stops at the last price: with prices 10, 20 and 30, a count of 0 costs 10 and
        // a count of 5 costs 30. An empty list or the type None costs 0. The count must not be
        // negative.
        return prices is { Count: > 0 } ? prices[Math.Min(count, prices.Count - 1)] : 0;
    }

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    protected override void reloadDataByConfig() => timeObject.start();

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, ReviveDataHandler.Instance);
    }
}
