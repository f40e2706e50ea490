namespace Game.Meta;

/// <summary>New beginnings: what they pay, and when the next one is due.</summary>
public sealed class ResetDataHandler : SimpleDataHandler<ResetConfig, ResetData, ResetDataHandler>
{
    public override string module => "reset";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public override EncryptType originEncryptType => EncryptType.None;
}
