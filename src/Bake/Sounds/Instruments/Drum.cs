namespace Bake.Sounds.Instruments;

/// <summary>A drum: its overtones lie closer together than those of a string, and the stroke raises the pitch for a moment.</summary>
internal sealed class Drum : Instrument
{
    /// <summary>Pitch of the rim as a multiple of the skin's, and the seconds for which it sounds. A laptop plays only this of the beat.</summary>
    private const double Knock = 4.6, KnockRing = 0.13;

    private static readonly double[] Partials = [1, 1.594, 2.136, 2.296, 2.653, 2.918, 3.156, 3.501, 4.06];

    public required double Pitch { get; init; }

    public required double Ring { get; init; }

    /// <summary>Loudness of the stick on the skin.</summary>
    public required double Skin { get; init; }

    public override double UsualPitch => Pitch;

    public override bool IsStruck => true;

    public override float[] Play(Note note, Random chance)
    {
        var sound = Silence(Ring * 1.1);
        var swings = Partials.Select(_ => new Swing(note.Pitch, Ring, chance.NextDouble() * 0.1)).ToArray();
        var shares = Partials.Select((_, k) => k == 0 ? 1 : 0.55 * note.Strength / Math.Pow(k, 0.7)).ToArray();
        var knock = new Swing(note.Pitch * Knock, KnockRing, 0);
        var stick = new Filter(420 + note.Pitch * 4, 0.8);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Wave.Rate;
            var pitch = note.Pitch * (1 + 0.45 * note.Strength * Math.Exp(-time / 0.028));
            var sample = 0.0;
            for (var k = 0; k < Partials.Length; k++)
            {
                if (i % 16 == 0)
                    swings[k].Tune(pitch * Partials[k], Ring / (1 + 1.1 * k));
                sample += shares[k] * swings[k].Next();
            }

            stick.Feed(Noise(chance) * (Fall(time, 0.07) + 0.25 * Fall(time, 0.16)));
            sample = sample * 0.55 + knock.Next() * 0.8 * note.Strength + stick.Band * Skin * note.Strength * 1.6;
            sound[i] = (float)(Math.Tanh(sample * 1.3) * note.Strength * Math.Min(1, time / 0.0012));
        }

        return sound;
    }
}
