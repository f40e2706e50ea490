/*
 * Gives the shared data handler the "reset" module key, the PackToSvr data type and no encryption
 * for the original.
 */
namespace Game.Meta;

/// <summary>Loads and holds the resets.</summary>
public sealed class ResetDataHandler : SimpleDataHandler<ResetConfig, ResetData, ResetDataHandler>
{
    public override string module => "reset";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public override EncryptType originEncryptType => EncryptType.None;
}
