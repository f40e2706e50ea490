namespace Game.Modes;

public enum HouseStageDataStatus { Normal, Claimed }

/// <summary>A chest for reaching a level of a house. It pays once, even if ruins set the house back.</summary>
public sealed partial class HouseStageData : UnitSimpleData<HouseStageConfig>
{
    [Saved] public HouseStageDataStatus status { get; private set; }

    /// <returns>Whether it had not been claimed before.</returns>
    public bool claimed()
    {
        var wasOpen = status == HouseStageDataStatus.Normal;
        status = HouseStageDataStatus.Claimed;
        return wasOpen;
    }
}
