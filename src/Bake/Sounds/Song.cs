using Engine;

namespace Bake.Sounds;

/// <summary>Music: the players, the phrases that they play together, and the order of the phrases. It loops without a gap.</summary>
internal static class Song
{
    /// <returns>Its length in seconds. Notes that ring longer sound into the next round.</returns>
    public static double Play(PlacedJson recipe, PlacedJson song, Wave wave, Random chance)
    {
        var tempo = recipe["tempo"]?.AsNumber() ?? 100;
        if (tempo is < 20 or > 300)
            throw recipe["tempo"]!.Mistake("the tempo lies between 20 and 300 beats a minute");

        var beats = recipe["beats"]?.AsNumber() ?? 4;
        var bar = 60.0 / tempo * beats;
        var phrases = recipe["phrases"] ?? throw recipe.Mistake("a song needs \"phrases\"");
        var players = (recipe["players"] ?? throw recipe.Mistake("a song needs \"players\""))
            .Fields.ToDictionary(static player => player.Key, static player => Player.Read(player.Value));
        var notes = new List<(Player Player, Note Note, double At)>();
        var start = 0.0;
        foreach (var name in song.AsText().Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = PartsOf(phrases, name, song).ConvertAll(part => (
                Player: players.GetValueOrDefault(part.Key) ?? throw part.Value.Mistake($"there is no player '{part.Key}'"),
                Notes: Read(part.Value, recipe["tunes"])));
            var bars = parts.Max(part => part.Notes.Bars);
            foreach (var (player, (events, own)) in parts)
            {
                var whole = new List<Phrase.Event>();
                for (var round = 0; round < bars; round += own) // shorter parts begin again
                    whole.AddRange(events.Where(one => one.Start + round < bars).Select(one => one with { Start = one.Start + round }));
                foreach (var (note, at) in player.Notes(whole, bar, beats, chance))
                    notes.Add((player, note, start + at + chance.NextDouble() * 0.012)); // nobody is a clock
            }

            start += bars * bar;
        }

        // An accompaniment repeats most of its notes: each is computed once. They have seeds of their own, so that they can be in parallel.
        var takes = notes.Select(static one => (one.Player.Instrument, one.Note)).Distinct().ToArray();
        var seed = chance.Next(1 << 30);
        var sounds = new float[takes.Length][];
        Parallel.For(0, takes.Length, i => sounds[i] = takes[i].Instrument.Play(takes[i].Note, new Random(seed + i)));
        var numbers = takes.Select(static (take, number) => (take, number)).ToDictionary(static one => one.take, static one => one.number);
        foreach (var (player, note, at) in notes)
            wave.Add(sounds[numbers[(player.Instrument, note)]], at, player.Volume, player.Pan);

        return start;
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
