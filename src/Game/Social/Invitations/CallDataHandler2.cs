namespace Game.Social;

/// <summary>Invitations, with rewards for how far friends come.</summary>
public sealed class CallDataHandler2 : SimpleDataHandler<CallConfigRoot2, CallDataRoot2, CallDataHandler2>
{
    public override string module => "call2";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: invitations
public sealed class CallConfigRoot2 : NSConfigObject;

public sealed class CallDataRoot2 : UnitSimpleData<CallConfigRoot2>;
