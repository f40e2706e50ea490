namespace Game.Events;

/// <summary>The keys of an event's shop in the save.</summary>
/// <param name="Cells">The key of the cells. Empty where the shop itself holds a bare number for each id: {"3": 2}.</param>
/// <param name="Count">The key of the number within a cell.</param>
public sealed record ShopKeys(string Cells, string Count)
{
    public static readonly ShopKeys Bare = new("", "");
}

/// <summary>An event's exchange, or its packs: how often each entry was taken, and the resets.</summary>
public abstract class LimitedShop<TTable, C>(ShopKeys keys) : UnitSimpleData<TTable> where C : LimitedCellConfig
{
    public Dictionary<int, LimitedCell<C>> cells { get; private set; } = null!;

    /// <summary>Ascending by id.</summary>
    public List<LimitedCell<C>> cellList { get; private set; } = [];

    protected abstract IReadOnlyDictionary<int, C> Entries { get; }

    private bool IsBare => keys == ShopKeys.Bare;

    public override void initialize()
    {
        base.initialize();
        cells = [];
    }

    /// <summary>Begins a new run.</summary>
    public virtual void reset() => cellList.ForEach(static cell => cell.reset());

    /// <param name="resetType">One of <see cref="EventResetType"/>.</param>
    public void resetByType(int resetType) => cellList.FindAll(cell => cell.config.resetType == resetType).ForEach(static cell => cell.reset());

    public override Dictionary<string, object?> toCacheData()
    {
        if (IsBare)
            cellList.ForEach(cell => cacheData.setInt(ObjectConvert.toString(cell.id, ""), cell.takenCount));
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        cellList = cells.ById();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        if (!IsBare)
        {
            loadUserDataByDict(saved, keys.Cells, cells, Entries, _ => new LimitedCell<C>(keys.Count));
            return;
        }

        foreach (var (id, config) in Entries)
        {
            cells[id] = new LimitedCell<C>(keys.Count);
            cells[id].reloadByConfig(config);
            cells[id].takenCount = saved.intValue(ObjectConvert.toString(id, ""));
        }
    }
}
