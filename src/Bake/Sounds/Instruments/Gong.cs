/*
 * Sums up to 46 decaying tones at stretched, partly random pitches, each with its own delay in
 * swelling, then mixes in the noise of the blow and scales everything by the note's strength.
 */
namespace Bake.Sounds.Instruments;

/// <summary>A gong: dozens of unrelated pitches, the high ones swelling later than the low ones.</summary>
internal sealed class Gong : Instrument
{
    private const int Partials = 46;

    public required double Pitch { get; init; }

    public required double Ring { get; init; }

    public override double UsualPitch => Pitch;

    public override bool IsStruck => true;

    public override float[] Play(Note note, Random chance)
    {
        var sound = Silence(Ring);
        for (var k = 0; k < Partials; k++)
        {
            // Without the random part, k = 1 lies at 1.42 times the pitch and k = 10 at about 7.4
            // times.
            var height = k == 0 ? 1 : 1 + Math.Pow(k, 1.18) * 0.42 * (0.96 + 0.08 * chance.NextDouble());
            var pitch = note.Pitch * height;
            if (pitch > 15000)
                break;

            // Seconds of swelling: 4 ms for k = 0, but with a Ring of 3.2 between 0.07 and 0.23
            // for k = 23.
            var wake = 0.004 + 0.10 * Ring * k / Partials * (0.4 + chance.NextDouble());
            var ring = Ring / (1 + 0.06 * k);
            var share = 0.34 / Math.Pow(height, 0.45) * (0.5 + chance.NextDouble());
            var swing = new Swing(pitch, ring, chance.NextDouble());
            var asleep = 1.0;
            // Factor per sample that brings asleep down to 1/e after wake seconds.
            var waking = Math.Exp(-1 / wake / Wave.Rate);
            for (var i = 0; i < sound.Length; i++)
            {
                // The pitch starts 1.2 % high; after half a second about 0.04 % is left, so
                // retuning can stop.
                if (i % 64 == 0 && i < Wave.Rate / 2)
                    swing.Tune(pitch * (1 + 0.012 * Math.Exp(-i / (0.15 * Wave.Rate))), ring); // the disc sinks back after the blow
                asleep *= waking;
                sound[i] += (float)(share * (1 - asleep) * swing.Next());
            }
        }

        var blow = new Filter(note.Pitch * 8, 0.7);
        for (var i = 0; i < sound.Length; i++)
        {
            blow.Feed(Noise(chance) * Fall(i / (double)Wave.Rate, 0.12));
            sound[i] = (float)((sound[i] * 0.45 + blow.Band * 0.5) * note.Strength);
        }

        return sound;
    }
}
