namespace Game.Events;

/// <summary>The weekly boss events.</summary>
public sealed class WeekHDDataHandler : SimpleDataHandler<WeekHDConfigRoot, WeekHDDataRoot, WeekHDDataHandler>
{
    public override string module => EduModule.WeekHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class WeekHDDataRoot : SimpleDataRoot<WeekHDConfig, WeekHDData, WeekHDConfigRoot>, IUpdateTimeObject
{
    /// <summary>Begins a new day on the passes when it is due.</summary>
    public bool updateByNtpTime(int ntpTime) => dataList.Count(data => data.updateByNTPTime(ntpTime)) > 0;

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, WeekHDDataHandler.Instance);
    }
}
