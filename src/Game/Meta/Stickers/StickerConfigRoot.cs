/*
 * Reads the sticker configuration, then links it up: each sticker gets its set and colour, and
 * each set its album. Picture addresses are built through these links.
 */
namespace Game.Meta;

/// <summary>All stickers, with their colours, sets and albums.</summary>
public sealed partial class StickerConfigRoot : SimpleConfigRoot<StickerConfig>
{
    [Read("prefer")] public Dictionary<int, StickerPreferConfig> prefers { get; private set; } = [];

    public List<StickerPreferConfig> preferList { get; private set; } = [];

    [Read("stickerSet")] public Dictionary<int, StickerSetConfig> stickerSets { get; private set; } = [];

    [Read("stickerAlbum")] public Dictionary<int, StickerAlbumConfig> stickerAlbums { get; private set; } = [];

    [Read] public StickerCycleConfig cycle { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        preferList = prefers.ById();
        foreach (var sticker in configList)
        {
            sticker.setConfig = stickerSets.GetValueOrDefault(sticker.set);
            // The last digit of the id picks the colour: sticker 1037 gets the first colour whose
            // list contains 7, or 0 if none does.
            sticker.prefer = preferList.Find(colour => colour.list.Contains(sticker.id % 10))?.id ?? 0;
        }

        // A set that no album lists keeps a null album, and ids without a set are skipped.
        foreach (var album in stickerAlbums.Values)
            album.set.ForEach(id => stickerSets.GetValueOrDefault(id)?.album = album);
    }
}
