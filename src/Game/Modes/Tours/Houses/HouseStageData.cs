namespace Game.Modes;

public enum HouseStageDataStatus { Normal, Claimed }

/// <summary>A chest for reaching a level of a house. It pays once, even if ruins set the house back.</summary>
public sealed class HouseStageData : UnitSimpleData<HouseStageConfig>
{
    public HouseStageDataStatus status { get; private set; }

    /// <returns>Whether it had not been claimed before.</returns>
    public bool claimed()
    {
        var wasOpen = status == HouseStageDataStatus.Normal;
        status = HouseStageDataStatus.Claimed;
        return wasOpen;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", (int)status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (HouseStageDataStatus)parameters.intValue("status");
    }
}
