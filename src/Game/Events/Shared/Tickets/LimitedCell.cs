namespace Game.Events;

/// <summary>How often the player has taken something that an event gives only a limited number of times.</summary>
/// <param name="countKey">The key of the number in the save.</param>
public sealed class LimitedCell<C>(string countKey) : UnitSimpleData<C> where C : LimitedCellConfig
{
    public event Action? changed;

    /// <summary>How often it was taken since the last reset.</summary>
    public int takenCount { get; internal set; }

    /// <summary>Below zero when the limit was lowered, or a late payment was delivered beyond it.</summary>
    public int remainCount => config.limit - takenCount;

    public bool canTake => remainCount > 0;

    public bool isEndless => config.limit == int.MaxValue;

    /// <summary>Does not check the limit: what was paid for is delivered.</summary>
    public void take(int times = 1) => SetTaken(takenCount + times);

    public void reset() => SetTaken(0);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt(countKey, takenCount);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        takenCount = parameters.intValue(countKey);
    }

    private void SetTaken(int count)
    {
        takenCount = count;
        changed?.Invoke();
    }
}
