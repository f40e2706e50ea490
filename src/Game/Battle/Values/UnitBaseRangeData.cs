namespace Game.Battle;

/// <summary>The result of a draw from the ranges of an effect: which range, and the place in it.</summary>
public sealed class UnitBaseRangeData
{
    public int baseIndex { get; private set; }

    public float baseRate { get; private set; }

    public int baseExtraIndex { get; private set; }

    public float baseExtraRate { get; private set; }

    /// <summary>The saved data. It is always the same dictionary.</summary>
    public Dictionary<string, object?> cacheData { get; } = [];

    public void initialize(int baseIndex, float baseRate, int baseExtraIndex, float baseExtraRate)
    {
        setBase(baseIndex, baseRate);
        this.baseExtraIndex = baseExtraIndex;
        this.baseExtraRate = baseExtraRate;
    }

    public void initializeByData(Dictionary<string, object?>? parameters) => initialize(
        parameters.intValue("baseIndex"),
        parameters.floatValue("baseRate"),
        parameters.intValue("baseExtraIndex"),
        parameters.floatValue("baseExtraRate"));

    public void setBase(int baseIndex, float baseRate)
    {
        this.baseIndex = baseIndex;
        this.baseRate = baseRate;
    }

    public Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("baseIndex", baseIndex);
        cacheData.setFloat("baseRate", baseRate);
        cacheData.setInt("baseExtraIndex", baseExtraIndex);
        cacheData.setFloat("baseExtraRate", baseExtraRate);
        return cacheData;
    }
}
