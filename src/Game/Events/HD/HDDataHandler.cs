/*
 * Passes run changes, first-day stamps and clock ticks on to the data of each event, and reports
 * whether a tick left something to save. The root signs itself up for time updates in updateValue,
 * together with its handler.
 */
namespace Game.Events;

/// <summary>The live events that are made of common modules.</summary>
public sealed class HDDataHandler : SimpleDataHandler<HDConfigRoot, HDDataRoot, HDDataHandler>
{
    public override string module => "hd";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class HDConfigRoot : SimpleConfigRoot<HDConfig>;

public sealed class HDDataRoot : SimpleDataRoot<HDConfig, HDData, HDConfigRoot>, IUpdateTimeObject
{
    public void setNextHD(int maxStage) => dataList.ForEach(data => data.setNextHD(maxStage));

    public void setFirstDay() => dataList.ForEach(static data => data.setFirstDay());

    public bool updateByNtpTime(int ntpTime)
    {
        var changed = false;
        // Uses |= rather than ||, so the remaining events still tick after one has reported a
        // change.
        foreach (var data in dataList)
            changed |= data.updateByNTPTime(ntpTime);
        return changed;
    }

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, HDDataHandler.Instance);
    }
}
