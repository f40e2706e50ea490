namespace Game.Events;

/// <summary>One lot, which is drawn at most once a day.</summary>
public sealed class KFQDRewardData : UnitSimpleData<KFQDRewardConfig>, IWeightObject
{
    public bool claim { get; private set; }

    public int weight => config.weight;

    public void claimReward() => claim = true;

    public void resetByDay() => claim = false;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("c", claim);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        claim = parameters.boolValue("c");
    }
}
