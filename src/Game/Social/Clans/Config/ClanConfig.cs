namespace Game.Social;

/// <summary>The configuration of clans: founding, levels, tasks, boss, donations and store. The server reads the same file.</summary>
public sealed class ClanConfig : NSConfigObject
{
    public ClanCreateConfig create { get; private set; } = new();

    public ClanExpConfig exp { get; private set; } = new();

    public int startLevel { get; private set; }

    public int maxLevel { get; private set; }

    /// <summary>Limit for the experience of one member in a week; the server ignores the rest.</summary>
    public int WeekExpLimit { get; private set; }

    public Dictionary<int, ClanPerTaskConfig> perTasks { get; private set; } = [];

    public Dictionary<int, ClanMemTaskConfig> memTasks { get; private set; } = [];

    public ClanTrialConfig trial { get; private set; } = new();

    public ClanDonateConfig donate { get; private set; } = new();

    public ClanStoreConfig store { get; private set; } = new();

    /// <summary>At the highest level the bar stays full. If there are no levels, the level is -1.</summary>
    public ClanExpObject LevelOf(double totalExp)
    {
        for (var level = startLevel; level <= maxLevel; level++)
        {
            var need = exp.getLevelExp(level);
            if (totalExp < need || level == maxLevel)
                return new ClanExpObject(Math.Min(totalExp, need), need, level);

            totalExp -= need;
        }

        return new ClanExpObject(0, 0, -1);
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        create = parameters.objectValueByDict<ClanCreateConfig>("create");
        exp = parameters.objectValueByDict<ClanExpConfig>("exp");
        startLevel = parameters.intValue("startLevel");
        maxLevel = parameters.intValue("maxLevel");
        WeekExpLimit = parameters.intValue("weekExpLimit");
        perTasks = parameters.objectDictValueByDict<ClanPerTaskConfig>("perTask");
        memTasks = parameters.objectDictValueByDict<ClanMemTaskConfig>("memTask");
        trial = parameters.objectValueByDict<ClanTrialConfig>("trial");
        donate = parameters.objectValueByDict<ClanDonateConfig>("donate");
        store = parameters.objectValueByDict<ClanStoreConfig>("store");
    }
}

/// <param name="currentLevelExp">The experience within the level.</param>
/// <param name="levelExp">The experience that the level needs.</param>
public readonly record struct ClanExpObject(double currentLevelExp, double levelExp, int level);

/// <summary>The price of founding a clan.</summary>
public sealed class ClanCreateConfig : NSConfigObject
{
    public string? type { get; private set; }

    /// <summary>In gems.</summary>
    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = parameters.stringValue("type", null);
        count = parameters.intValue("count");
    }
}

public sealed class ClanExpConfig : NSConfigObject
{
    public double baseValue1 { get; private set; }

    public double baseValue2 { get; private set; }

    public double baseRate1 { get; private set; }

    public double getLevelExp(int level) => baseValue1 * Math.Pow(baseRate1, level) + baseValue2 * level;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        baseValue1 = parameters.doubleValue("baseValue1");
        baseValue2 = parameters.doubleValue("baseValue2");
        baseRate1 = parameters.doubleValue("baseRate1");
    }
}

public sealed class ClanDonateConfig : NSConfigObject
{
    /// <summary>Number of chips that one request can receive.</summary>
    public int maxCount { get; private set; }

    /// <summary>Number of requests that a player may make in 24 hours.</summary>
    public int addCountByDay { get; private set; }

    /// <summary>Number of gifts that one player may make to a request.</summary>
    public int updateLimit { get; private set; }

    /// <summary>Number of gifts that a player may make in a day.</summary>
    public int donateCountByDay { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        maxCount = parameters.intValue("maxCount");
        addCountByDay = parameters.intValue("addCountByDay");
        updateLimit = parameters.intValue("updateLimit");
        donateCountByDay = parameters.intValue("donateCountByDay");
    }
}
