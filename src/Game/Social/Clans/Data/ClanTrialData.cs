using Messages;

namespace Game.Social;

/// <summary>The result of a fight with the boss.</summary>
/// <param name="Score">Damage as a fraction of his full health.</param>
/// <param name="HpRate">His remaining health, in multiples of his basic health.</param>
/// <param name="Fight">Its <see cref="CallNumber"/>; 0 in a save from before they were numbered.</param>
public sealed record ClanTurn(double Score, double HpRate, int Period, long Fight = 0)
{
    public static ClanTurn? Load(Dictionary<string, object?>? saved) =>
        saved == null ? null : new(saved.doubleValue("s"), saved.doubleValue("hp"), saved.intValue("p"), saved.longValue("f"));

    public Dictionary<string, object?> ToCacheData() => new() { ["s"] = Score, ["hp"] = HpRate, ["p"] = Period, ["f"] = Fight };
}

/// <summary>The clan's boss in the server's last record, and the player's fights of today.</summary>
public sealed class ClanTrialData : UnitSimpleData<ClanTrialConfig>
{
    public ClanTrialModel? model { get; private set; }

    /// <summary>Number of fights today.</summary>
    public int count { get; private set; }

    /// <summary>The fight that he is in, as far as he has come. If the program's end cuts it off, the next start reports it.</summary>
    public ClanTurn? Running { get; set; }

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

    /// <summary>Today's fights stay counted: the server counts them in the next clan, too.</summary>
    public void quitClan() => (model, Running, Unreported) = (null, null, null);

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("c", count);
        cacheData.setInt("tt", timeObject.targetTime);
        foreach (var (key, turn) in (ReadOnlySpan<(string, ClanTurn?)>)[("run", Running), ("turn", Unreported)])
        {
            cacheData.Remove(key);
            if (turn != null)
                cacheData[key] = turn.ToCacheData();
        }

        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        count = parameters.intValue("c");
        timeObject.targetTime = parameters.intValue("tt");
        (Running, Unreported) = (ClanTurn.Load(parameters.dictionaryValue("run")), ClanTurn.Load(parameters.dictionaryValue("turn")));
    }
}
