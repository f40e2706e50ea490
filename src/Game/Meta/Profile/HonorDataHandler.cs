namespace Game.Meta;

/// <summary>The levels of honour.</summary>
public sealed class HonorDataHandler : SimpleDataHandler<HonorConfigRoot, HonorDataRoot, HonorDataHandler>
{
    public override string module => "honor";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: honour
public sealed class HonorConfigRoot : NSConfigObject;

public sealed class HonorDataRoot : UnitSimpleData<HonorConfigRoot>;
