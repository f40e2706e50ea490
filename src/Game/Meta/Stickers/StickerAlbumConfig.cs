namespace Game.Meta;

/// <summary>An album: the sets that are collected in one season.</summary>
public sealed class StickerAlbumConfig : NSConfigObject
{
    public List<int> set { get; private set; } = [];

    public int icon { get; private set; }

    /// <summary>The UI package with its pictures.</summary>
    public string Package => $"StickerIcon{icon}UI";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        set = parameters.intListValue("set");
        icon = parameters.intValue("icon");
    }
}

/// <summary>The order in which the albums follow each other.</summary>
public sealed class StickerCycleConfig : NSConfigObject
{
    public List<int> list { get; private set; } = [];

    /// <summary>The id of the <see cref="OpenData"/> whose periods are the seasons.</summary>
    public int open { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        list = parameters.intListValue("list");
        open = parameters.intValue("open");
    }
}
