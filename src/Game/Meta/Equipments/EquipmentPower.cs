namespace Game.Meta;

/// <summary>A skill, ability, cap or damage over time on one of the player's pieces, which the player can upgrade.</summary>
/// <typeparam name="C">The configuration.</typeparam>
/// <typeparam name="T">The table of levels.</typeparam>
public abstract class EquipmentPower<C, T> : UnitSimpleData<C>, IEquipmentSkillInstance
    where C : IEquipmentSkillConfig where T : UnitConfig, new()
{
    private DescObject? descObj;

    /// <summary>The piece that has this skill.</summary>
    public EquipmentInstance instance { get; init; } = null!;

    public string name => LocalizedUtils.StringForKey(config.name);

    public string url => config.iconUrl;

    public virtual string desc => (descObj ??= Describe()).getResult();

    public int level => Levels.level;

    public int maxLevel => Levels.maxLevel;

    public virtual bool isLock => false;

    public bool passive => config.passive;

    public List<DescObject>? upgradeDescObjs => config.upgradeDescObjs;

    protected abstract LevelData<T> Levels { get; }

    protected abstract T? Table { get; }

    /// <summary>The key of its level in the saved data.</summary>
    protected virtual string LevelKey => "up";

    public void upgradeLevel(int level = 1) => upgradeLevel(level, replace: false);

    public virtual void upgradeLevel(int level, bool replace) => Levels.upgradeLevel(level, replace);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict(LevelKey, Levels.toCacheData());
        return base.toCacheData();
    }

    protected abstract DescObject Describe();

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        Levels.Load(null, Table);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        // The configuration decides the id, whatever the saved data say.
        id = config.configId;
        Levels.Load(parameters.dictionaryValue(LevelKey), Table);
    }
}
