namespace Game.Social;

/// <summary>Invitations to friends.</summary>
public sealed class CallDataHandler : SimpleDataHandler<CallConfigRoot, CallDataRoot, CallDataHandler>
{
    public override string module => "call";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: invitations
public sealed class CallConfigRoot : NSConfigObject;

public sealed class CallDataRoot : UnitSimpleData<CallConfigRoot>;
