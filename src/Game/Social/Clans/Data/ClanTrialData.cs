using Messages;

namespace Game.Social;

/// <summary>The result of a fight with the boss.</summary>
/// <param name="Score">Damage as a fraction of his full health.</param>
/// <param name="HpRate">His remaining health, in multiples of his basic health.</param>
/// <param name="Fight">Its <see cref="CallNumber"/>; 0 in a save from before they were numbered.</param>
public sealed record ClanTurn(double Score, double HpRate, int Period, long Fight = 0);

/// <summary>The clan's boss in the server's last record, and the player's fights of today.</summary>
public sealed class ClanTrialData : UnitSimpleData<ClanTrialConfig>
{
    public ClanTrialModel? model { get; private set; }

    /// <summary>Number of fights today.</summary>
    public int count { get; private set; }

    /// <summary>The player's last fight, until the server has accepted or refused the report.</summary>
    public ClanTurn? Unreported { get; set; }

    public UpdateTimeObject timeObject { get; private set; } = null!;

    public int remainCount => Math.Max(0, config.count - count);

    public bool canEnter => count < config.count;

    public override void initialize()
    {
        base.initialize();
        timeObject = new UpdateTimeObject { name = nameof(ClanTrialData), type = UpdateTimeType.Day };
        timeObject.startEvent += () => count = 0;
    }

    public void updateByModel(ClanTrialModel? model) => this.model = model;

    public void addCount(int cnt = 1) => count += EnvUtils.IsPreview() ? 0 : cnt;

    public void quitClan() => (model, count, Unreported) = (null, 0, null);

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("c", count);
        cacheData.setInt("tt", timeObject.targetTime);
        cacheData.Remove("turn");
        if (Unreported is { } turn)
            cacheData["turn"] = new Dictionary<string, object?> { ["s"] = turn.Score, ["hp"] = turn.HpRate, ["p"] = turn.Period, ["f"] = turn.Fight };
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        count = parameters.intValue("c");
        timeObject.targetTime = parameters.intValue("tt");
        Unreported = parameters.dictionaryValue("turn") is { } turn
            ? new ClanTurn(turn.doubleValue("s"), turn.doubleValue("hp"), turn.intValue("p"), turn.longValue("f"))
            : null;
    }
}
