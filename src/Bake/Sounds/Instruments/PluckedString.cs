namespace Bake.Sounds.Instruments;

/// <summary>
/// A string of silk or steel over a wooden body. The model sends a wave up and down the string, which loses its high frequencies first: that makes
/// the typical sound of a pluck.
/// </summary>
internal sealed class PluckedString : Instrument
{
    /// <summary>Seconds for which the string rings on after its note, before the hand comes back.</summary>
    private const double Held = 0.35;

    /// <summary>Seconds for which a middle note rings.</summary>
    public required double Ring { get; init; }

    /// <summary>The highest excited frequency, as a multiple of the note's pitch.</summary>
    public required double Brightness { get; init; }

    /// <summary>How fast the high frequencies fade, 0 to 0.5.</summary>
    public required double Dullness { get; init; }

    /// <summary>Where the finger plucks, as a fraction of the string's length.</summary>
    public required double PluckedAt { get; init; }

    /// <summary>Resonances of the body: pitch and loudness.</summary>
    public required (double Pitch, double Share)[] Body { get; init; }

    /// <summary>Loudness of the fingernail on the string.</summary>
    public required double Nail { get; init; }

    /// <summary>How fast the player's hand ends the tone after the note. From 7 on nothing is left within a second.</summary>
    public required double Damping { get; init; }

    public override float[] Play(Note note, Random chance)
    {
        if (!note.Trembles)
            return Pluck(note, chance);

        // A tremolo: thirteen plucks a second, growing louder.
        var step = 1 / 13.0;
        var sound = Silence(note.Length + Ring);
        for (var time = 0.0; time < note.Length - step / 2; time += step)
        {
            var strength = note.Strength * (0.55 + 0.35 * time / note.Length) * (0.9 + 0.2 * chance.NextDouble());
            var pluck = Pluck(note with { Length = step * 1.5, Strength = strength, Trembles = false }, chance);
            var from = (int)((time + chance.NextDouble() * 0.006) * Wave.Rate);
            for (var i = 0; i < pluck.Length && from + i < sound.Length; i++)
                sound[from + i] += pluck[i] * 0.75f;
        }

        return sound;
    }

    private float[] Pluck(Note note, Random chance)
    {
        var ring = Ring * Math.Pow(220 / note.Pitch, 0.4);
        var sound = Silence(Math.Min(ring, note.Length + Held + 5 / Damping));
        // Two strings of slightly different pitch, as a real string swings in two directions.
        AddString(sound, note, ring, 1, 0.65, chance);
        AddString(sound, note, ring * 0.6, 1 + 0.0006 + 0.0006 * chance.NextDouble(), 0.35, chance);

        var body = Body.Select(part => (Filter: new Filter(part.Pitch, 6), part.Share)).ToArray();
        var nail = new Filter(2400 + note.Pitch * 2, 1.2);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Wave.Rate;
            nail.Feed(time < 0.006 ? Noise(chance) * Nail * note.Strength * (1 - time / 0.006) * 4 : 0);
            var sample = sound[i] + nail.Band;
            var answer = 0.0;
            foreach (var (filter, share) in body)
            {
                filter.Feed(sample);
                answer += filter.Band * share;
            }

            var release = time < note.Length + Held ? 1 : Math.Exp(-(time - note.Length - Held) * Damping);
            sound[i] = (float)((sample + answer) * release * Math.Min(1, time / 0.001)); // a finger is soft
        }

        return sound;
    }

    private void AddString(float[] sound, Note note, double ring, double detune, double share, Random chance)
    {
        var line = new double[8192];
        var dullness = Dullness * Math.Min(1, Math.Pow(330 / note.Pitch, 0.5)); // short strings turn the wave round more often
        var excitement = Excite(Wave.Rate / (note.Pitch * detune), note, chance);
        var (last, period, loss) = (0.0, 0.0, 0.0);
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % 32 == 0)
            {
                // A slide takes the first quarter of the note; after that a slight vibrato remains.
                var time = i / (double)Wave.Rate;
                var way = Math.Min(1, time / Math.Max(0.05, note.Length * 0.25));
                var pitch = note.Pitch + (note.EndPitch - note.Pitch) * way * way * (3 - 2 * way);
                if (note.Length > 0.45)
                    pitch *= 1 + 0.0022 * Math.Min(1, time / 0.5) * Math.Sin(2 * Math.PI * 4.7 * time);
                period = Wave.Rate / (pitch * detune);
                loss = Math.Exp(-6.9 * period / Wave.Rate / ring);
            }

            var heard = Read(line, i - period + dullness);
            var turned = ((1 - dullness) * heard + dullness * last) * loss;
            last = heard;
            if (i < excitement.Length)
                turned += excitement[i];
            line[i & 8191] = turned;
            sound[i] += (float)(turned * share);
        }
    }

    /// <summary>The initial shape of the plucked string, with a little noise for the fingertip.</summary>
    private double[] Excite(double period, Note note, Random chance)
    {
        var wave = new double[(int)period];
        var corner = Math.Max(1, (int)(wave.Length * PluckedAt));
        var soft = new Filter(Math.Min(14000, note.Pitch * Brightness * (0.35 + 0.65 * note.Strength)));
        for (var i = -wave.Length; i < wave.Length; i++) // twice, so that the filter has settled
        {
            var place = (i + wave.Length) % wave.Length;
            soft.Feed((place < corner ? 1 : -corner / (double)(wave.Length - corner)) + Noise(chance) * 0.18);
            if (i >= 0)
                wave[i] = soft.Low * note.Strength * 0.6;
        }

        // What is not centred would push the loudspeaker aside for as long as the string rings.
        var middle = wave.Average();
        return Array.ConvertAll(wave, height => height - middle);
    }

    /// <summary>Reads between two samples with cubic interpolation. Before the first one the string is still.</summary>
    private static double Read(double[] line, double place)
    {
        var at = (int)Math.Floor(place);
        var t = place - at;
        var (a, b, c, d) = (line[at - 1 & 8191], line[at & 8191], line[at + 1 & 8191], line[at + 2 & 8191]);
        return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }
}
