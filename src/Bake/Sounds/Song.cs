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

        var bar = 60.0 / tempo * (recipe["beats"]?.AsNumber() ?? 4);
        var phrases = recipe["phrases"] ?? throw recipe.Mistake("a song needs \"phrases\"");
        var players = recipe["players"] ?? throw recipe.Mistake("a song needs \"players\"");
        var notes = new List<(PlacedJson Player, Phrase.Event Event, double Start)>();
        var start = 0.0;
        foreach (var name in song.AsText().Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = PartsOf(phrases, name, song).ConvertAll(part => (
                Player: players[part.Key] ?? throw part.Value.Mistake($"there is no player '{part.Key}'"),
                Notes: Phrase.Read(part.Value)));
            var bars = parts.Max(part => part.Notes.Bars);
            foreach (var (player, (events, own)) in parts)
            {
                for (var round = 0; round < bars; round += own) // shorter parts begin again
                    notes.AddRange(
                        events.Where(one => one.Start + round < bars).Select(one => (player, one, start + (one.Start + round) * bar)));
            }

            start += bars * bar;
        }

        // Every note gets a seed of its own, so that they can be computed in parallel.
        var seeds = notes.ConvertAll(_ => chance.Next());
        var sounds = new float[notes.Count][];
        Parallel.For(0, notes.Count, i => sounds[i] = Play(notes[i].Player, notes[i].Event, bar, new Random(seeds[i])));
        for (var i = 0; i < notes.Count; i++)
        {
            var (player, _, at) = notes[i];
            var late = new Random(seeds[i]).NextDouble() * 0.012; // nobody is a clock
            wave.Add(sounds[i], at + late, player["volume"]?.AsNumber() ?? 1, Math.Clamp(player["pan"]?.AsNumber() ?? 0, -1, 1));
        }

        return start;
    }

    /// <summary>The parts of a phrase. With "like", those of another phrase play as well, unless it has its own for them.</summary>
    private static List<KeyValuePair<string, PlacedJson>> PartsOf(PlacedJson phrases, string name, PlacedJson place)
    {
        var phrase = phrases[name] ?? throw place.Mistake($"there is no phrase '{name}'");
        if (phrase["like"] is not { } other)
            return phrase.Fields;

        var own = phrase.Fields.FindAll(static part => part.Key != "like");
        var inherited = phrases[other.AsText()] ?? throw other.Mistake($"there is no phrase '{other.AsText()}'");
        return [.. own, .. inherited.Fields.Where(part => phrase[part.Key] == null)];
    }

    private static float[] Play(PlacedJson player, Phrase.Event part, double bar, Random chance)
    {
        player.AllowOnly("play", "volume", "pan", "pitch");
        var instrument = SoundRecipe.InstrumentOf(player["play"] ?? throw player.Mistake("a player needs \"play\": an instrument"));
        var pitch = part.Pitch ?? (player["pitch"] is { } usual ? Pitches.Of(usual) : instrument.UsualPitch);
        var strength = Math.Clamp(part.Strength * (0.92 + 0.16 * chance.NextDouble()), 0.05, 1);
        return instrument.Play(new Note(Pitches.Shift(pitch, part.SlideFrom), pitch, part.Length * bar, strength, part.Trembles), chance);
    }
}
