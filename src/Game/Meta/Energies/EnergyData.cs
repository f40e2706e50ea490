namespace Game.Meta;

/// <summary>What the player has of one energy.</summary>
// TODO: energies - the daily top-ups (add)
public sealed class EnergyData : UnitSimpleData<EnergyConfig>
{
    public EnergyBasicData basic { get; } = new();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["basic"] = basic.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        basic.reloadByConfig(config.basic);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        basic.reloadData(parameters.dictionaryValue("basic"), config.basic);
    }
}
