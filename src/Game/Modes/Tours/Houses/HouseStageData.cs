namespace Game.Modes;

public enum HouseStageDataStatus { Normal, Claimed }

/// <summary>A chest on the way to a finished house. It pays once, however often a ruin sets the house back.</summary>
public sealed class HouseStageData : UnitSimpleData<HouseStageConfig>
{
    public HouseStageDataStatus status { get; private set; }

    /// <returns>Whether it was still to be claimed.</returns>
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
