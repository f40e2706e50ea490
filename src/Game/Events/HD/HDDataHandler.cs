namespace Game.Events;

/// <summary>The live events that are made of common parts.</summary>
public sealed class HDDataHandler : SimpleDataHandler<HDConfigRoot, HDDataRoot, HDDataHandler>
{
    public override string module => "hd";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: live events
public sealed class HDConfigRoot : NSConfigObject;

public sealed class HDDataRoot : UnitSimpleData<HDConfigRoot>;
