namespace Game.Meta;

/// <summary>What a complete set of stickers gives the hero.</summary>
// TODO: stickers
public partial class StickerIns : IHeroGain
{
    public void startWithUnit(Hero hero, StickerSetData data) { }

    public void stop() { }
}

// TODO: stickers
public partial class StickerSetData
{
    public int id { get; init; }
}
