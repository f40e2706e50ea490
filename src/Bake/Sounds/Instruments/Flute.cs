namespace Bake.Sounds.Instruments;

/// <summary>A bamboo flute.</summary>
internal sealed class Flute : Instrument
{
    /// <summary>Loudness of the overtones when it is blown hard.</summary>
    public required double[] Colour { get; init; }

    public required double Breath { get; init; }

    public override float[] Play(Note note, Random chance)
    {
        const double release = 0.12;
        var sound = Silence(note.Length + release);
        var phase = 0.0;
        var air = new Filter(note.Pitch, 5);
        var upperAir = new Filter(note.Pitch * 2, 4);
        var hiss = new Filter(3500);
        var drift = new Filter(7);
        var colour = Colour.Select((share, k) => share * Math.Pow(note.Strength, k * 0.55)).ToArray();
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Wave.Rate;
            var loud = Math.Min(1, time / 0.045) * (time < note.Length ? 1 : Math.Max(0, 1 - (time - note.Length) / release));
            drift.Feed(Noise(chance) * 12);
            var tremble = Math.Min(1, Math.Max(0, time - 0.18) / 0.35) * (note.Trembles ? 1.8 : 1);
            var vibrato = Math.Sin(2 * Math.PI * 5.1 * time + drift.Low) * tremble;
            var way = Math.Min(1, time / Math.Max(0.06, Math.Min(0.14, note.Length * 0.4)));
            var pitch = (note.Pitch + (note.EndPitch - note.Pitch) * way) * (1 + 0.0065 * vibrato + 0.0015 * drift.Low - 0.012 * Math.Exp(-time / 0.025));
            phase += pitch / Wave.Rate;

            var strength = note.Strength * (1 + 0.16 * vibrato + 0.10 * drift.Low);
            var tone = 0.0;
            for (var k = 0; k < colour.Length && pitch * (k + 1) < 16000; k++)
                tone += colour[k] * Sine.At(phase * (k + 1) + k * 0.11);

            var blown = Noise(chance) * (1 + 5 * Math.Exp(-time / 0.03));
            air.Feed(blown);
            upperAir.Feed(blown);
            hiss.Feed(blown);
            var breath = air.Band * 2.2 + upperAir.Band * 1.2 + hiss.High * 0.10;
            sound[i] = (float)(loud * strength * (tone * 0.34 + breath * Breath));
        }

        return sound;
    }
}
