namespace Game.Events;

/// <summary>A draw along a path.</summary>
public sealed class YLXXDataHandler : SimpleProtoBufDataHandler<YLXXConfigRoot, YLXXDataRoot, YLXXDataHandler>
{
    public override string module => "ylxx";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot ??= new YLXXConfigRoot();
        configRoot.reload();
    }
}

// TODO: live events
public sealed class YLXXDataRoot : UnitSimpleData<YLXXConfigRoot>;
