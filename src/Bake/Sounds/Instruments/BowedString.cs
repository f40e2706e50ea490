namespace Bake.Sounds.Instruments;

/// <summary>Two strings, a bow between them and a small drum of snakeskin: the erhu, which sings almost like a voice.</summary>
internal sealed class BowedString : Instrument
{
    public override float[] Play(Note note, Random chance)
    {
        const double release = 0.16;
        var sound = Silence(note.Length + release);
        var phase = 0.0;
        var drift = new Filter(6);
        var colour = Enumerable.Range(1, 24).Select(k => 1 / Math.Pow(k, 1.35 - 0.3 * note.Strength)).ToArray();
        var bow = new Filter(2600, 0.8);
        var body = new[] { (new Filter(480, 3), 0.9), (new Filter(950, 3.5), 0.7), (new Filter(1750, 3), 0.6), (new Filter(3100, 3), 0.35) };
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Wave.Rate;
            var loud = Math.Pow(Math.Min(1, time / 0.09), 1.4) * (time < note.Length ? 1 : Math.Max(0, 1 - (time - note.Length) / release));
            drift.Feed(Noise(chance) * 12);
            var vibrato = Math.Sin(2 * Math.PI * 5.9 * time) * Math.Min(1, Math.Max(0, time - 0.14) / 0.3) * (note.Trembles ? 1.6 : 1);
            var way = Math.Min(1, time / Math.Max(0.08, Math.Min(0.2, note.Length * 0.4)));
            var pitch = (note.Pitch + (note.EndPitch - note.Pitch) * way * way * (3 - 2 * way)) * (1 + 0.009 * vibrato + 0.002 * drift.Low);
            phase += pitch / Wave.Rate;

            var tone = 0.0;
            for (var k = 1; k <= colour.Length && pitch * k < 11000; k++)
                tone += colour[k - 1] * Sine.At(phase * k);
            bow.Feed(Noise(chance) * (1 + 3 * Math.Exp(-time / 0.04)));
            var rubbed = tone * 0.4 + bow.Band * 0.07;
            var sung = rubbed * 0.25;
            foreach (var (filter, share) in body)
            {
                filter.Feed(rubbed);
                sung += filter.Band * share;
            }

            sound[i] = (float)(sung * loud * note.Strength * (1 + 0.08 * drift.Low));
        }

        return sound;
    }
}
