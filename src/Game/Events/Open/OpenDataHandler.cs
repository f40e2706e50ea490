namespace Game.Events;

/// <summary>When events, tasks and seasons are open.</summary>
public sealed class OpenDataHandler : SimpleDataHandler<OpenConfigRoot, OpenDataRoot, OpenDataHandler>
{
    public override string module => "open";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events - when they are open
public sealed class OpenConfigRoot : NSConfigObject;

public sealed class OpenDataRoot : UnitSimpleData<OpenConfigRoot>;

/// <summary>Whether something that comes and goes is there now.</summary>
public sealed class OpenData
{
    public bool isOpen { get; set; }
}
