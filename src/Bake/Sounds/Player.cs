using Bake.Sounds.Instruments;
using Engine;

namespace Bake.Sounds;

/// <summary>Somebody with an instrument, who turns what is written into notes: he breathes, strums chords and weighs the beats.</summary>
internal sealed record Player(Instrument Instrument, double Pitch, double Volume, double Pan)
{
    /// <summary>Seconds between the notes of a chord, which a hand plucks one after another.</summary>
    private const double Strum = 0.018;

    /// <summary>Seconds that a player takes to breathe before a loud note.</summary>
    private const double Breath = 0.07;

    /// <summary>No two strokes are equal. A few ways are enough, and save computing each note anew.</summary>
    private static readonly double[] Touches = [0.94, 0.98, 1.02, 1.06];

    public static Player Read(PlacedJson player)
    {
        player.AllowOnly("play", "volume", "pan", "pitch");
        var instrument = SoundRecipe.InstrumentOf(player["play"] ?? throw player.Mistake("a player needs \"play\": an instrument"));
        return new Player(
            instrument, player["pitch"] is { } usual ? Pitches.Of(usual) : instrument.UsualPitch, player["volume"]?.AsNumber() ?? 1,
            Math.Clamp(player["pan"]?.AsNumber() ?? 0, -1, 1));
    }

    /// <summary>The notes of a phrase, with their seconds. Those that are played in one breath hang together.</summary>
    public List<(Note Note, double At)> Notes(List<Phrase.Event> events, double bar, double beats, Random chance)
    {
        var notes = new List<(Note Note, double At)>();
        var next = new Phrase.Event { Start = double.MaxValue };
        var isNextSingle = false;
        for (var i = events.Count - 1; i >= 0; i--) // from the end, since a note knows the one after it
        {
            var part = events[i];
            var pitch = part.Pitch ?? Pitch;
            var strength = Math.Clamp(part.Strength * Weight(part.Start * beats, beats) * Touches[chance.Next(Touches.Length)], 0.05, 1);
            var note = new Note(Pitches.Shift(pitch, part.SlideFrom), pitch, part.Length * bar, strength, part.Trembles);
            var below = 0; // notes of the same chord that are plucked earlier
            while (i > below && events[i - below - 1].Start == part.Start)
                below++;
            var isSingle = below == 0 && next.Start > part.Start;
            if (Instrument.BindsNotes && part.Start + part.Length > next.Start - 1e-6)
            {
                if (isSingle && isNextSingle && next.Strength < 1)
                {
                    note = note with { Next = notes[^1].Note };
                    notes.RemoveAt(notes.Count - 1);
                }
                else
                {
                    note = note with { Length = note.Length - Math.Min(Breath, note.Length / 4) };
                }
            }

            notes.Add((note, part.Start * bar + (Instrument.BindsNotes ? 0 : below * Strum)));
            (next, isNextSingle) = (part, isSingle);
        }

        return notes;
    }

    /// <summary>The first beat of a bar is the heaviest; what lies between two beats is light.</summary>
    private static double Weight(double beat, double beats) => beat % beats < 0.01 ? 1.04 : Math.Abs(beat - Math.Round(beat)) < 0.01 ? 0.97 : 0.86;
}
