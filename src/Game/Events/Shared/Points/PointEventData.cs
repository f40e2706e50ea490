namespace Game.Events;

/// <summary>
/// The player's run of an event with points and chained tasks. An event with one table of rewards returns it as
/// <see cref="RewardTable"/>; for other tables it overrides the methods of <see cref="UnitSimpleData{C}"/> that load and save.
/// </summary>
public abstract class PointEventData<TConfig> : UnitSimpleData<TConfig>, ITaskEvent, IRenewedEvent where TConfig : PointEventConfig
{
    public event Action<IPointEvent>? changeCountAction;

    public int hdPoint { get; private set; }

    /// <summary>All points that the player has gained in this run.</summary>
    public int totalHDPoint { get; private set; }

    public Dictionary<int, ChainedTask> tasks { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<ChainedTask> taskList { get; private set; } = [];

    public OpenData? openData { get; private set; }

    public UnlockSystemData? unlockData { get; private set; }

    public EventRun Run { get; } = new();

    public abstract string module { get; }

    public virtual string channel => module + id;

    public abstract string redPointKey { get; }

    public string redPointTaskTabKey => redPointKey + "TaskTab";

    public int configId => id;

    public string name => config.name;

    public HDAppearanceConfig appearance => config.appearance;

    public List<string> activeModule => config.activeModule;

    public int order => config.order;

    public bool display => config.display;

    public int resourceType => config.resourceType;

    public bool isOpen => openData is not { isOpen: false } && unlockData is not { isUnlock: false };

    public IReadOnlyList<ChainedTask> Tasks => taskList;

    public bool CountsTasks => isOpen && display;

    public virtual IEnumerable<IGoal> Goals => taskList;

    /// <summary>Needs an initializer, as the constructor of this class already uses it.</summary>
    protected virtual IRewardTable<TConfig>? RewardTable => null;

    /// <summary>The keys under which the two amounts of points are saved.</summary>
    protected virtual (string Spendable, string Total) PointKeys => ("p", "tp");

    public void addCount(int cnt) => SetPoints(hdPoint + cnt, totalHDPoint + cnt);

    public void removeCount(int cnt) => SetPoints(hdPoint - cnt, totalHDPoint);

    public override void initialize()
    {
        base.initialize();
        (hdPoint, totalHDPoint, tasks) = (0, 0, []);
        RewardTable?.Clear();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt(PointKeys.Spendable, hdPoint);
        cacheData.setInt(PointKeys.Total, totalHDPoint);
        Run.Save(cacheData);
        return base.toCacheData();
    }

    protected virtual ChainedTask MakeTask() => new();

    /// <summary>Called after every change of the points, before <see cref="changeCountAction"/> is raised.</summary>
    protected virtual void PointsChanged() { }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (hdPoint, totalHDPoint) = (parameters.intValue(PointKeys.Spendable), parameters.intValue(PointKeys.Total));
        Run.Load(parameters);
    }

    protected override void updateValue()
    {
        base.updateValue();
        openData = OpenDataHandler.Find(config.open);
        unlockData = UnlockSystemDataHandler.Find(config.unlockId);
        taskList = tasks.ById();
        taskList.ForEach(task => task.Owner = this);
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, "task", tasks, config.tasks, _ => MakeTask());
        RewardTable?.Load(this, saved);
    }

    private void SetPoints(int spendable, int total)
    {
        (hdPoint, totalHDPoint) = (spendable, total);
        PointsChanged();
        changeCountAction?.Invoke(this);
    }
}
