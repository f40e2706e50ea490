namespace Game.Meta;

/// <summary>What the player has of one book: whether he knows it, and how well.</summary>
public sealed partial class BookData : GrowthData<BookConfig>
{
    public event Action<BookData>? unlockEvent;

    public event Action<BookData>? gainEvent;

    public event Action<BookData>? unGainEvent;

    public event Action<BookData>? resetEvent;

    public event Action<BookData>? upgradeEvent;

    public event Action<BookData>? viewEvent;

    /// <summary>Follows every change of status, level or additions.</summary>
    public event Action<BookData>? updateUIEvent;

    /// <summary>One of <see cref="BookStatus"/>.</summary>
    public int status { get; private set; }

    public BookUpgradeData upgradeData { get; } = new();

    public bool isNew { get; private set; }

    /// <summary>The book page still has to reveal it.</summary>
    public bool needAni { get; private set; }

    /// <summary>The book page lists books in this order; -1 for those that were there from the start.</summary>
    public int unlockOrder { get; internal set; } = -1;

    public bool hadTriggerDialog { get; private set; }

    public BookData? prevSectBook { get; internal set; }

    /// <summary>The book page skips it. Not saved.</summary>
    public bool hide { get; internal set; }

    public string name => config.localizedName;

    public int level => upgradeData.level;

    public string levelProgress => LocalizedUtils.Format("等级{0}/{1}", level, upgradeData.maxLevel);

    /// <summary>Focus for learning it, or for its next level.</summary>
    public double NextCost => status == BookStatus.Unlock ? config.gainCost : upgradeData.cost;

    public bool IsLocked => status == BookStatus.Lock;

    public bool IsLearned => status >= BookStatus.Gain;

    /// <summary>A sect book that the player lacks, and before which he lacks none.</summary>
    public bool IsNextInSect => IsLocked && prevSectBook is not { IsLocked: true };

    public bool unlock()
    {
        if (!IsLocked)
            return false;

        isNew = true;
        return Become(BookStatus.Unlock, unlockEvent);
    }

    public bool gain() => status == BookStatus.Unlock && Become(BookStatus.Gain, gainEvent);

    /// <summary>The level stays.</summary>
    public bool ungain() => !IsLocked && Become(BookStatus.Lock, unGainEvent);

    /// <summary>A learned book goes back to level 1.</summary>
    public void reset()
    {
        if (!IsLearned)
            return;

        upgradeData.ResetLevel();
        Become(BookStatus.Gain, resetEvent);
    }

    public bool upgradeLevel(int n)
    {
        if (status == BookStatus.MaxLevel)
            return false;

        upgradeData.upgradeLevel(n);
        return Become(upgradeData.isMaxLevel ? BookStatus.MaxLevel : status, upgradeEvent);
    }

    /// <returns>Whether it was new.</returns>
    public bool view()
    {
        if (!isNew)
            return false;

        isNew = false;
        viewEvent?.Invoke(this);
        return true;
    }

    /// <returns>Whether it was still to be revealed.</returns>
    public bool playNewAnime()
    {
        var needed = needAni;
        needAni = false;
        return needed;
    }

    /// <returns>True the first time only.</returns>
    public bool triggerDialog()
    {
        var first = !hadTriggerDialog;
        hadTriggerDialog = true;
        return first;
    }

    public bool unlockByReset(int count) => config.unlock.isNormal && count >= config.unlock.index && unlock();

    /// <summary>The Focus that all levels up to this one cost; -1 means the current level.</summary>
    public double getCostToLevel(int level = -1) => upgradeData.effectConfig.getTotalCostByLevel(level == -1 ? this.level : level);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", status);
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
        status = parameters.intValue("status");
        isNew = parameters.boolValue("isNew");
        needAni = parameters.boolValue("needAni");
        unlockOrder = parameters.intValue("unlockOrder", -1);
        hadTriggerDialog = parameters.boolValue("hadTriggerDialog");
        if (status == BookStatus.MaxLevel && !upgradeData.isMaxLevel)
            status = BookStatus.Gain;
    }

    private bool Become(int newStatus, Action<BookData>? told)
    {
        status = newStatus;
        told?.Invoke(this);
        updateUIEvent?.Invoke(this);
        return true;
    }
}

public static class BookStatus
{
    public const int Lock = 0;

    /// <summary>It can be learned for Focus.</summary>
    public const int Unlock = 1;
    public const int Gain = 2;
    public const int MaxLevel = 3;
}
