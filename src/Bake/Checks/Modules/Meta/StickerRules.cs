namespace Bake.Checks;

/// <summary>Stickers lie in sets, sets in albums, and the albums follow a window of time.</summary>
internal sealed class StickerRules : ContentRules
{
    protected override void Check()
    {
        Link("sticker.config.*.set", "sticker.stickerSet");
        Link("sticker.stickerAlbum.*.set.*", "sticker.stickerSet");
        Link("sticker.prefer.*.probability.*.prefer", "sticker.prefer");
        Link("sticker.cycle.list.*", "sticker.stickerAlbum");
        Link("sticker.cycle.open", "open.config");
        Need("sticker.config.*.set", "sticker.stickerAlbum.*.icon");
    }
}
