/*
 * Joins the stepwise refill and the counted top-ups of one energy, and passes time, loading and
 * saving on to both.
 */
namespace Game.Meta;

/// <summary>The player's data of one energy.</summary>
public sealed class EnergyData : UnitSimpleData<EnergyConfig>
{
    public EnergyBasicData basic { get; } = new();

    public EnergyAddData add { get; } = new();

    /// <summary>
    /// The single | runs both updates even if the first returns true; with || the second would then
    /// be skipped.
    /// </summary>
    public bool updateByNtpTime(int ntpTime) => basic.updateByNtpTime(ntpTime) | add.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["basic"] = basic.toCacheData();
        cacheData["add"] = add.toCacheData();
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        basic.reloadData(saved.dictionaryValue("basic"), config.basic);
        add.reloadData(saved.dictionaryValue("add"), config.add);
    }
}
