namespace Game.Store;

/// <summary>
/// The shelf of gem packs. Their first purchases are doubled again each month, unless it has a refresh timer.
/// </summary>
public sealed class StoreGemModuleData : StoreNormalModuleData
{
    private int monthEnd;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("tt", timeObject!.targetTime);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        monthEnd = parameters.intValue("tt");
    }

    protected override void updateValue()
    {
        base.updateValue();
        if (Refreshes)
            return;

        timeObject = new() { name = "storeGems", type = UpdateTimeType.Month };
        timeObject.startEvent += () => itemList.ForEach(static item => item.resetDoubleReward());
        Resume(timeObject, monthEnd);
    }
}
