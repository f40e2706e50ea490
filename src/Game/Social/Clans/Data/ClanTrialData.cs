using Messages;

namespace Game.Social;

/// <summary>The clan's boss as the server saw him last, and the player's entries of today.</summary>
public sealed class ClanTrialData : UnitSimpleData<ClanTrialConfig>
{
    public ClanTrialModel? model { get; private set; }

    /// <summary>Entries used today.</summary>
    public int count { get; private set; }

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

    public void quitClan() => (model, count) = (null, 0);

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("c", count);
        cacheData.setInt("tt", timeObject.targetTime);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        count = parameters.intValue("c");
        timeObject.targetTime = parameters.intValue("tt");
    }
}
