namespace Game.Meta;

/// <summary>How often the hero may get up again today.</summary>
public sealed class ReviveDataHandler : SimpleDataHandler<ReviveConfig, ReviveData, ReviveDataHandler>
{
    public override string module => "revive";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public override EncryptType originEncryptType => EncryptType.None;
}
