namespace Game.Meta;

/// <summary>All stickers, with their colours, sets and albums.</summary>
public sealed class StickerConfigRoot : SimpleConfigRoot<StickerConfig>
{
    public Dictionary<int, StickerPreferConfig> prefers { get; private set; } = [];

    public List<StickerPreferConfig> preferList { get; private set; } = [];

    public Dictionary<int, StickerSetConfig> stickerSets { get; private set; } = [];

    public Dictionary<int, StickerAlbumConfig> stickerAlbums { get; private set; } = [];

    public StickerCycleConfig cycle { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prefers = parameters.objectDictValueByDict<StickerPreferConfig>("prefer");
        preferList = prefers.ById();
        stickerSets = parameters.objectDictValueByDict<StickerSetConfig>("stickerSet");
        stickerAlbums = parameters.objectDictValueByDict<StickerAlbumConfig>("stickerAlbum");
        cycle = parameters.objectValueByDict<StickerCycleConfig>("cycle");
        foreach (var sticker in configList)
        {
            sticker.setConfig = stickerSets.GetValueOrDefault(sticker.set);
            sticker.prefer = preferList.Find(colour => colour.list.Contains(sticker.id % 10))?.id ?? 0;
        }

        foreach (var album in stickerAlbums.Values)
            album.set.ForEach(id => stickerSets.GetValueOrDefault(id)?.album = album);
    }
}
