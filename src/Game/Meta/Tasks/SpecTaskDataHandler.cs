namespace Game.Meta;

/// <summary>Tasks that run for some minutes and pay for what is won meanwhile.</summary>
public sealed class SpecTaskDataHandler : SimpleDataHandler<SpecTaskConfigRoot, SpecTaskDataRoot, SpecTaskDataHandler>
{
    public override string module => "specTask";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: special tasks
public sealed class SpecTaskConfigRoot : NSConfigObject;

public sealed class SpecTaskDataRoot : UnitSimpleData<SpecTaskConfigRoot>;
