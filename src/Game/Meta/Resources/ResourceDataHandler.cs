namespace Game.Meta;

/// <summary>Loads and holds the player's resources.</summary>
public sealed class ResourceDataHandler : SimpleDataHandler<ResourceConfigRoot, ResourceDataRoot, ResourceDataHandler>
{
    public override string module => "resource";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public ResourceData? GetCacheData(int id) => dataRoot?.getData(id);

    /// <param name="considerTempResource">Includes rewards that are still flying to their counter on screen.</param>
    public bool checkEnough(int id, double cost, bool considerTempResource)
    {
        if (GetCacheData(id) is { } data)
            return data.checkEnough(cost, considerTempResource);

        Log.Error($"不存在id为{id}的资源");
        return false;
    }

    /// <summary>How much the player lacks; the whole cost for an unknown resource.</summary>
    public double getLackCount(int id, double cost, bool considerTempResource) =>
        GetCacheData(id)?.getLackCount(cost, considerTempResource) ?? Math.Max(0, cost);
}

public sealed class ResourceConfigRoot : SimpleConfigRoot<ResourceConfig>;
