namespace Game.Battle;

/// <summary>What a hero looks like in what he wears, and how he strikes with it.</summary>
public sealed class SkinDataHandler : SimpleProtoBufDataHandler<SkinConfigRoot, SkinDataRoot, SkinDataHandler>
{
    public override string module => "skin";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot ??= new SkinConfigRoot();
        configRoot.reload();
    }
}
