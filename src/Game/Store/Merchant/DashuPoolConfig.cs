namespace Game.Store;

/// <summary>The possible items of one of the merchant's slots.</summary>
public sealed partial class DashuPoolConfig : NSConfigObject
{
    [Read] public Dictionary<int, DashuPoolItemConfig> item { get; private set; } = [];

    [Read] public DashuPoolType type { get; private set; }

    /// <summary>Additional entries, by the id of the arena's theme during which they are included.</summary>
    public Dictionary<int, Dictionary<int, DashuPoolItemConfig>> rankItem { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        var byTheme = parameters.dictionaryValue("rankItem") ?? [];
        rankItem =
            byTheme.Keys.ToDictionary(static key => ObjectConvert.toInt(key), byTheme.objectDictValueByDict<DashuPoolItemConfig>);
    }
}

/// <summary>When the drawn entries return to a pool.</summary>
public enum DashuPoolType
{
    /// <summary>At each refresh of the shelf.</summary>
    Normal = 0,

    /// <summary>When it is empty, so that every entry is drawn in its turn.</summary>
    Pickout = 1,

    /// <summary>Never.</summary>
    Rank = 2,
}

/// <summary>An entry of a pool: a store item, or another pool to draw from.</summary>
public sealed partial class DashuPoolItemConfig : NSConfigObject, IWeightObject
{
    /// <summary>-1 for none.</summary>
    [Read] public int itemId { get; private set; } = IC.NotFound;

    /// <summary>-1 for none.</summary>
    [Read] public int poolId { get; private set; } = IC.NotFound;

    /// <summary>The item with that id, or one that is defined within the entry.</summary>
    public StoreItemConfig? itemConfig { get; private set; }

    [Read] public int beginStage { get; private set; }

    [Read] public int endStage { get; private set; } = int.MaxValue;

    [Read] public int weight { get; private set; } = 1;

    /// <summary>Only included while the player lacks pills for the highest breakthrough level.</summary>
    [Read] public bool sutongwan { get; private set; }

    /// <summary>Only included once he has enough of them.</summary>
    [Read] public bool sutongwanPool { get; private set; }

    /// <summary>A pool gives at most one such entry a day.</summary>
    [Read] public bool key { get; private set; }

    /// <summary>Only included while the arena's theme has this kind of weapon; -1 for always.</summary>
    [Read] public int themeWeapon { get; private set; } = IC.NotFound;

    public void reloadItem(StoreItemConfig? config)
    {
        itemConfig = config ?? itemConfig;
        itemId = config?.id ?? IC.NotFound;
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        itemConfig = parameters.dictionaryValue("item") == null ? null : parameters.objectValueByDict<StoreItemConfig>("item");
}
