/*
 * Starts, tracks and stops the hero's gains. An add method hands Add a table, an id and a start
 * action; Add creates and starts an instance only for an id not yet present, then raises the event
 * passed to it, if any. Removing takes the entry out of its table and stops it. Abilities and
 * techniques also log new choices in abilityParams and techParams, and HeroIns saves and restores
 * the latter. Starting a gain reads Owner, so unit must already hold the Hero.
 */
namespace Game.Battle;

/// <summary>
/// Everything that strengthens the hero in this run, by id and in the order in which he got it. Each has its effect only once; an
/// ability or a technique that he gets again gains a level.
/// </summary>
public partial class HeroIns
{
    public event Action<BookIns>? addBookEvent;

    public event Action<MindIns>? addMindEvent;

    public event Action<VanityIns>? addVanityEvent;

    public OrderedDictionary<int, AbilityIns> abilityInses { get; } = [];

    public OrderedDictionary<int, BlessIns> blessInses { get; } = [];

    public OrderedDictionary<int, BookIns> bookInses { get; } = [];

    public OrderedDictionary<int, BuffIns> buffInses { get; } = [];

    public OrderedDictionary<int, MindIns> mindInses { get; } = [];

    public OrderedDictionary<int, StickerIns> stickerInses { get; } = [];

    public OrderedDictionary<int, TechIns> techInses { get; } = [];

    public OrderedDictionary<int, VanityIns> vanityInses { get; } = [];

    /// <summary>
    /// A live view of the table, not a copy: take a copy before a loop that may add or remove
    /// abilities.
    /// </summary>
    public IReadOnlyList<AbilityIns> abilityInsList => abilityInses.Values;

    public IReadOnlyList<BuffIns> buffInsList => buffInses.Values;

    public IReadOnlyList<TechIns> techInsList => techInses.Values;

    /// <summary>Every choice of an ability, so that the saved run can repeat them.</summary>
    public List<AbilityParamIns> abilityParams { get; } = [];

    public List<TechParamIns> techParams { get; } = [];

    public AbilityIns? getAbilityIns(int key) => abilityInses.GetValueOrDefault(key);

    public BookIns? getBookIns(int key) => bookInses.GetValueOrDefault(key);

    public TechIns? getTechIns(int key) => techInses.GetValueOrDefault(key);

    public VanityIns? getVanityIns(int key) => vanityInses.GetValueOrDefault(key);

    /// <param name="loadByRecord">Whether the choice comes from the saved run and need not be recorded again.</param>
    public AbilityIns addAbility(AbilityData abilityData, bool loadByRecord = false)
    {
        // Must come before Add, which makes the id present. Choosing ability 7 twice starts it
        // once, then raises the given data by one level, returns the running instance and leaves
        // two entries in abilityParams.
        if (abilityInses.ContainsKey(abilityData.id))
            abilityData.upgradeLevel(1);
        if (!loadByRecord)
            abilityParams.Add(new AbilityParamIns(abilityData.id, 1));
        return Add(abilityInses, abilityData.id, ability => ability.startWithUnit(Owner, abilityData, isTrial: false));
    }

    /// <param name="loadByRecord">Whether the choice comes from the saved run and need not be recorded again.</param>
    public TechIns addTech(TechData techData, bool loadByRecord = false)
    {
        if (techInses.ContainsKey(techData.id))
            techData.upgradeLevel(1);
        // reloadByRecord fills techParams from the saved run itself, so a replayed choice logged
        // here would be in the list twice.
        if (!loadByRecord)
            techParams.Add(new TechParamIns(techData.id, 1));
        return Add(techInses, techData.id, tech => tech.startWithUnit(Owner, techData));
    }

    /// <summary>
    /// Keyed by the config's id, as in removeBuff; the two must agree or the buff can't be found
    /// again.
    /// </summary>
    public BuffIns addBuff(BuffData buffData) => Add(buffInses, buffData.config.id, buff => buff.startWithUnit(Owner, buffData));

    /// <summary>
    /// The event's handlers are fixed before the book starts, so one that subscribes during the
    /// start isn't told. A book already present raises nothing.
    /// </summary>
    public BookIns addBook(BookData bookData, bool isTrial) =>
        Add(bookInses, bookData.id, book => book.startWithUnit(Owner, bookData, isTrial), addBookEvent);

    public MindIns addMind(MindData mindData, bool firstGain) =>
        Add(mindInses, mindData.config.id, mind => mind.startWithUnit(Owner, mindData, firstGain), addMindEvent);

    public StickerIns addSticker(StickerSetData stickerSetData) =>
        Add(stickerInses, stickerSetData.id, sticker => sticker.startWithUnit(Owner, stickerSetData));

    public VanityIns addVanity(VanityData vanityData) =>
        Add(vanityInses, vanityData.id, vanity => vanity.startWithUnit(Owner, vanityData), addVanityEvent);

    /// <summary>Adds a blessing. It replaces an earlier one of the same kind.</summary>
    public BlessIns addBless(BlessData blessData, string source)
    {
        // Without this, Add would find the old blessing and return it unchanged. The new one goes
        // to the end of the order.
        Remove(blessInses, blessData.id);
        return Add(blessInses, blessData.id, bless => bless.startWithUnit(Owner, blessData, source));
    }

    /// <param name="reset">Whether the ability also loses its levels.</param>
    public AbilityIns? removeAbility(AbilityData abilityData, bool reset = false)
    {
        // Doesn't use Remove because an ability's stop needs the reset flag. Returns null if the
        // ability isn't running.
        abilityInses.Remove(abilityData.id, out var ability);
        ability?.stop(reset);
        return ability;
    }

    public BuffIns? removeBuff(BuffData buffData) => Remove(buffInses, buffData.config.id);

    public BookIns? removeBook(BookData bookData) => Remove(bookInses, bookData.id);

    public VanityIns? removeVanity(VanityData vanityData) => Remove(vanityInses, vanityData.id);

    public void resetBlessBySource(string source)
    {
        // The matches are copied first, since removing entries during the enumeration would make
        // it throw.
        foreach (var (id, _) in blessInses.Where(bless => bless.Value.source == source).ToArray())
            Remove(blessInses, id);
    }

    public void clearAbility(bool reset = false)
    {
        // Unlike in Clear, abilities are still in the table while they stop; the copy lets a stop
        // change the table.
        foreach (var ability in abilityInses.Values.ToArray())
            ability.stop(reset);
        abilityInses.Clear();
        abilityParams.Clear();
    }

    public void clearTech()
    {
        Clear(techInses);
        // saveRecord writes this list, so a save made after this holds no techniques.
        techParams.Clear();
    }

    public void clearBuff() => Clear(buffInses);

    public void clearBook() => Clear(bookInses);

    public void clearMind() => Clear(mindInses);

    public void clearSticker() => Clear(stickerInses);

    public void clearVanity() => Clear(vanityInses);

    public void clearBless() => Clear(blessInses);

    private static T Add<T>(OrderedDictionary<int, T> running, int id, Action<T> start, Action<T>? told = null) where T : new()
    {
        // A known id gets its running instance back, with neither a second start nor an event.
        if (running.TryGetValue(id, out var known))
            return known;

        // Stored before it starts, so code run by the start can already look it up, and adding the
        // same id again from there returns this instance.
        var added = running[id] = new T();
        start(added);
        told?.Invoke(added);
        return added;
    }

    private static T? Remove<T>(OrderedDictionary<int, T> running, int id) where T : class, IHeroGain
    {
        // Taken out before it stops, so a lookup during stop no longer finds it. An absent id
        // gives null and stops nothing.
        running.Remove(id, out var removed);
        removed?.stop();
        return removed;
    }

    private static void Clear<T>(OrderedDictionary<int, T> running) where T : class, IHeroGain
    {
        // Goes through a copy of the keys in the order of gaining. If one stop removes another
        // entry, its turn later does nothing.
        foreach (var id in running.Keys.ToArray())
            Remove(running, id);
    }
}
