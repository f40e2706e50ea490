/*
 * Loads and holds one child per entry of Entries, keyed by id. Loading from the save and from the
 * configuration both lead to LoadEntries, which fills datas in place; updateValue then derives
 * dataList from it. Another initialize cleans the old children and starts with a new dictionary,
 * so references to the old one go stale.
 */
namespace Game.Data;

/// <summary>A module's player data with one child for each entry of its configuration, of whatever kind that is.</summary>
public abstract class UnitDataRoot<A, B, C> : UnitSimpleData<C> where B : UnitSimpleData<A>, new()
{
    public Dictionary<int, B> datas { get; protected set; } = null!;

    /// <summary>Sorted by id.</summary>
    public List<B> dataList { get; protected set; } = [];

    public virtual SimpleDataRootType dataRootType => SimpleDataRootType.Dict;

    /// <summary>The key of the children in the save.</summary>
    protected virtual string key => "data";

    private protected abstract IReadOnlyDictionary<int, A> Entries { get; }

    public B? getData(int id) => datas.GetValueOrDefault(id);

    public override void initialize()
    {
        base.initialize();
        // datas is still null when the base constructor calls this. The copy lets a child's clean
        // change datas during the loop.
        foreach (var child in datas?.Values.ToArray() ?? [])
            child.clean();
        datas = [];
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        LoadEntries(parameters);
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        LoadEntries(null);
    }

    protected override void updateValue()
    {
        base.updateValue();
        // A snapshot: children added to datas later don't show here until the next update.
        dataList = datas.ById();
    }

    /// <summary>
    /// With null parameters, each child starts from its configuration. Any other root type loads
    /// nothing here.
    /// </summary>
    private void LoadEntries(Dictionary<string, object?>? parameters)
    {
        if (dataRootType == SimpleDataRootType.Dict)
            loadUserDataByDict(parameters, key, datas, Entries);
        else if (dataRootType == SimpleDataRootType.List)
            loadUserDataByList(parameters, key, datas, Entries);
    }
}
