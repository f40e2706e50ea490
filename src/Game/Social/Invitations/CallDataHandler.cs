namespace Game.Social;

/// <summary>The invitations of hd5. Those of hd11 and hd17 have the same data in modules of their own.</summary>
public sealed class CallDataHandler : SimpleDataHandler<CallConfigRoot, CallDataRoot, CallDataHandler>
{
    public override string module => "call";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class CallDataHandler2 : SimpleDataHandler<CallConfigRoot, CallDataRoot, CallDataHandler2>
{
    public override string module => "call2";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class CallDataHandler3 : SimpleDataHandler<CallConfigRoot, CallDataRoot, CallDataHandler3>
{
    public override string module => "call3";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
