namespace Game.Data;

/// <summary>
/// Loads one child for each entry of a configuration: from the save if it has one, else with the values of a new player. Children that
/// the configuration no longer has are dropped with the next save. Whatever was loaded here, <see cref="toCacheData"/> also saves.
/// </summary>
public partial class UnitSimpleData<C>
{
    /// <summary>The loaded children by their key in the save, which holds the saved form of each.</summary>
    private Dictionary<string, IEnumerable<IUnitSimpleData>>? children;

    /// <summary>Saves the children by id: {"7": {...}}.</summary>
    public void cacheUserDataByDict<B>(string key, Dictionary<int, B> cds) where B : IUnitSimpleData
    {
        var saved = new Dictionary<string, object?>(cds.Count);
        foreach (var (id, child) in cds)
            saved[ObjectConvert.toString(id, "")] = child.toCacheData();
        cacheData[key] = saved;
    }

    /// <summary>Saves the children as a list: [{"id": 7, ...}].</summary>
    public void cacheUserDataByList<B>(string key, Dictionary<int, B> cds) where B : IUnitSimpleData =>
        cacheData[key] = cds.Values.Select(static object? (child) => child.toCacheData()).ToList();

    public void loadUserDataByDict<A, B>(
        Dictionary<string, object?>? parameters, string key, Dictionary<int, B> cds, IReadOnlyDictionary<int, A>? ccs)
        where B : UnitSimpleData<A>, new() => loadUserDataByDict(parameters, key, cds, ccs, static _ => new B());

    /// <param name="factoryFunc">Creates the child, for owners with children of several classes.</param>
    protected void loadUserDataByDict<A, B>(
        Dictionary<string, object?>? parameters, string key, Dictionary<int, B> cds, IReadOnlyDictionary<int, A>? ccs,
        Func<A, B> factoryFunc) where B : UnitSimpleData<A>
    {
        foreach (var (name, value) in parameters.dictionaryValue(key) ?? [])
        {
            if (ccs != null && ccs.TryGetValue(Id(name, key), out var config))
                File(cds, LoadSaved(factoryFunc(config), value, config, $"{key}.{name}"));
        }

        AddMissing(cds, ccs, factoryFunc);
        cacheUserDataByDict(key, cds);
        (children ??= [])[key] = cds.Values;
    }

    protected void loadUserDataByList<A, B>(
        Dictionary<string, object?>? parameters, string key, Dictionary<int, B> cds, IReadOnlyDictionary<int, A>? ccs)
        where B : UnitSimpleData<A>, new()
    {
        foreach (var value in parameters.listValue(key) ?? [])
        {
            if (ccs != null && ccs.TryGetValue((value as Dictionary<string, object?>).intValue("id"), out var config))
                File(cds, LoadSaved(new B(), value, config, key));
        }

        AddMissing(cds, ccs, static _ => new B());
        cacheUserDataByList(key, cds);
        (children ??= [])[key] = cds.Values;
    }

    /// <summary>By position instead of id. Entries beyond the end of the save are loaded from an empty dictionary.</summary>
    protected void loadListUserData<A, B>(Dictionary<string, object?>? parameters, string key, List<B> cds, List<A> ccs)
        where B : UnitSimpleData<A>, new()
    {
        var saved = parameters.listValue(key);
        for (var i = 0; i < ccs.Count; i++)
        {
            var child = new B();
            if (saved == null)
                child.reloadByConfig(ccs[i]);
            else
                LoadSaved(child, i < saved.Count ? saved[i] : null, ccs[i], $"{key}.{i}");
            cds.Add(child);
        }

        cacheData[key] = cds.ConvertAll(static object? (child) => child.toCacheData());
        (children ??= [])[key] = cds;
    }

    private void SaveChildren()
    {
        if (children == null)
            return;

        foreach (var group in children.Values)
        {
            foreach (var child in group)
                child.toCacheData();
        }
    }

    private static int Id(string name, string key)
    {
        try
        {
            return ObjectConvert.toInt(name);
        }
        catch (Exception error) when (BadValue.PassedBy($"{key}.{name}", error))
        {
            throw;
        }
    }

    private static B LoadSaved<A, B>(B child, object? saved, A config, string place) where B : UnitSimpleData<A>
    {
        try
        {
            child.reloadByData(saved as Dictionary<string, object?>, config);
            return child;
        }
        catch (Exception error) when (BadValue.PassedBy(place, error))
        {
            throw;
        }
    }

    private static void AddMissing<A, B>(Dictionary<int, B> cds, IReadOnlyDictionary<int, A>? ccs, Func<A, B> make)
        where B : UnitSimpleData<A>
    {
        if (ccs == null)
            return;

        foreach (var (id, config) in ccs)
        {
            if (cds.ContainsKey(id))
                continue;

            var child = make(config);
            child.reloadByConfig(config);
            File(cds, child);
        }
    }

    private static void File<B>(Dictionary<int, B> cds, B child) where B : IUnitSimpleData => cds[child.id] = child;
}
