namespace Game.Meta;

/// <summary>How many copies of a sticker the player has.</summary>
public sealed partial class StickerData : UnitSimpleData<StickerConfig>
{
    public event Action<StickerData>? newStatusChangeEvent;

    [Saved("c")] public int count { get; private set; }

    /// <summary>Whether the player has yet to look at it.</summary>
    [Saved("n")] public bool isNew { get; private set; }

    public StickerSetData? parent { get; set; }

    public bool hasOwned => count > 0;

    public string name => LocalizedUtils.StringForKey(config.name);

    public void addCount(int cnt)
    {
        if (count == 0)
            Mark(true);
        count += cnt;
    }

    public void removeCount(int cnt) => count = Math.Max(0, count - cnt);

    /// <returns>Whether it was new until now.</returns>
    public bool view()
    {
        if (!isNew)
            return false;

        Mark(false);
        return true;
    }

    public void reset()
    {
        count = 0;
        Mark(false);
    }

    private void Mark(bool isNew)
    {
        this.isNew = isNew;
        newStatusChangeEvent?.Invoke(this);
    }
}

/// <summary>New copies of a sticker.</summary>
/// <param name="isNew">Whether the player had none before.</param>
public sealed record StickerDataObj(StickerData stickerData, bool isNew, int count);
