namespace Game.Meta;

/// <summary>A single setting that is saved on its own.</summary>
public class SettigSingleData<T>
{
    public T? value { get; protected set; }

    public Dictionary<string, object?> cacheData { get; } = [];

    public void setValue(T value) => this.value = value;

    public Dictionary<string, object?> toCacheData()
    {
        cacheData["value"] = value;
        return cacheData;
    }
}
