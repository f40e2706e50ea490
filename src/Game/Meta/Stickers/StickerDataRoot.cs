/*
 * Holds the player's stickers, sets and albums, and moves him from season to season. Loading
 * builds the sets and albums, hangs each sticker under its set, and lets each album pick its sets.
 * When time updates or callers find the season over, setNextAlbum either returns to a season that
 * OtherSeasons holds or starts the next album of the cycle empty. Both ways end in prepareAction
 * and startAction. Draws and counts use only the current album, which is looked up anew through
 * cycle.currId.
 */
namespace Game.Meta;

/// <summary>The player's stickers and the current album, from which new ones are drawn.</summary>
public sealed class StickerDataRoot : SimpleDataRoot<StickerConfig, StickerData, StickerConfigRoot>, IUpdateTimeObject
{
    private const int FallbackAlbum = 1;

    private readonly OtherSeasons seasons = new();

    /// <summary>Raised when a new album begins; <see cref="startAction"/> follows.</summary>
    public event Action? prepareAction;

    public event Action? startAction;

    public Dictionary<int, StickerSetData> stickerSets { get; } = [];

    public Dictionary<int, StickerAlbumData> stickerAlbums { get; } = [];

    public StickerCycleData cycle { get; } = new();

    public StickerAlbumData? currData => stickerAlbums.GetValueOrDefault(cycle.currId) ?? stickerAlbums.GetValueOrDefault(FallbackAlbum);

    /// <summary>The player's colour: the id of a <see cref="StickerPreferConfig"/>.</summary>
    public int prefer { get; private set; }

    public List<StickerSetData> curStickerSetList => currData?.setList ?? [];

    public int totalStickerCount => curStickerSetList.Sum(static set => set.maxCount);

    public int curOwnStickerCount => curStickerSetList.Sum(static set => set.curOwnCount);

    /// <summary>Whether another season goes on than the one of the current album.</summary>
    public bool IsOver => cycle.IsOver || cycle.openData is { isOpen: true, model: not null } window && seasons.Has(window.beginTime);

    /// <summary>
    /// Also true when there is no album, since then 0 equals 0.
    /// </summary>
    public bool IsFull => curOwnStickerCount == totalStickerCount;

    public List<StickerConfig> getStickers(int quality, bool isGold) =>
    [
        .. curStickerSetList.SelectMany(static set => set.stickerDataList).Select(static sticker => sticker.config)
            .Where(sticker => sticker.quality == quality && sticker.isGold == isGold),
    ];

    /// <summary>Draws a colour by the player's weights, then one of its stickers. Null if the album has none that fits.</summary>
    public StickerConfig? getRandomSticker(int quality, bool isGold)
    {
        var byColour = getStickers(quality, isGold).ToLookup(static sticker => sticker.prefer);
        // Colours without a fitting sticker are left out before the draw, so a drawn colour can't
        // lead to an empty list. With weights 60, 30 and 10 and nothing in the third colour, the
        // draw is between 60 and 30.
        var weights = config.prefers.GetValueOrDefault(prefer)?.probability.FindAll(colour => byColour.Contains(colour.prefer));
        return weights?.getRandomOneByWeight() is { } drawn ? byColour[drawn.prefer].ToList().getRandomOne() : null;
    }

    /// <summary>
    /// The cycle answers true only from StartTime on and while period is below 1, so this path
    /// starts just the first album.
    /// </summary>
    public bool updateByNtpTime(int ntpTime) => cycle.updateByNtpTime(ntpTime) && setNextAlbum();

    /// <returns>Whether a new album has begun.</returns>
    public bool setNextAlbum()
    {
        if (!IsOver)
            return false;

        var window = cycle.openData!;
        // GoTo decides the branch: if it succeeds, the album is not emptied here.
        if (seasons.GoTo(this, window.beginTime))
        {
            // cycle.reset doesn't run on this path, so the period is taken over here; otherwise
            // cycle.IsOver would still see a different period and report the season as over.
            cycle.period = window.model!.Period;
            TellStart();
        }
        else
        {
            // The cycle goes first, because reset empties whichever album currId names. With three
            // albums in the cycle, period 4 gives index 3 % 3 = 0, the first album again.
            cycle.reset();
            reset();
        }

        return true;
    }

    public void reset()
    {
        // currData would fall back by itself when read; writing currId also puts the fallback into
        // the saved cycle.
        if (!stickerAlbums.ContainsKey(cycle.currId))
        {
            Log.Error($"setNextAlbum:{cycle.currId} not found");
            cycle.currId = FallbackAlbum;
        }

        // Empties the sets of the current album alone, before listeners are told, so they see
        // counts of 0.
        currData?.reset();
        TellStart();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["cycle"] = cycle.toCacheData();
        cacheData["prefer"] = prefer;
        cacheData.setInt("coc", curOwnStickerCount); // the server shows the count to the player's friends
        return base.toCacheData();
    }

    /// <summary>
    /// Starts without saved values: the colour is drawn at random, and toCacheData stores it so
    /// that later loads keep it.
    /// </summary>
    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        LoadAlbums(null);
        prefer = config.preferList.getRandomOne()?.id ?? 1;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        LoadAlbums(parameters);
        prefer = parameters.intValue("prefer", 1);
    }

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, StickerDataHandler.Instance);
    }

    /// <summary>
    /// Listeners of startAction can rely on prepareAction having run, and both find the album
    /// already switched.
    /// </summary>
    private void TellStart()
    {
        prepareAction?.Invoke();
        startAction?.Invoke();
    }

    /// <summary>Version 1.3 kept what he had in the season before as "l" of each sticker and page, and both begins in the cycle.</summary>
    private static Dictionary<string, object?>? SeasonBefore(Dictionary<string, object?>? saved)
    {
        var begin = saved.dictionaryValue("cycle").intValue("lb");
        if (begin == 0)
            return null;

        // The round trip through JSON makes a deep copy, so the changes below don't reach the
        // saved values that LoadAlbums goes on to read.
        var before = JsonParse.DeserializeObject(JsonParse.SerializeObject(saved))!;
        before["b"] = begin;
        foreach (var entry in before.dictionaryValue("data")!.Concat(before.dictionaryValue("stickerSet")!))
        {
            var own = (Dictionary<string, object?>)entry.Value!;
            // "c" is the count of a sticker and the claimed flag of a set. A sticker with "c" 5
            // and "l" 2 becomes one with "c" 2.
            own["c"] = own.GetValueOrDefault("l");
        }

        return before;
    }

    /// <summary>
    /// The order matters: the cycle comes first because the season's begin may come from its
    /// openData, and the sets must exist before stickers and albums look them up. The stickers
    /// themselves are loaded by the base call before this.
    /// </summary>
    private void LoadAlbums(Dictionary<string, object?>? parameters)
    {
        stickerSets.Clear();
        stickerAlbums.Clear();
        var savedCycle = parameters.dictionaryValue("cycle") ?? [];
        cycle.reloadByData(savedCycle, config.cycle);
        seasons.Load(this, parameters, savedCycle.intValue("b", cycle.openData?.beginTime ?? 0), SeasonBefore(parameters));
        loadUserDataByDict(parameters, "stickerSet", stickerSets, config.stickerSets);
        loadUserDataByDict(parameters, "stickerAlbum", stickerAlbums, config.stickerAlbums);
        // The order of this loop becomes the order of stickerDataList, whose last sticker gives
        // the set its cover picture.
        foreach (var sticker in datas.ById())
        {
            sticker.parent = stickerSets.GetValueOrDefault(sticker.config.set);
            sticker.parent?.stickerDataList.Add(sticker);
        }

        foreach (var album in stickerAlbums.Values)
            album.reload(this);
    }
}
