namespace Game.Meta;

/// <summary>The player's data of one energy.</summary>
public sealed class EnergyData : UnitSimpleData<EnergyConfig>
{
    public EnergyBasicData basic { get; } = new();

    public EnergyAddData add { get; } = new();

    public bool updateByNtpTime(int ntpTime) => basic.updateByNtpTime(ntpTime) | add.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["basic"] = basic.toCacheData();
        cacheData["add"] = add.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        basic.reloadByConfig(config.basic);
        add.reloadByConfig(config.add);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        basic.reloadData(parameters.dictionaryValue("basic"), config.basic);
        add.reloadData(parameters.dictionaryValue("add"), config.add);
    }
}
