namespace Game.Data;

/// <summary>A configuration file with several groups of entries of one type, each under its own key.</summary>
public class SimpleMultiConfigRoot<T> : NSConfigObject where T : NSConfigObject, new()
{
    public Dictionary<string, Dictionary<int, T>> configs { get; protected set; } = [];

    /// <summary>Each group is sorted by id.</summary>
    public Dictionary<string, List<T>> configList { get; protected set; } = [];

    protected virtual IReadOnlyList<string> keys => SimpleMulti.Keys;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        configs = keys.ToDictionary(static key => key, key => parameters.objectDictValueByDict<T>(key));
        configList = configs.ToDictionary(
            static group => group.Key, static group => group.Value.Values.OrderBy(static config => config.id).ToList());
    }

    public T? getConfig(string key, int id) => configs.GetValueOrDefault(key)?.GetValueOrDefault(id);
}
