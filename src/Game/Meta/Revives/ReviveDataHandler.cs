namespace Game.Meta;

/// <summary>Loads and holds how often the player can continue after a defeat.</summary>
public sealed class ReviveDataHandler : SimpleDataHandler<ReviveConfig, ReviveData, ReviveDataHandler>
{
    public override string module => "revive";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public override EncryptType originEncryptType => EncryptType.None;
}
