namespace Game.Meta;

/// <summary>Which parts of the game are open.</summary>
public sealed class UnlockSystemDataHandler
    : SimpleDataHandler<UnlockSystemConfigRoot, UnlockSystemDataRoot, UnlockSystemDataHandler>
{
    public override string module => "unlockSystem";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
