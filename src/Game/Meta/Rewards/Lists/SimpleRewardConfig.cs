namespace Game.Meta;

/// <summary>One reward and its amount: a base amount, and extras from other features, each under its own key.</summary>
public partial class SimpleRewardConfig
{
    private const string Stage = "stage";

    private SimpleRewardLuckyBoxConfig? ownBox;

    public SimpleRewardConfig() { }

    public SimpleRewardConfig(string key, Dictionary<string, object?>? config) => reload(key, config);

    /// <summary>Reads the first entry of a dictionary such as {"gold": 100}.</summary>
    public SimpleRewardConfig(Dictionary<string, object?> dict)
    {
        foreach (var key in dict.Keys)
        {
            ReadWithCount(key, dict);
            break;
        }
    }

    public SimpleRewardConfig(EquipmentInstance instance)
    {
        (rewardType, rewardId, rewardInstance) = (SimpleRewardType.Equipment, instance.config.id, instance);
        count = 1;
    }

    public SimpleRewardConfig(int rewardType, int rewardId, double count)
    {
        (this.rewardType, this.rewardId) = (rewardType, rewardId);
        this.count = count;
    }

    /// <summary>One of <see cref="SimpleRewardType"/>.</summary>
    public int rewardType { get; set; }

    /// <summary>The id within the type; -1 for any.</summary>
    public int rewardId { get; set; }

    /// <summary>Chests with these ids are letters with stickers. They stay closed in a list, and are opened when the player gets them.</summary>
    public bool IsStickerChest => rewardType == SimpleRewardType.Chest && rewardId is >= 9000 and <= 9999;

    /// <summary>The chest that the reward came from; -1 for none.</summary>
    public int sourceChestId { get; set; } = -1;

    public double baseCount { get; private set; }

    /// <summary>The amount with all extras. Setting it sets the base amount.</summary>
    public double count
    {
        get;
        set
        {
            baseCount = value;
            field = value + ExtraSum;
        }
    }

    /// <summary>The object that the reward has created, such as a piece of equipment, or one that a window should show.</summary>
    public object? rewardInstance { get; set; }

    public string? rewardName { get; set; }

    public RewardTipType tipType { get; set; }

    public Dictionary<string, double> extraCounts { get; private set; } = [];

    /// <summary>Extras that are already part of the amount and are only listed for display.</summary>
    public Dictionary<string, double> displayExtraCounts { get; private set; } = [];

    /// <summary>Where the extras come from.</summary>
    public List<SimpleRewardSource>? sources { get; private set; }

    /// <summary>Possible amounts, for a preview.</summary>
    public List<NSCountConfig>? counts { get; set; }

    /// <summary>Whether the reward is only shown and not given.</summary>
    public bool display { get; set; }

    /// <summary>Factors for the amount, by stage.</summary>
    public LevelCountListObject? stageListObj { get; private set; }

    public bool updateByStage { get; private set; }

    /// <summary>The box of a lucky box reward: its own, or the shared one with this reward's id, which then holds the whole amount.</summary>
    public SimpleRewardLuckyBoxConfig? luckyBox => ownBox ?? (
        rewardType == SimpleRewardType.LuckyBox
            ? LuckyBoxDataHandler.Instance.configRoot?.Boxes.GetValueOrDefault(rewardId)?.Times(count)
            : null);

    /// <summary>Whether this is an amount of a shared box, so that the player knows before what he gets.</summary>
    public bool IsOfSharedBox => rewardType == SimpleRewardType.LuckyBox && ownBox == null;

    /// <summary>How many boxes are opened when the reward is given.</summary>
    public int BoxesToOpen => ownBox == null ? 1 : (int)Math.Max(1, Math.Round(ownBox.count * count));

    public int sortingOrder => rewardId + rewardType * 1000000;

    /// <summary>The reward's row in the object table; null for types with tables of their own.</summary>
    public ObjectConfig? objectConfig => rewardType switch
    {
        SimpleRewardType.Resource => ObjectType.Resource,
        SimpleRewardType.Prop => ObjectType.Prop,
        SimpleRewardType.GetProp => ObjectType.GetProp,
        SimpleRewardType.GetResource => ObjectType.GetResource,
        _ => null,
    } is { } type ? ObjectDataHandler.Instance.GetObjectConfig(type, rewardId) : null;

    /// <summary>For equipment: the player's new piece; null before he has got it.</summary>
    public virtual EquipmentInstance? equipmentInstance => rewardInstance as EquipmentInstance;

    /// <summary>For equipment and its chips: the player's data of that kind of equipment.</summary>
    public EquipmentData? equipmentData => equipmentInstance?.equipmentData ?? EquipmentDataHandler.Instance.dataRoot?.getData(rewardId);

    private double ExtraSum
    {
        get
        {
            var sum = 0.0;
            foreach (var extra in extraCounts.Values)
                sum += extra;
            return sum;
        }
    }

    public static SimpleRewardConfig operator +(SimpleRewardConfig cfg1, SimpleRewardConfig cfg2)
    {
        var both = cfg1.copy();
        foreach (var (key, extra) in cfg2.extraCounts)
            both.extraCounts[key] = both.extraCounts.GetValueOrDefault(key) + extra;
        foreach (var (key, extra) in cfg2.displayExtraCounts)
            both.displayExtraCounts[key] = both.displayExtraCounts.GetValueOrDefault(key) + extra;
        foreach (var source in cfg2.sources ?? [])
            both.addSource(source);
        both.count = cfg1.baseCount + cfg2.baseCount;
        return both;
    }

    public static SimpleRewardConfig operator *(SimpleRewardConfig cfg, double factor)
    {
        var more = cfg.copy();
        more.extraCounts = cfg.extraCounts.ToDictionary(static pair => pair.Key, pair => pair.Value * factor);
        more.displayExtraCounts = cfg.displayExtraCounts.ToDictionary(static pair => pair.Key, pair => pair.Value * factor);
        more.count = cfg.baseCount * factor;
        return more;
    }

    /// <summary>Sets the type and id but not the amount, except for a lucky box, which configures its own.</summary>
    /// <param name="config">May hold more about the key: growth of a resource by stage, or the content of a box.</param>
    public void reload(string key, Dictionary<string, object?>? config)
    {
        var (type, id) = RewardKey.Read(key);
        if (type == SimpleRewardType.None)
            return;

        (rewardType, rewardId, stageListObj, ownBox) = (type, id, null, null);
        if (type == SimpleRewardType.LuckyBox && config?.GetValueOrDefault(key) is Dictionary<string, object?> box)
        {
            ownBox = new SimpleRewardLuckyBoxConfig();
            ownBox.initialize(box);
            count = ownBox.count;
        }
        else if (type == SimpleRewardType.Resource && config?.GetValueOrDefault(Stage + key) is List<object?> stages)
        {
            stageListObj = new LevelCountListObject(stages);
        }
    }

    public void initializeByProtoConfig(string key, ProtobufLuckyBoxConfig luckyBoxConfig)
    {
        initializeByProtoConfig(luckyBoxConfig);
        rewardId = RewardKey.Read(key).Id;
    }

    public void initializeByProtoConfig(ProtobufLuckyBoxConfig luckyBoxConfig)
    {
        (rewardType, rewardId) = (SimpleRewardType.LuckyBox, 1);
        ownBox = new SimpleRewardLuckyBoxConfig();
        ownBox.initializeByProtoConfig(luckyBoxConfig);
        count = ownBox.count;
    }

    public void updateFinalCount() => count = baseCount;

    /// <param name="stage">-1 leaves the amount as it is.</param>
    public void updateFinalCountByStage(int stage = -1)
    {
        if (stage == -1 || stageListObj == null)
            return;

        updateByStage = true;
        extraCounts[Stage] = baseCount * stageListObj.getCount(stage) - baseCount;
        updateFinalCount();
    }

    public void addExtraCount(string key, double cnt, SimpleRewardSource? source)
    {
        extraCounts[key] = extraCounts.GetValueOrDefault(key) + cnt;
        updateFinalCount();
        addSource(source);
    }

    public void clearExtraCount()
    {
        extraCounts.Clear();
        updateFinalCount();
    }

    public void addSource(SimpleRewardSource? source)
    {
        if (source != null)
            (sources ??= []).Add(source);
    }

    public SimpleRewardConfig copy()
    {
        var other = new SimpleRewardConfig
        {
            rewardType = rewardType,
            rewardId = rewardId,
            extraCounts = new(extraCounts),
            displayExtraCounts = new(displayExtraCounts),
            rewardInstance = rewardInstance,
            sources = sources == null ? null : [.. sources],
            tipType = tipType,
            display = display,
            counts = counts,
            stageListObj = stageListObj,
            updateByStage = updateByStage,
            ownBox = ownBox,
        };
        other.count = baseCount;
        return other;
    }

    /// <summary>The key is empty for types that are never saved.</summary>
    public (string Key, double Count) toCacheData() => (RewardKey.Write(rewardType, rewardId), count);

    /// <summary>Reads a key together with the amount that the dictionary has for it.</summary>
    internal void ReadWithCount(string key, Dictionary<string, object?> dict)
    {
        reload(key, dict);
        if (ownBox == null)
            count = rewardType == SimpleRewardType.None ? 0 : dict.doubleValue(key);
    }
}
