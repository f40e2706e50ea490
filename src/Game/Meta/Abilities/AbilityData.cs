namespace Game.Meta;

/// <summary>The player's progress with one ability. Methods that return false have changed nothing.</summary>
public sealed partial class AbilityData : LearnableData<AbilityConfig>
{
    private const int NeverUnlocked = -1;

    public event Action<AbilityData>? unlockEvent;
    public event Action<AbilityData>? gainEvent;
    public event Action<AbilityData>? unGainEvent;
    public event Action<AbilityData>? resetEvent;
    public event Action<AbilityData>? upgradeEvent;
    public event Action<AbilityData>? viewEvent;

    /// <summary>Raised after every change of status, level or additions.</summary>
    public event Action<AbilityData>? updateUIEvent;

    /// <summary>One of <see cref="AbilityType"/>. The run that offers it sets this and the next two.</summary>
    public string? type { get; set; }

    /// <summary>One of <see cref="AbilitySelectType"/>.</summary>
    public string? selectType { get; set; }

    public int sectId { get; set; }

    public AbilityStatus status { get; private set; }

    public AbilityUpgradeData upgradeData { get; private set; } = null!;

    /// <summary>How often it can still be picked. Not saved.</summary>
    public int selectCount { get; private set; }

    public DescObject unlockDescObj { get; private set; } = null!;
    public DescObject descObj { get; private set; } = null!;
    public DescObject maxLevelDescObj { get; private set; } = null!;

    public string name => config.localizedName;
    public string url => $"ui://CommonUI/AbilitySectIcon{sectId}";
    public string IconUrl => $"ui://TrialUI/AbilityIcon{id}";
    public int level => upgradeData.level;
    public int maxLevel => upgradeData.maxLevel;
    public string levelProgress => LocalizedUtils.Format("等级{0}/{1}", level, maxLevel);
    public string unlockActualDesc => unlockDescObj.getResult();
    public string actualDesc => descObj.getResult();
    public string maxLevelActualDesc => maxLevelDescObj.getResult();

    /// <summary>The focus that learning it costs, or its next level if it is learned.</summary>
    public double cost => status == AbilityStatus.Unlock ? config.gainCost : upgradeData.cost;

    /// <summary>Some abilities have a single level, so there is nothing more to buy once they are learned.</summary>
    private AbilityStatus LearnedStatus => upgradeData.isMaxLevel ? AbilityStatus.MaxLevel : AbilityStatus.Gain;

    /// <summary>What all levels up to this one cost together.</summary>
    /// <param name="level">-1 for the current level.</param>
    public double getCostToLevel(int level = -1) => upgradeData.effectConfig.getTotalCostByLevel(level == -1 ? this.level : level);

    public bool unlock()
    {
        if (status != AbilityStatus.Lock)
            return false;

        isNew = true;
        selectCount = config.selectCount;
        Become(AbilityStatus.Unlock, unlockEvent);
        return true;
    }

    public void select() => selectCount = Math.Max(0, selectCount - 1);

    public bool gain()
    {
        if (status != AbilityStatus.Unlock)
            return false;

        Become(LearnedStatus, gainEvent);
        return true;
    }

    public bool ungain()
    {
        if (status <= AbilityStatus.Lock)
            return false;

        Become(AbilityStatus.Lock, unGainEvent);
        return true;
    }

    /// <summary>Sets it back to unlocked and not learned, at its first level.</summary>
    public void reset()
    {
        status = AbilityStatus.Unlock;
        upgradeData.effectData!.upgradeLevel(upgradeData.effectConfig.level, replace: true);
        Tell(resetEvent);
    }

    public bool upgradeLevel(int level = 1)
    {
        if (status == AbilityStatus.MaxLevel)
            return false;

        upgradeData.upgradeLevel(level);
        Become(upgradeData.isMaxLevel ? AbilityStatus.MaxLevel : status, upgradeEvent);
        return true;
    }

    /// <summary>Takes back the levels that a run has added. Only for learned abilities.</summary>
    public void ReturnTo(int level)
    {
        if (this.level == level)
            return;

        upgradeData.effectData!.upgradeLevel(level, replace: true);
        Become(LearnedStatus, null);
    }

    public override void initialize()
    {
        base.initialize();
        upgradeData = new AbilityUpgradeData();
        valueAdditions.Clear();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("uo", unlockOrder, NeverUnlocked);
        cacheData.setBool("in", isNew);
        cacheData.setInt("status", (int)status);
        cacheData["upgrade"] = upgradeData.toCacheData();
        cacheData.setBool("ni", needAni);
        cacheData.setBool("hadTriggerDialog", hadTriggerDialog);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        needAni = parameters.boolValue("ni", parameters.boolValue("needAni"));
        status = (AbilityStatus)parameters.intValue("status");
        upgradeData.reloadData(parameters.dictionaryValue("upgrade"), config.upgrade);
        isNew = parameters.boolValue("in", parameters.boolValue("isNew"));
        unlockOrder = parameters.intValue("uo", parameters.intValue("unlockOrder", NeverUnlocked));
        hadTriggerDialog = parameters.boolValue("hadTriggerDialog");
        selectCount = parameters.intValue("selectCount");
        if (status >= AbilityStatus.Gain)
            status = LearnedStatus; // an update may have added levels
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        status = AbilityStatus.Unlock;
        upgradeData.reloadDataByConfig(config.upgrade);
        isNew = needAni = hadTriggerDialog = false;
        selectCount = 0;
        unlockOrder = NeverUnlocked;
    }

    protected override void updateValue()
    {
        base.updateValue();
        unlockDescObj = AbilityDescriptions.ToLearn(this);
        descObj = AbilityDescriptions.OfNextLevel(this);
        maxLevelDescObj = AbilityDescriptions.AtBest(this);
    }

    protected override void TellView() => viewEvent?.Invoke(this);

    private void Become(AbilityStatus newStatus, Action<AbilityData>? news)
    {
        status = newStatus;
        Tell(news);
    }

    private void Tell(Action<AbilityData>? news)
    {
        news?.Invoke(this);
        updateUIEvent?.Invoke(this);
    }
}

/// <summary>The player's progress with an ability.</summary>
public enum AbilityStatus
{
    Lock = 0,

    /// <summary>The player can learn it.</summary>
    Unlock = 1,

    /// <summary>The player has learned it.</summary>
    Gain = 2,

    MaxLevel = 3,
}
