namespace Game.Social;

/// <summary>The configuration of clans: founding, levels, tasks, boss, donations and store. The server reads the same file.</summary>
public sealed partial class ClanConfig : NSConfigObject
{
    [Read] public ClanCreateConfig create { get; private set; } = new();

    [Read] public ClanExpConfig exp { get; private set; } = new();

    [Read] public int startLevel { get; private set; }

    [Read] public int maxLevel { get; private set; }

    /// <summary>Limit for the experience of one member in a week; the server ignores the rest.</summary>
    [Read("weekExpLimit")] public int WeekExpLimit { get; private set; }

    [Read("perTask")] public Dictionary<int, ClanPerTaskConfig> perTasks { get; private set; } = [];

    [Read("memTask")] public Dictionary<int, ClanMemTaskConfig> memTasks { get; private set; } = [];

    [Read] public ClanTrialConfig trial { get; private set; } = new();

    [Read] public ClanDonateConfig donate { get; private set; } = new();

    [Read] public ClanStoreConfig store { get; private set; } = new();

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
}

/// <param name="currentLevelExp">The experience within the level.</param>
/// <param name="levelExp">The experience that the level needs.</param>
public readonly record struct ClanExpObject(double currentLevelExp, double levelExp, int level);

/// <summary>The price of founding a clan.</summary>
public sealed partial class ClanCreateConfig : NSConfigObject
{
    [Read] public string? type { get; private set; }

    /// <summary>In gems.</summary>
    [Read] public int count { get; private set; }
}

public sealed partial class ClanExpConfig : NSConfigObject
{
    [Read] public double baseValue1 { get; private set; }

    [Read] public double baseValue2 { get; private set; }

    [Read] public double baseRate1 { get; private set; }

    public double getLevelExp(int level) => baseValue1 * Math.Pow(baseRate1, level) + baseValue2 * level;
}

public sealed partial class ClanDonateConfig : NSConfigObject
{
    /// <summary>Number of chips that one request can receive.</summary>
    [Read] public int maxCount { get; private set; }

    /// <summary>Number of requests that a player may make in 24 hours.</summary>
    [Read] public int addCountByDay { get; private set; }

    /// <summary>Number of gifts that one player may make to a request.</summary>
    [Read] public int updateLimit { get; private set; }

    /// <summary>Number of gifts that a player may make in a day.</summary>
    [Read] public int donateCountByDay { get; private set; }
}
