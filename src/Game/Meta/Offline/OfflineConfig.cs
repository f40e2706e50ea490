namespace Game.Meta;

/// <summary>The offline gains, by the player's highest stage.</summary>
public sealed class OfflineConfig : NSConfigObject
{
    /// <summary>Ascending by first stage.</summary>
    public List<OfflineSegConfig> configList { get; private set; } = [];

    /// <summary>The segment of a stage. Before the first segment there are no gains.</summary>
    public OfflineSegConfig getCfgByStage(int stage)
    {
        for (var i = configList.Count - 1; i >= 0; i--)
        {
            if (configList[i].startStage <= stage)
                return configList[i];
        }

        return OfflineSegConfig.None;
    }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        var rows = parameters.listValue("config") ?? [];
        configList = [.. rows.OfType<Dictionary<string, object?>>().Select(OfflineSegConfig.Read).OrderBy(static one => one.startStage)];
    }
}

/// <summary>The gains per second from a certain highest stage on, and the most seconds that count.</summary>
public sealed record OfflineSegConfig(int startStage, int maxIdleTime, float weaponExpRate, SimpleRewardListConfig rewardRate)
{
    public static readonly OfflineSegConfig None = Read([]);

    public static OfflineSegConfig Read(Dictionary<string, object?> row)
    {
        var rates = new SimpleRewardListConfig();
        rates.initializeByParameters(row.dictionaryValue("rewardRate"));
        return new(row.intValue("startStage"), row.intValue("maxIdleTime", IC.OneDay), row.floatValue("weaponExpRate"), rates);
    }
}
