namespace Game.Meta;

/// <summary>An album: the sets that are collected in one season.</summary>
public sealed partial class StickerAlbumConfig : NSConfigObject
{
    [Read] public List<int> set { get; private set; } = [];

    [Read] public int icon { get; private set; }

    /// <summary>The UI package with its pictures.</summary>
    public string Package => $"StickerIcon{icon}UI";
}

/// <summary>The order in which the albums follow each other.</summary>
public sealed partial class StickerCycleConfig : NSConfigObject
{
    [Read] public List<int> list { get; private set; } = [];

    /// <summary>The id of the <see cref="OpenData"/> whose periods are the seasons.</summary>
    [Read] public int open { get; private set; }
}
