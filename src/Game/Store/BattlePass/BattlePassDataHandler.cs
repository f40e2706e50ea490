namespace Game.Store;

/// <summary>The battle pass.</summary>
public sealed class BattlePassDataHandler : SimpleDataHandler<BPConfigRoot, BPDataRoot, BattlePassDataHandler>
{
    public override string module => "battlePass";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: battle pass
public sealed class BPConfigRoot : NSConfigObject;

public sealed class BPDataRoot : UnitSimpleData<BPConfigRoot>;
