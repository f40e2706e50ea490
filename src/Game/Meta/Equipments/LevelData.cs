namespace Game.Meta;

/// <summary>The level of a skill on a piece of equipment. Its table has a single column, "effect".</summary>
public abstract class LevelData<C> : UnitData<C> where C : UnitConfig, new()
{
    /// <summary>Replaces a table that the configuration lacks: one level, which adds nothing.</summary>
    private static readonly C OneLevel = MakeOneLevel();

    public override UnitValueType[]? types => OneLevel.types;

    public UnitValueConfig effectConfig => Value.config;

    public int level => Value.level;

    public int maxLevel => Value.maxLevel;

    public bool isMaxLevel => Value.isMaxLevel;

    /// <summary>The price of the next level.</summary>
    public double cost => Value.cost;

    private UnitValueData Value => effectData!;

    /// <summary>Loads the saved level, or starts at level 1 if there is none.</summary>
    public void Load(Dictionary<string, object?>? saved, C? table) => reloadData(saved, table ?? OneLevel);

    /// <param name="replace">Sets the level instead of adding to it.</param>
    public void upgradeLevel(int lv = 1, bool replace = false) => Value.upgradeLevel(lv, replace);

    public float Now(string effect) => (float)Value.getEffect(effect);

    public float Next(string effect) => (float)Value.getNextEffect(effect);

    public float AtMost(string effect) => (float)Value.getMaxEffect(effect);

    private static C MakeOneLevel()
    {
        var table = new C();
        table.initialize(new Dictionary<string, object?> { [UnitValueType.Effect] = new Dictionary<string, object?> { ["maxLevel"] = 1 } });
        return table;
    }
}
