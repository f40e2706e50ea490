namespace Game.Meta;

/// <summary>Inner arts.</summary>
public sealed class MindDataHandler : SimpleDataHandler<MindConfigRoot, MindDataRoot, MindDataHandler>
{
    public override string module => "mind";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: inner arts
public sealed class MindConfigRoot : NSConfigObject;

public sealed class MindDataRoot : UnitSimpleData<MindConfigRoot>;
