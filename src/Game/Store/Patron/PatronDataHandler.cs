namespace Game.Store;

/// <summary>The cards that pay every day.</summary>
public sealed class PatronDataHandler : SimpleDataHandler<PatronConfigRoot, PatronDataRoot, PatronDataHandler>
{
    public override string module => "patron";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: cards
public sealed class PatronConfigRoot : NSConfigObject;

public sealed class PatronDataRoot : UnitSimpleData<PatronConfigRoot>;
