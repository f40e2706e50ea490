namespace Game.Meta;

/// <summary>A sticker: a picture to collect.</summary>
public sealed partial class StickerConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    [Read] public int set { get; private set; }

    /// <summary>The number of stars minus 1.</summary>
    [Read] public int quality { get; private set; }

    [Read] public int pool { get; private set; }

    /// <summary>Whether it is gold: only pools of gold stickers contain it, and it can't be given to friends.</summary>
    [Read] public bool isGold { get; private set; }

    public StickerSetConfig? setConfig { get; set; }

    /// <summary>The sticker's colour: the id of a <see cref="StickerPreferConfig"/>, or 0.</summary>
    public int prefer { get; set; }

    public string icon => $"ui://{setConfig?.album?.Package}/Sticker{id}";
}
