namespace Game.Events;

/// <summary>Packs that can be bought one by one or all at once.</summary>
public sealed class JXHLDataHandler : SimpleProtoBufDataHandler<JXHLConfigRoot, JXHLDataRoot, JXHLDataHandler>
{
    public override string module => "jxhl";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot ??= new JXHLConfigRoot();
        configRoot.reload();
    }
}

// TODO: live events
public sealed class JXHLDataRoot : UnitSimpleData<JXHLConfigRoot>;
