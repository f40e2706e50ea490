namespace Game.Meta;

/// <summary>Everything that is counted: gold, gems, keys, chips.</summary>
public sealed class ResourceDataHandler : SimpleDataHandler<ResourceConfigRoot, ResourceDataRoot, ResourceDataHandler>
{
    public override string module => "resource";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public ResourceData? GetCacheData(int id) => dataRoot?.getData(id);

    /// <param name="considerTempResource">Counts what is still on its way to its counter on the screen.</param>
    public bool checkEnough(int id, double cost, bool considerTempResource)
    {
        if (GetCacheData(id) is { } data)
            return data.checkEnough(cost, considerTempResource);

        Log.Error($"不存在id为{id}的资源");
        return false;
    }

    /// <summary>All of it, for something that there is none of.</summary>
    public double getLackCount(int id, double cost, bool considerTempResource) =>
        GetCacheData(id)?.getLackCount(cost, considerTempResource) ?? Math.Max(0, cost);
}
