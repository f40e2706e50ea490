namespace Game.Data;

/// <summary>
/// A collection of objects that the player gets during the game. Each gets the next id, and no id is used twice, not even after a restart.
/// </summary>
public abstract class InstanceCollection<A, B, C> : UnitSimpleData<C> where B : SimpleInstance<A>, new()
{
    /// <summary>The next free id.</summary>
    public int instId { get; protected set; }

    /// <summary>In the order in which the player got them.</summary>
    public List<B> instanceDatas { get; private set; } = null!;

    public Dictionary<int, B> instances { get; private set; } = null!;

    public int instanceCount => instanceDatas.Count;

    /// <summary>The configuration that all of them share; null if each has its own.</summary>
    private protected abstract A SharedConfig { get; }

    public B? getInstance(int insId) => instances.GetValueOrDefault(insId);

    public override void initialize()
    {
        base.initialize();
        instId = 1;
        instanceDatas = [];
        instances = [];
    }

    public virtual B addInstanceData()
    {
        var instance = new B();
        instance.reloadDataByIdAndConfig(instId, SharedConfig);
        Add(instId, instance);
        instId++;
        return instance;
    }

    public virtual void removeInstanceData(B instanceData)
    {
        if (!instanceDatas.Remove(instanceData))
            return;

        instances.Remove(instanceData.id);
        Forget(instanceData);
    }

    public void clearInstanceData()
    {
        instanceDatas.Clear();
        instances.Clear();
        ForgetAll();
        instId = 1;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("instId", instId, 1);
        foreach (var instance in instanceDatas)
            instance.toCacheData();
        WriteSaved();
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        instId = parameters.intValue("instId", 1);
        ReadSaved(parameters);
        // If a save has lost its "instId", new objects would get used ids and replace the old objects.
        foreach (var id in instances.Keys)
            instId = Math.Max(instId, id + 1);
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        instId = 1;
    }

    private protected B Load(object? saved)
    {
        var instance = new B();
        instance.reloadByData(saved as Dictionary<string, object?>, SharedConfig);
        return instance;
    }

    private protected void Add(int id, B instance)
    {
        instanceDatas.Add(instance);
        instances[id] = instance;
        Remember(id, instance.toCacheData());
    }

    private protected abstract void ReadSaved(Dictionary<string, object?>? parameters);

    private protected abstract void WriteSaved();

    private protected abstract void Remember(int id, Dictionary<string, object?> saved);

    private protected abstract void Forget(B instance);

    private protected abstract void ForgetAll();
}
