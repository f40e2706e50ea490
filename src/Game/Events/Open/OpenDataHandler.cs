namespace Game.Events;

/// <summary>When events, tasks and seasons are open.</summary>
public sealed class OpenDataHandler : SimpleDataHandler<OpenConfigRoot, OpenDataRoot, OpenDataHandler>
{
    public override string module => "open";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    /// <returns>Null for an unknown id.</returns>
    public static OpenData? Find(int id) => Instance.dataRoot?.getData(id);
}

public sealed class OpenConfigRoot : SimpleConfigRoot<OpenConfig>;

public sealed partial class OpenDataRoot : SimpleDataRoot<OpenConfig, OpenData, OpenConfigRoot>, IUpdateTimeObject
{
    /// <summary>At least one window opened or closed in this second.</summary>
    public event Action? reachEndTimeAction;

    /// <summary>The player's number at the server that has told the times. Each server gives him another one.</summary>
    [Saved("user")] public int UserNumber { get; set; }

    /// <returns>Always false: the module is saved after each answer of the server, not by the clock.</returns>
    public bool updateByNtpTime(int ntpTime)
    {
        var turned = false;
        foreach (var window in dataList)
            turned |= window.updateByNtpTime(ntpTime);
        if (turned)
            reachEndTimeAction?.Invoke();
        return false;
    }

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, OpenDataHandler.Instance);
    }
}
