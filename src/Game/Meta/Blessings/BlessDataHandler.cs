namespace Game.Meta;

/// <summary>Blessings, one of which the player chooses.</summary>
public sealed class BlessDataHandler : SimpleDataHandler<BlessConfigRoot, BlessDataRoot, BlessDataHandler>
{
    public override string module => "bless";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: blessings
public sealed class BlessConfigRoot : NSConfigObject;

public sealed class BlessDataRoot : UnitSimpleData<BlessConfigRoot>;
