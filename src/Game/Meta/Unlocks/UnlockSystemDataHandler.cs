namespace Game.Meta;

/// <summary>Loads and holds which features are unlocked.</summary>
public sealed class UnlockSystemDataHandler
    : SimpleDataHandler<UnlockSystemConfigRoot, UnlockSystemDataRoot, UnlockSystemDataHandler>
{
    public override string module => "unlockSystem";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
