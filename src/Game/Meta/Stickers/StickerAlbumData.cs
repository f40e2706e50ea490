/*
 * Collects the sets of one album from the loaded root and resets them together.
 */
namespace Game.Meta;

/// <summary>The player's sets of one album.</summary>
public sealed class StickerAlbumData : UnitSimpleData<StickerAlbumConfig>
{
    public List<StickerSetData> setList { get; private set; } = [];

    /// <summary>
    /// Needs stickerSets filled first; ids without a set are dropped.
    /// </summary>
    public void reload(StickerDataRoot dataRoot) =>
        setList = [.. config.set.Order().Select(dataRoot.stickerSets.GetValueOrDefault).OfType<StickerSetData>()];

    public void reset() => setList.ForEach(static set => set.reset());
}
