namespace Game.Store;

/// <summary>A page of shelves. The store's screen shows those with an id below 100; the others are opened in a window.</summary>
public sealed partial class StoreTabConfig : NSConfigObject
{
    private List<int> moduleIds = [];

    [Read] public string? name { get; private set; }

    /// <summary>One of <see cref="StoreTabType"/>.</summary>
    [Read] public string type { get; private set; } = StoreTabType.Normal;

    /// <summary>The unlock that it needs; empty for none.</summary>
    public string unlockSystemKey { get; private set; } = "";

    public List<StoreModuleConfig> moduleList { get; } = [];

    [Read] public bool containFirstPayBtn { get; private set; }

    public bool IsOnScreen => id < 100;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        unlockSystemKey = parameters.stringValue("unlock", type == StoreTabType.Normal ? "" : type);
        moduleIds = parameters.intListValue("module");
    }

    internal void Link(StoreConfigRoot root)
    {
        foreach (var moduleId in moduleIds)
        {
            if (root.modules.TryGetValue(moduleId, out var module))
                moduleList.Add(module);
            else
                Log.Error($"不存在id为{moduleId}的商品模块");
        }
    }
}

public static class StoreTabType
{
    public const string Normal = "normal";
    public const string Chest = "chest";
    public const string Dashu = "dashu";
}
