using Bake.Sounds.Instruments;
using Engine;

namespace Bake.Sounds;

/// <param name="Phrase">The phrase to which it belongs.</param>
/// <param name="Part">What its player has in that phrase, as it is written.</param>
/// <param name="At">Seconds from the beginning of the song.</param>
internal sealed record SongNote(string Phrase, string Part, Player Player, Note Note, double At);

/// <summary>Music: the players, the phrases that they play together, and the order of the phrases. It loops without a gap.</summary>
internal static class Song
{
    /// <returns>Its length in seconds. Notes that ring longer sound into the next round.</returns>
    public static double Play(PlacedJson recipe, PlacedJson song, Wave wave, Random chance)
    {
        var (notes, seconds) = Read(recipe, song, chance);
        var sounds = Sounds(notes, chance.Next(1 << 30));
        foreach (var note in notes)
            wave.Add(sounds[(note.Player.Instrument, note.Note)], note.At, note.Player.Volume, note.Player.Pan);

        return seconds;
    }

    /// <summary>All notes of a song, and its length in seconds.</summary>
    public static (List<SongNote> Notes, double Seconds) Read(PlacedJson recipe, PlacedJson song, Random chance)
    {
        var tempo = recipe["tempo"]?.AsNumber() ?? 100;
        if (tempo is < 20 or > 300)
            throw recipe["tempo"]!.Mistake("the tempo lies between 20 and 300 beats a minute");

        var beats = recipe["beats"]?.AsNumber() ?? 4;
        var bar = 60.0 / tempo * beats;
        var phrases = recipe["phrases"] ?? throw recipe.Mistake("a song needs \"phrases\"");
        var players = (recipe["players"] ?? throw recipe.Mistake("a song needs \"players\""))
            .Fields.ToDictionary(static player => player.Key, static player => Player.Read(player.Value));
        var notes = new List<SongNote>();
        var start = 0.0;
        foreach (var name in song.AsText().Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = PartsOf(phrases, name, song).ConvertAll(part => (
                Text: part.Value.AsText(),
                Player: players.GetValueOrDefault(part.Key) ?? throw part.Value.Mistake($"there is no player '{part.Key}'"),
                Notes: Read(part.Value, recipe["tunes"])));
            var bars = parts.Max(part => part.Notes.Bars);
            foreach (var (text, player, (events, own)) in parts)
            {
                var whole = new List<Phrase.Event>();
                for (var round = 0; round < bars; round += own) // shorter parts begin again
                    whole.AddRange(events.Where(one => one.Start + round < bars).Select(one => one with { Start = one.Start + round }));
                foreach (var (note, at) in player.Notes(whole, bar, beats, chance))
                    notes.Add(new SongNote(name, text, player, note, start + at + chance.NextDouble() * 0.012)); // nobody is a clock
            }

            start += bars * bar;
        }

        return (notes, start);
    }

    /// <summary>
    /// The sound of each note. An accompaniment repeats most of its notes: each is computed once. They have seeds of their own, so that they can
    /// be in parallel.
    /// </summary>
    public static Dictionary<(Instrument, Note), float[]> Sounds(List<SongNote> notes, int seed)
    {
        var takes = notes.Select(static one => (one.Player.Instrument, one.Note)).Distinct().ToArray();
        var sounds = new float[takes.Length][];
        Parallel.For(0, takes.Length, i => sounds[i] = takes[i].Instrument.Play(takes[i].Note, new Random(seed + i)));
        return takes.Zip(sounds).ToDictionary();
    }

    /// <summary>The notes of a part. "@road" is the tune of that name, "@road+" the same an octave higher, "@road-" lower.</summary>
    private static (List<Phrase.Event> Events, int Bars) Read(PlacedJson part, PlacedJson? tunes)
    {
        if (part.AsText() is not ['@', _, ..] text)
            return Phrase.Read(part);

        var name = text[1..];
        var octave = name[^1] switch { '+' => 2, '-' => 0.5, _ => 1 };
        var (events, bars) = Phrase.Read(tunes?[name.TrimEnd('+', '-')] ?? throw part.Mistake($"there is no tune '{name}'"));
        return (events.ConvertAll(one => one with { Pitch = one.Pitch * octave }), bars);
    }

    /// <summary>The parts of a phrase. With "like", those of another phrase play as well, unless it has its own for them.</summary>
    private static List<KeyValuePair<string, PlacedJson>> PartsOf(PlacedJson phrases, string name, PlacedJson place)
    {
        var parts = new List<KeyValuePair<string, PlacedJson>>();
        var passed = new HashSet<string>();
        while (passed.Add(name))
        {
            var phrase = phrases[name] ?? throw place.Mistake($"there is no phrase '{name}'");
            parts.AddRange(phrase.Fields.Where(part => part.Key != "like" && !parts.Exists(own => own.Key == part.Key)));
            if (phrase["like"] is not { } other)
                return parts;

            (name, place) = (other.AsText(), other);
        }

        throw place.Mistake($"phrase '{name}' is like itself");
    }
}
