namespace Game.Meta;

/// <summary>The player's progress with one book: its status and level.</summary>
public sealed partial class BookData : LearnableData<BookConfig>
{
    public event Action<BookData>? unlockEvent;

    public event Action<BookData>? gainEvent;

    public event Action<BookData>? unGainEvent;

    public event Action<BookData>? resetEvent;

    public event Action<BookData>? upgradeEvent;

    public event Action<BookData>? viewEvent;

    /// <summary>Raised after every change of status, level or additions.</summary>
    public event Action<BookData>? updateUIEvent;

    public BookStatus status { get; private set; }

    public BookUpgradeData upgradeData { get; } = new();

    public BookData? prevSectBook { get; internal set; }

    /// <summary>Whether the book page leaves the book out. Not saved.</summary>
    public bool hide { get; internal set; }

    public string name => config.localizedName;

    public int level => upgradeData.level;

    public string levelProgress => LocalizedUtils.Format("等级{0}/{1}", level, upgradeData.maxLevel);

    /// <summary>The Focus that learning the book costs, or its next level if it is learned.</summary>
    public double NextCost => status == BookStatus.Unlock ? config.gainCost : upgradeData.cost;

    /// <summary>The Focus that all further levels cost, and learning the book if he has yet to do that.</summary>
    public double CostOfRest =>
        (status == BookStatus.Unlock ? config.gainCost : 0) + getCostToLevel(upgradeData.maxLevel) - getCostToLevel();

    public bool IsLocked => status == BookStatus.Lock;

    public bool IsLearned => status >= BookStatus.Gain;

    /// <summary>Whether this is the next book that the player can buy from its sect.</summary>
    public bool IsNextInSect => IsLocked && prevSectBook is not { IsLocked: true };

    /// <summary>Some books have a single level, so there is nothing more to buy once they are learned.</summary>
    private BookStatus LearnedStatus => upgradeData.isMaxLevel ? BookStatus.MaxLevel : BookStatus.Gain;

    public bool unlock()
    {
        if (!IsLocked)
            return false;

        isNew = true;
        return Become(BookStatus.Unlock, unlockEvent);
    }

    public bool gain() => status == BookStatus.Unlock && Become(LearnedStatus, gainEvent);

    /// <summary>Takes the book away. Its level stays.</summary>
    public bool ungain() => !IsLocked && Become(BookStatus.Lock, unGainEvent);

    /// <summary>Sets a learned book back to level 1.</summary>
    public void reset()
    {
        if (!IsLearned)
            return;

        upgradeData.ResetLevel();
        Become(LearnedStatus, resetEvent);
    }

    public bool upgradeLevel(int n)
    {
        if (status == BookStatus.MaxLevel)
            return false;

        upgradeData.upgradeLevel(n);
        return Become(upgradeData.isMaxLevel ? BookStatus.MaxLevel : status, upgradeEvent);
    }

    public bool unlockByReset(int count) => config.unlock.isNormal && count >= config.unlock.index && unlock();

    /// <summary>The Focus that all levels up to this one cost together; -1 means the current level.</summary>
    public double getCostToLevel(int level = -1) => upgradeData.effectConfig.getTotalCostByLevel(level == -1 ? this.level : level);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", (int)status);
        cacheData["upgrade"] = upgradeData.toCacheData();
        cacheData.setBool("isNew", isNew);
        cacheData.setBool("needAni", needAni);
        cacheData.setInt("unlockOrder", unlockOrder, -1);
        cacheData.setBool("hadTriggerDialog", hadTriggerDialog);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        upgradeData.reloadData(null, config.upgrade);
        status = config.unlock.type == BookUnlockType.Inited ? BookStatus.Unlock : BookStatus.Lock;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        upgradeData.reloadData(parameters.dictionaryValue("upgrade"), config.upgrade);
        status = (BookStatus)parameters.intValue("status");
        isNew = parameters.boolValue("isNew");
        needAni = parameters.boolValue("needAni");
        unlockOrder = parameters.intValue("unlockOrder", -1);
        hadTriggerDialog = parameters.boolValue("hadTriggerDialog");
        if (IsLearned)
            status = LearnedStatus; // an update may have added levels
    }

    protected override void TellView() => viewEvent?.Invoke(this);

    private bool Become(BookStatus newStatus, Action<BookData>? told)
    {
        status = newStatus;
        told?.Invoke(this);
        updateUIEvent?.Invoke(this);
        return true;
    }
}

public enum BookStatus
{
    Lock = 0,

    /// <summary>The player has the book and can learn it for Focus.</summary>
    Unlock = 1,
    Gain = 2,
    MaxLevel = 3,
}
