namespace Bake.Sounds.Instruments;

/// <summary>A struck solid body: wood, a blade, a bell. Its overtones and the length of its ring make the difference.</summary>
internal sealed class Bar : Instrument
{
    public required double Pitch { get; init; }

    public required double Ring { get; init; }

    public required double[] Partials { get; init; }

    /// <summary>Loudness of the stroke itself.</summary>
    public required double Click { get; init; }

    public override double UsualPitch => Pitch;

    public override bool IsStruck => true;

    public override float[] Play(Note note, Random chance)
    {
        var sound = Silence(Ring * 1.15 + 0.02);
        foreach (var partial in Partials)
        {
            // Each overtone is two sounds of slightly different pitch, whose beating makes it lively.
            var ring = Ring / Math.Pow(partial, 0.75);
            var share = Math.Pow(partial, -0.95 + 0.3 * note.Strength) * (0.7 + 0.6 * chance.NextDouble());
            Add(note.Pitch * partial * (1 + 0.004 * Noise(chance)), ring, share);
            Add(note.Pitch * partial * (1 + 0.004 * Noise(chance)), ring * 0.8, share * 0.6);
        }

        var blow = new Filter(Math.Min(9000, note.Pitch * 2.5), 0.9);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Wave.Rate;
            blow.Feed(Noise(chance) * Fall(time, 0.018));
            sound[i] = (float)((sound[i] * 0.3 + blow.Band * Click * 0.9) * note.Strength * Math.Min(1, time / 0.0006));
        }

        return sound;

        void Add(double pitch, double ring, double share)
        {
            if (pitch > 11000)
                return;

            var swing = new Swing(pitch, ring, chance.NextDouble());
            for (var i = 0; i < sound.Length; i++)
                sound[i] += (float)(share * swing.Next());
        }
    }
}
