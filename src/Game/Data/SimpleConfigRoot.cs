namespace Game.Data;

/// <summary>A configuration file with entries of one type, by id.</summary>
public class SimpleConfigRoot<T> : NSConfigObject where T : NSConfigObject, new()
{
    public Dictionary<int, T> configs { get; protected set; } = [];

    /// <summary>Sorted by id.</summary>
    public List<T> configList { get; protected set; } = [];

    /// <summary>The key of the entries in the file.</summary>
    protected virtual string key => "config";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        configs = parameters.objectDictValueByDict<T>(key);
        configList = configs.ById();
    }

    public virtual T? getConfig(int id) => configs.GetValueOrDefault(id);
}
