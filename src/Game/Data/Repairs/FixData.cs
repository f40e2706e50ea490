namespace Game.Data;

public sealed class FixData : UnitSimpleData<FixConfig>
{
    /// <summary>Whether the repair has run for this player.</summary>
    public bool fix { get; set; }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["fix"] = fix;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        fix = parameters.boolValue("fix");
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        fix = false;
    }
}
