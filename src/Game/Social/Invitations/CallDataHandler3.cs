/*
 * Binds the module "call3" to a config type and a data type that declare nothing beyond what their
 * base classes give them.
 */
namespace Game.Social;

/// <summary>Invitations for those who were away.</summary>
public sealed class CallDataHandler3 : SimpleDataHandler<CallConfigRoot3, CallDataRoot3, CallDataHandler3>
{
    public override string module => "call3";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: invitations
public sealed class CallConfigRoot3 : NSConfigObject;

public sealed class CallDataRoot3 : UnitSimpleData<CallConfigRoot3>;
