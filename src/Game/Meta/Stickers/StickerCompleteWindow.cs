namespace Game.Meta;

/// <summary>A set of stickers is complete.</summary>
// TODO: stickers
public sealed class StickerCompleteWindow : WindowWithoutLayout;
