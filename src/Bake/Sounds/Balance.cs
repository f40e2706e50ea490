using Bake.Sounds.Instruments;
using Engine;

namespace Bake.Sounds;

/// <summary>
/// How loud a phrase's beats and accompaniment are beside its melody, in decibels. Only what lies above 250 Hz counts: a laptop plays nothing else.
/// </summary>
/// <param name="Beats">Null without loud strokes.</param>
/// <param name="Accompaniment">Null without any.</param>
internal sealed record Balance(string Phrase, double? Beats, double? Accompaniment)
{
    /// <summary>The limits of a piece for the fight.</summary>
    public const double LeastBeats = -6, MostAccompaniment = -4;

    /// <summary>Seconds of a stroke in which the ear finds the beat.</summary>
    private const double Stroke = 0.1;

    public bool IsGood => !(Beats < LeastBeats || Accompaniment > MostAccompaniment);

    /// <summary>The balance of each phrase that has a melody.</summary>
    public static List<Balance> Of(PlacedJson recipe)
    {
        var chance = new Random(1);
        var (notes, _) = Song.Read(recipe, recipe["song"]!, chance);
        var sounds = Song.Sounds(notes, chance.Next(1 << 30));
        var energies = sounds.AsParallel().ToDictionary(static one => one.Key, static one => EnergyOf(one.Value));
        var phrases = notes.GroupBy(static note => note.Phrase).Select(phrase => (
            phrase.Key,
            Voices: phrase.Where(static note => note.Player.Instrument is { IsStruck: false, IsGround: false })
                .GroupBy(static note => (note.Player, note.Part)).Select(VoiceOf).ToList(),
            Strokes: phrase.Where(static note => note.Player.Instrument is Drum).ToList())).ToList();

        // The loudest voice of a phrase leads, if it plays a tune. Whoever does so once is no accompanist in the others.
        var leaders = phrases.Select(static phrase => phrase.Voices.MaxBy(static voice => voice.Energy))
            .Where(static voice => voice is { IsTune: true }).Select(static voice => voice!.Player).ToHashSet();
        var balances =
            from phrase in phrases
            let melody = phrase.Voices.Where(voice => leaders.Contains(voice.Player)).MaxBy(static voice => voice.Energy)
            where melody != null
            let rest = phrase.Voices.Where(voice => !leaders.Contains(voice.Player)).Sum(static voice => voice.Energy)
            let hasBeat = phrase.Strokes.Exists(static stroke => stroke.Note.Strength > 0.9)
            let beat = hasBeat ? phrase.Strokes.Average(BeginningOf) / Stroke : 0
            select new Balance(phrase.Key, Decibels(beat / (melody.Energy / melody.Seconds)), Decibels(rest / melody.Energy));
        return balances.ToList();

        Voice VoiceOf(IGrouping<(Player Player, string Part), SongNote> part) => new(
            part.Key.Player, part.Key.Part.StartsWith('@'), part.Sum(note => Played(note, energies[(note.Player.Instrument, note.Note)])),
            part.Sum(static note => note.Note.WholeLength));

        double BeginningOf(SongNote stroke) =>
            Played(stroke, EnergyOf(sounds[(stroke.Player.Instrument, stroke.Note)].AsSpan(0, (int)(Stroke * Wave.Rate))));
    }

    private static double Played(SongNote note, double energy) => energy * note.Player.Volume * note.Player.Volume;

    private static double? Decibels(double ratio) => ratio > 0 ? 10 * Math.Log10(ratio) : null;

    private static double EnergyOf(ReadOnlySpan<float> sound)
    {
        var filter = new Filter(250);
        var sum = 0.0;
        foreach (var sample in sound)
        {
            filter.Feed(sample);
            sum += filter.High * filter.High;
        }

        return sum;
    }

    /// <param name="Seconds">The length of its notes.</param>
    private sealed record Voice(Player Player, bool IsTune, double Energy, double Seconds);
}
