namespace Game.Net;

/// <summary>Settings that the server can change without a new version of the game.</summary>
public sealed class SysLogicDataHandler : SimpleDataHandler<SysLogicConfigRoot, SysLogicDataRoot, SysLogicDataHandler>
{
    public override string module => "sysLogic";
}
