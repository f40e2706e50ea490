/*
 * Builds player data in two levels, by group key and then by id, to match the groups of the
 * configuration. initialize creates an empty dictionary for each key, both reload methods fill
 * these through LoadEntries, with or without saved parameters, and updateValue derives the sorted
 * lists from them.
 */
namespace Game.Data;

/// <summary>A module's player data with one child for each entry of each group of its configuration file.</summary>
public class SimpleMultiDataRoot<A, B, C> : UnitSimpleData<C>
    where A : NSConfigObject, new()
    where B : UnitSimpleData<A>, new()
    where C : SimpleMultiConfigRoot<A>
{
    public Dictionary<string, Dictionary<int, B>> datas { get; protected set; } = null!;

    /// <summary>Each group is sorted by id.</summary>
    public Dictionary<string, List<B>> dataList { get; protected set; } = null!;

    public virtual SimpleDataRootType dataRootType => SimpleDataRootType.Dict;

    protected virtual IReadOnlyList<string> keys => SimpleMulti.Keys;

    public B? getData(string key, int id) => datas.GetValueOrDefault(key)?.GetValueOrDefault(id);

    public override void initialize()
    {
        base.initialize();
        datas = keys.ToDictionary(static key => key, static _ => new Dictionary<int, B>());
        dataList = [];
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        LoadEntries(null);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        LoadEntries(parameters);
    }

    /// <summary>
    /// Rebuilds each list from its group. Until this has run, dataList has no entry for a key,
    /// although datas already has one.
    /// </summary>
    protected override void updateValue()
    {
        base.updateValue();
        foreach (var (key, group) in datas)
            dataList[key] = [.. group.Values.OrderBy(static child => child.id)];
    }

    /// <summary>
    /// Needs initialize first, since datas[key] throws for a key that has no dictionary. A key that
    /// the configuration lacks passes null for its entries, and a dataRootType other than Dict or
    /// List loads nothing.
    /// </summary>
    private void LoadEntries(Dictionary<string, object?>? parameters)
    {
        foreach (var key in keys)
        {
            if (dataRootType == SimpleDataRootType.Dict)
                loadUserDataByDict(parameters, key, datas[key], config.configs.GetValueOrDefault(key));
            else if (dataRootType == SimpleDataRootType.List)
                loadUserDataByList(parameters, key, datas[key], config.configs.GetValueOrDefault(key));
        }
    }
}
