namespace Game.Meta;

/// <summary>What is given, and how many: a base amount, and extras that others put on top under keys of their own.</summary>
public class SimpleRewardConfig
{
    private const string Stage = "stage";

    private double _baseCount;

    public SimpleRewardConfig() { }

    public SimpleRewardConfig(string key, Dictionary<string, object?>? config) => reload(key, config);

    /// <summary>The first pair of a dictionary: {"gold": 100}.</summary>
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

    /// <summary>Which one of its type; -1 for any.</summary>
    public int rewardId { get; set; }

    /// <summary>The chest that it lay in.</summary>
    public int sourceChestId { get; set; } = -1;

    public double baseCount => _baseCount;

    /// <summary>With all extras. Setting it sets the base amount.</summary>
    public double count
    {
        get;
        set
        {
            _baseCount = value;
            field = value + ExtraSum;
        }
    }

    /// <summary>What became of it, such as the new piece of equipment, or what a window shall show.</summary>
    public object? rewardInstance { get; set; }

    public string? rewardName { get; set; }

    /// <summary>One of <see cref="RewardTipType"/>.</summary>
    public int tipType { get; set; }

    public Dictionary<string, double> extraCounts { get; private set; } = [];

    /// <summary>Extras that are shown, but are in the amount already.</summary>
    public Dictionary<string, double> displayExtraCounts { get; private set; } = [];

    /// <summary>Whom the player owes the extras to.</summary>
    public List<SimpleRewardSource>? sources { get; private set; }

    /// <summary>What it may come to, for a look ahead.</summary>
    public List<NSCountConfig>? counts { get; set; }

    /// <summary>Is shown and not given.</summary>
    public bool display { get; set; }

    /// <summary>How much more there is at which stage.</summary>
    public LevelCountListObject? stageListObj { get; private set; }

    public bool updateByStage { get; private set; }

    public SimpleRewardLuckyBoxConfig? luckyBox { get; private set; }

    public int sortingOrder => rewardId + rewardType * 1000000;

    /// <summary>Something was put on top.</summary>
    public bool hadSource => baseCount != count || displayExtraCounts.Count > 0;

    /// <summary>Its row in the table of objects; none for the kinds that have tables of their own.</summary>
    public ObjectConfig? objectConfig => rewardType switch
    {
        SimpleRewardType.Resource => ObjectType.Resource,
        SimpleRewardType.Prop => ObjectType.Prop,
        SimpleRewardType.GetProp => ObjectType.GetProp,
        SimpleRewardType.GetResource => ObjectType.GetResource,
        _ => null,
    } is { } type ? ObjectDataHandler.Instance.GetObjectConfig(type, rewardId) : null;

    /// <summary>For equipment: the very piece, once the player has it.</summary>
    public virtual EquipmentInstance? equipmentInstance => rewardInstance as EquipmentInstance;

    /// <summary>For equipment and its pieces: all that the player has of that kind.</summary>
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

    /// <summary>Sets what it is, not how many; a lucky box brings its own number.</summary>
    /// <param name="config">May hold more about the key: how a resource grows with the stages, or what is in a box.</param>
    public void reload(string key, Dictionary<string, object?>? config)
    {
        var (type, id) = RewardKey.Read(key);
        if (type == SimpleRewardType.None)
            return;

        (rewardType, rewardId, stageListObj) = (type, id, null);
        if (type == SimpleRewardType.LuckyBox)
        {
            luckyBox = config.objectValueByDict<SimpleRewardLuckyBoxConfig>(key);
            count = luckyBox.count;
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
        luckyBox = new SimpleRewardLuckyBoxConfig();
        luckyBox.initializeByProtoConfig(luckyBoxConfig);
        count = luckyBox.count;
    }

    public void updateFinalCount() => count = baseCount;

    /// <param name="stage">-1 for none.</param>
    public void updateFinalCountByStage(int stage = -1)
    {
        if (stage == -1 || stageListObj == null)
            return;

        updateByStage = true;
        addExtraCount(Stage, baseCount * stageListObj.getCount(stage) - baseCount, null);
    }

    public void addExtraCount(string key, double cnt, SimpleRewardSource? source)
    {
        extraCounts[key] = extraCounts.GetValueOrDefault(key) + cnt;
        updateFinalCount();
        addSource(source);
    }

    public void addDisplayExtraCount(string key, double cnt, SimpleRewardSource? source)
    {
        displayExtraCounts[key] = displayExtraCounts.GetValueOrDefault(key) + cnt;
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

    public void addCount(double cnt, List<SimpleRewardSource>? sources)
    {
        count = baseCount + cnt;
        var known = this.sources?.ToArray() ?? [];
        foreach (var source in sources ?? [])
        {
            if (!Array.Exists(known, source.equal))
                addSource(source);
        }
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
            luckyBox = luckyBox,
        };
        other.count = baseCount;
        return other;
    }

    /// <summary>The key is empty for what is never saved.</summary>
    public (string Key, double Count) toCacheData() => (RewardKey.Write(rewardType, rewardId), count);

    /// <summary>With the number that stands at the key.</summary>
    internal void ReadWithCount(string key, Dictionary<string, object?> dict)
    {
        reload(key, dict);
        if (rewardType != SimpleRewardType.LuckyBox)
            count = rewardType == SimpleRewardType.None ? 0 : dict.doubleValue(key);
    }
}
