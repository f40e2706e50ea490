namespace Game.Meta;

/// <summary>The sticker albums.</summary>
public sealed class StickerDataHandler : SimpleDataHandler<StickerConfigRoot, StickerDataRoot, StickerDataHandler>
{
    public override string module => "sticker";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
