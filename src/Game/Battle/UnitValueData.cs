using Game.Core;

namespace Game.Battle;

/// <summary>How far the player has raised a value.</summary>
// TODO: unit values - costs and effects, also those that are drawn within a range
public class UnitValueData : NSObject
{
    private Dictionary<string, object?> cacheData = null!;

    /// <summary>Gets the number of levels gained.</summary>
    public event Action<int>? upgradeEvent;

    public UnitValueConfig config { get; private set; } = null!;

    public int level { get; set; }

    public virtual int maxLevel => config.maxLevel;

    public override void init()
    {
        base.init();
        initialize();
    }

    public virtual void initialize()
    {
        cacheData = [];
        level = 1;
    }

    public virtual void reloadDataByData(Dictionary<string, object?>? parameters, UnitValueConfig config)
    {
        this.config = config;
        level = parameters.intValue("level", "lv", config.level);
        if (maxLevel > 0)
            level = Math.Min(level, maxLevel);
        updateValue();
    }

    public virtual void reloadDataByConfig(UnitValueConfig config)
    {
        this.config = config;
        level = config.level;
        updateValue();
    }

    public virtual void updateValue() => updateProperty();

    public virtual void updateProperty() { }

    /// <param name="replace">Sets the level instead of adding to it.</param>
    public virtual void upgradeLevel(int lv = 1, bool replace = false)
    {
        var old = level;
        level = (int)Math.Min(maxLevel, replace ? lv : (long)level + lv);
        updateProperty();
        upgradeEvent?.Invoke(level - old);
    }

    /// <summary>For a look at other levels: neither the highest level nor listeners count.</summary>
    public void testUpgradeLevel(int lv)
    {
        level = Math.Max(0, level + lv);
        updateProperty();
    }

    public virtual Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("lv", level, config.level);
        return cacheData;
    }
}
