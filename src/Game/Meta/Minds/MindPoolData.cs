namespace Game.Meta;

/// <summary>A pool of inner arts, which unlock together.</summary>
public sealed class MindPoolData : UnitSimpleData<MindPoolConfig>
{
    public bool isUnlock { get; private set; }

    public List<MindData> list { get; } = [];

    public bool IsFull => list.TrueForAll(static mind => mind.status == MindStatus.MaxLevel);

    /// <returns>Whether the pool was locked until now.</returns>
    public bool unlock() => !isUnlock && (isUnlock = true);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["isUnlock"] = isUnlock;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        isUnlock = parameters.boolValue("isUnlock");
    }
}
