namespace Game.Store;

/// <summary>A shelf that always shows its configured items. A refresh resets the limits of their first prices.</summary>
public class StoreNormalModuleData : StoreModuleData
{
    private int targetTime;

    protected bool Refreshes => config.refreshType != UpdateTimeType.None;

    public override void onBuyItemSucc(StoreItemData itemData, StoreItemCostData costData)
    {
        base.onBuyItemSucc(itemData, costData);
        if (itemList.Contains(itemData) && itemData.cost.limit.inCooldown)
            invokeRefreshItemEvent();
    }

    public override void refreshItem(EducationData educationData, bool reset = true)
    {
        base.refreshItem(educationData, reset);
        if (itemList.FindAll(item => item.cost.resetLimit(educationData)).Count == 0)
            return;

        isNew = true;
        invokeRefreshItemEvent();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("targetTime", Refreshes ? timeObject!.targetTime : 0);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        targetTime = parameters.intValue("targetTime");
    }

    protected override void updateValue()
    {
        AddItems(config.normalItemList.Select(static item => item.id));
        if (Refreshes)
            Resume(timeObject = NewRefreshTimer(), targetTime);
    }
}
