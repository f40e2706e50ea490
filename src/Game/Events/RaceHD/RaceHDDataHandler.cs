namespace Game.Events;

/// <summary>A race through the chapters.</summary>
public sealed class RaceHDDataHandler : SimpleProtoBufDataHandler<RaceHDConfigRoot, RaceHDDataRoot, RaceHDDataHandler>
{
    public override string module => "raceHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot ??= new RaceHDConfigRoot();
        configRoot.reload();
    }
}
