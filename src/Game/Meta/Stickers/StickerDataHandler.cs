namespace Game.Meta;

/// <summary>Loads and holds the stickers and albums.</summary>
public sealed class StickerDataHandler : SimpleDataHandler<StickerConfigRoot, StickerDataRoot, StickerDataHandler>
{
    public override string module => "sticker";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
