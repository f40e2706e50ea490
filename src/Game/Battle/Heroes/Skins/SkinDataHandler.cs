namespace Game.Battle;

/// <summary>The data of skins: the hero's figure in each piece of equipment, and his strikes with it.</summary>
public sealed class SkinDataHandler : SimpleProtoBufDataHandler<SkinConfigRoot, SkinDataRoot, SkinDataHandler>
{
    public override string module => "skin";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override SkinConfigRoot EmptyConfig => new();

    protected override void OnProtobufConfigLoaded(SkinConfigRoot config) => config.reload();
}

public sealed class SkinDataRoot : SimpleProtobufDataRoot<SkinConfig, SkinData, SkinConfigRoot>;
