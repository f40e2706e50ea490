namespace Game.Meta;

/// <summary>A sticker: a picture to collect.</summary>
public sealed class StickerConfig : NSConfigObject
{
    public string? name { get; private set; }

    public int set { get; private set; }

    /// <summary>The number of stars minus 1.</summary>
    public int quality { get; private set; }

    public int pool { get; private set; }

    /// <summary>Whether it is gold: only pools of gold stickers contain it, and it can't be given to friends.</summary>
    public bool isGold { get; private set; }

    public StickerSetConfig? setConfig { get; set; }

    /// <summary>The sticker's colour: the id of a <see cref="StickerPreferConfig"/>, or 0.</summary>
    public int prefer { get; set; }

    public string icon => $"ui://{setConfig?.album?.Package}/Sticker{id}";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        set = parameters.intValue("set");
        quality = parameters.intValue("quality");
        pool = parameters.intValue("pool");
        isGold = parameters.boolValue("isGold");
    }
}
