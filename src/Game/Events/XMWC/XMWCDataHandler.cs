namespace Game.Events;

/// <summary>A draw along the branches of a plum tree.</summary>
public sealed class XMWCDataHandler : SimpleProtoBufDataHandler<XMWCConfigRoot, XMWCDataRoot, XMWCDataHandler>
{
    public override string module => "xmwc";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot ??= new XMWCConfigRoot();
        configRoot.reload();
    }
}

// TODO: live events
public sealed class XMWCDataRoot : UnitSimpleData<XMWCConfigRoot>;
