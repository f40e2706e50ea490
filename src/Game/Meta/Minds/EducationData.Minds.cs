/*
 * Moves inner arts from locked through learned to their top level. A step first asks the MindData
 * or MindPoolData to change its own status, and events, saving and task reports follow only if it
 * agrees, so a repeated call does nothing. An art that reaches MaxLevel lets further pools open,
 * which unlocks their arts and may move the shop's pack. On start, startMind runs the same steps
 * over the saved progress.
 */
namespace Game.State;

/// <summary>Learning and upgrading inner arts, pool by pool. Nothing here takes inner force: the calling screen does.</summary>
public partial class EducationData
{
    public event Action<MindData>? unlockMindEvent;

    public event Action<MindData>? gainMindEvent;

    public event Action<MindData>? upgradeMindEvent;

    public event Action<MindData>? resetMindEvent;

    public event Action<MindPoolData>? unlockMindPoolEvent;

    public MindDataRoot mindDataRoot => MindDataHandler.Instance.dataRoot;

    /// <summary>
    /// Added to the pool's rate, not multiplied with it: -0.1 here and -0.05 for the pool make a
    /// cost of 100 into 85.
    /// </summary>
    public float stageMindCostRate => (float)getProperty(BattleProperty.StageMindCostRate);

    /// <summary>The inner force that the art's next step costs, with the player's discounts.</summary>
    public double getMindCost(MindData mind) => mind.cost * (1 + stageMindCostRate + PoolCostRate(mind.pool.id));

    public bool unlockMind(MindData mind)
    {
        if (!mind.unlock())
            return false;

        unlockMindEvent?.Invoke(mind);
        saveMind();
        return true;
    }

    public bool unlockMindPoolData(MindPoolData pool)
    {
        if (!pool.unlock())
            return false;

        UnlockMindsOf(pool);
        // For the first pool this gives null until enough of its arts are learned; gainMind asks
        // again then.
        var pack = activeXinfaPackById(pool.id);
        unlockMindPoolEvent?.Invoke(pool);
        // Raised even when the pack is null, so listeners must accept null.
        popupMindPackAction?.Invoke(pack);
        saveMind();
        return true;
    }

    /// <summary>Unlocks the first pool, and each pool after one whose arts are all at their top level.</summary>
    public void getNextMindPool()
    {
        MindPoolData? before = null;
        foreach (var pool in mindDataRoot.poolList)
        {
            // Open pools are tried again too, and the early return in unlockMindPoolData skips
            // them. If pool 1 is full and pool 2 is not, pool 2 is tried but pool 3 is left alone.
            if (before is null or { IsFull: true })
                unlockMindPoolData(pool);
            before = pool;
        }
    }

    public void gainMind(MindData mind)
    {
        if (!mind.gain())
            return;

        gainMindEvent?.Invoke(mind);
        saveMind();
        statHDXF();
        statYYXF();
        // The art already counts as learned here, so the second one learned in the first pool
        // meets the pack's condition.
        if (mind.pool.id == FirstMindPool && activeXinfaPackById(FirstMindPool) is { } pack)
            popupMindPackAction?.Invoke(pack);
        else
            checkPopupMindPack();
    }

    public void upgradeMind(MindData mind, int level = 1)
    {
        if (!mind.upgradeLevel(level))
            return;

        saveMind();
        upgradeMindEvent?.Invoke(mind);
        statSJXF();
        // An art that can be reset gets the status Reset at its top level, so it leaves here and
        // opens no pool.
        if (mind.status != MindStatus.MaxLevel)
        {
            checkPopupMindPack();
            return;
        }

        getNextMindPool();
        statYYMJXF();
    }

    public void resetMind(MindData mind)
    {
        if (SaveIf(mind.reset(), saveMind))
            resetMindEvent?.Invoke(mind);
    }

    public void viewMind(MindData mind) => SaveIf(mind.view(), saveMind);

    public void setMindNewAnimePlayed(MindData mind) => SaveIf(mind.playNewAnime(), saveMind);

    /// <returns>Whether the art's task has counted the report.</returns>
    public bool statMind(MindData mind, TaskParameters parameters) => SaveIf(mind.statCount(parameters), saveMind);

    public void saveMind() => addCacheData("mind");

    public void statHDXF(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.HDXF);

    public void statSJXF(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SJXF);

    public void statYYXF() => ReportMindsAbove(MindStatus.Unlock, TaskType.YYXF);

    public void statYYMJXF() => ReportMindsAbove(MindStatus.Gain, TaskType.YYMJXF);

    private void startMind()
    {
        if (mindDataRoot == null)
            return;

        // Unlocks arts of open pools that are still locked, such as ones added to the pool since
        // the last save; unlockMind ignores the others.
        foreach (var pool in mindDataRoot.poolList.Where(static pool => pool.isUnlock))
            UnlockMindsOf(pool);
        getNextMindPool();
        // The returned pack is dropped: it takes the level of the last open pool, but this call
        // offers nothing.
        if (mindDataRoot.poolList.FindLast(static pool => pool.isUnlock) is { } highest)
            activeXinfaPackById(highest.id);
    }

    /// <summary>
    /// Count visits all arts, as it must, because checkNext also rolls the day; Any would stop at
    /// the first change.
    /// </summary>
    private void checkNextMinds() => SaveIf(mindDataRoot?.dataList.Count(static mind => mind.checkNext()) > 0, saveMind);

    private float PoolCostRate(int pool) => pool is >= 2 and <= 5 ? (float)getProperty($"Stage{pool}MindCostRate") : 0;

    private void UnlockMindsOf(MindPoolData pool) => pool.list.ForEach(mind => unlockMind(mind));

    /// <summary>
    /// Relies on the numeric order of MindStatus. For arts with the statuses 1, 2, 3 and 4, Unlock
    /// gives 3 and Gain gives 2, since Reset ranks above MaxLevel.
    /// </summary>
    private void ReportMindsAbove(MindStatus status, int taskType) =>
        statTaskParameters(new TaskParameters(mindDataRoot?.dataList.Count(mind => mind.status > status) ?? 0), taskType);
}
