namespace Game.Data;

/// <summary>Player data that is a status and nothing else, such as whether a reward is locked, earned or claimed.</summary>
public abstract class SimpleStatusData<C> : StatusData<C>
{
    protected virtual string StatusKey => "status";

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt(StatusKey, status);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        status = 0;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = parameters.intValue(StatusKey);
    }
}
