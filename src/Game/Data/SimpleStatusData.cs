using System.Runtime.CompilerServices;

namespace Game.Data;

/// <summary>Player data that is a status and nothing else, such as whether a reward is locked, earned or claimed.</summary>
public abstract class SimpleStatusData<C, S> : StatusData<C, S> where S : struct
{
    protected virtual string StatusKey => "status";

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt(StatusKey, Unsafe.BitCast<S, int>(status));
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        status = default;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = Unsafe.BitCast<int, S>(parameters.intValue(StatusKey));
    }
}
