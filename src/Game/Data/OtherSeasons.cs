namespace Game.Data;

/// <summary>
/// What the player has in other seasons of a module than the present one. A clock that is ahead ends a season too early and begins a later one.
/// The first goes on as it was when the clock is right again, and the later one when its time comes.
/// </summary>
public sealed class OtherSeasons
{
    private const string Key = "seasons", BeginKey = "b";

    /// <summary>The season before, and one that has begun too early.</summary>
    private const int Kept = 2;

    /// <summary>The module's saved forms.</summary>
    private List<object?> seasons = [];

    /// <summary>When the present season began; 0 before the first.</summary>
    private int begin;

    /// <param name="presentBegin">For an older save, which doesn't tell it.</param>
    /// <param name="before">The season before, from a save of version 1.3, which has it at another place.</param>
    public void Load<C>(
        UnitSimpleData<C> module, Dictionary<string, object?>? saved, int presentBegin, Dictionary<string, object?>? before = null)
    {
        (seasons, begin) = (saved.listValue(Key) ?? (before == null ? [] : [before]), saved.intValue(BeginKey, presentBegin));
        NoteIn(module.cacheData);
    }

    /// <summary>Whether the season that began then is known, and not the present one.</summary>
    public bool Has(int time) => Find(time) != null;

    /// <summary>Ends the present season, and brings back the one that began then.</summary>
    /// <returns>False if that one is new, so that the module has to begin it.</returns>
    public bool GoTo<C>(UnitSimpleData<C> module, int time)
    {
        var known = Find(time);
        seasons.Remove(known);
        if (begin > 0 && !IsSame(begin, time))
        {
            var present = JsonParse.DeserializeObject(JsonParse.SerializeObject(module.toCacheData()))!;
            present.Remove(Key);
            if (seasons.Count == Kept)
                seasons.Remove(seasons.MinBy(BeginOf));
            seasons.Add(present); // always, though all others may lie ahead
        }

        begin = time;
        NoteIn(known ?? module.cacheData);
        if (known == null)
            return false;

        module.ReturnTo(known);
        return true;
    }

    private static int BeginOf(object? season) => (season as Dictionary<string, object?>).intValue(BeginKey);

    /// <summary>The midnights of another time zone are those of the same season.</summary>
    private static bool IsSame(int begin, int time) => Math.Abs(begin - time) < IC.OneDay;

    private Dictionary<string, object?>? Find(int time) =>
        (Dictionary<string, object?>?)seasons.Find(season => IsSame(BeginOf(season), time));

    private void NoteIn(Dictionary<string, object?> module)
    {
        module[Key] = seasons;
        module.setInt(BeginKey, begin);
    }
}
