/*
 * Splits the loaded bonuses into the listed ones and the speed-up, and finds the normal one that
 * ends first. updateValue makes the split, so until it has run the list is empty and
 * speedupAdsData is null. The two saved flags are cleared by view and viewSpeedUp, whose results
 * tell EducationData whether anything changed.
 */
namespace Game.Store;

/// <summary>All battle bonuses of the player, and whether he has looked at them.</summary>
public sealed partial class BattleAdsDataRoot : SimpleDataRoot<BattleAdsConfig, BattleAdsData, BattleAdsConfigRoot>, IUpdateTimeObject
{
    public event Action? newStatusChangeEvent;

    /// <summary>The normal and the special ones.</summary>
    public List<BattleAdsData> adsList { get; private set; } = [];

    public BattleAdsData? speedupAdsData { get; private set; }

    [Saved] public bool isNew { get; private set; }

    [Saved] public bool isSpeedUpNew { get; private set; } = true;

    public bool canUseFreeSpeedupCount => speedupAdsData is { isActive: false, hasFreeCount: true };

    public IEnumerable<BattleAdsData> RunningNormals =>
        adsList.Where(static bonus => bonus is { IsNormal: true, isActive: true });

    /// <summary>
    /// Null while no normal bonus runs.
    /// </summary>
    public BattleAdsData? FirstToEnd => RunningNormals.MinBy(static bonus => bonus.remainTime);

    public bool view()
    {
        if (!isNew)
            return false;

        isNew = false;
        newStatusChangeEvent?.Invoke();
        return true;
    }

    public bool viewSpeedUp()
    {
        (var wasNew, isSpeedUpNew) = (isSpeedUpNew, false);
        return wasNew;
    }

    /// <summary>
    /// Count visits every bonus, so each gets its day check; Any would stop at the first that
    /// reports a new day.
    /// </summary>
    public bool updateByNtpTime(int ntpTime) => dataList.Count(bonus => bonus.updateByNtpTime(ntpTime)) > 0;

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        isNew = true;
    }

    protected override void updateValue()
    {
        base.updateValue();
        adsList = dataList.FindAll(static bonus => bonus.config.activeType != BattleAdsActiveType.Speedup);
        speedupAdsData = dataList.Except(adsList).LastOrDefault();
        Global.Instance.addUpdateTime(this, BattleAdsDataHandler.Instance);
    }
}
