namespace Game.Meta;

/// <summary>A tier of inner arts. All of them become available together.</summary>
public sealed class MindPoolData : UnitSimpleData<MindPoolConfig>
{
    public bool isUnlock { get; private set; }

    public List<MindData> list { get; } = [];

    public bool IsFull => list.TrueForAll(static mind => mind.status == MindStatus.MaxLevel);

    /// <returns>Whether it was locked.</returns>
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
