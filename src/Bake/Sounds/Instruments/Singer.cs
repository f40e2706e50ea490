namespace Bake.Sounds.Instruments;

/// <summary>
/// An instrument whose player holds the tone: a flute, a bowed string. One breath carries several notes, and the pitch glides from each to the
/// next. The vibrato wakes late in a note, and a long note swells.
/// </summary>
internal abstract class Singer : Instrument
{
    /// <summary>The highest overtone in Hz: what lies above it would be sharp to the ear.</summary>
    protected const double Brightest = 8500;

    public override bool BindsNotes => true;

    /// <summary>Seconds in which a breath reaches its loudness, and fades.</summary>
    protected abstract double Attack { get; }

    /// <summary>Seconds that the pitch takes from one note to the next.</summary>
    protected abstract double Glide { get; }

    /// <summary>Vibrations a second, and their width as a share of the pitch.</summary>
    protected abstract (double Rate, double Width) Vibrato { get; }

    public override float[] Play(Note note, Random chance)
    {
        var length = note.WholeLength;
        var sound = Silence(length + Attack * 4);
        var sing = Begin(note, chance);
        var (start, end) = (0.0, note.Length);
        var (pitch, near) = (note.Pitch, note.Pitch);
        var (loud, rising, depth, turn, cut, press) = (0.0, 0.0, 0.0, 0.0, 0.0, 0.0);
        var drift = new Filter(6);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Wave.Rate;
            if (time >= end && note.Next is { } next)
            {
                // Two equal notes need a gap between them, others only the turn of the bow.
                cut = Math.Abs(next.Pitch / note.EndPitch - 1) < 0.01 ? 0.85 : 0.2;
                press = 0.25; // each note has a beginning, also within a breath
                (start, end, note) = (end, end + next.Length, next);
            }

            drift.Feed(Noise(chance) * 12);
            var age = time - start;
            var way = Math.Min(1, age / Math.Clamp(note.Length * 0.4, 0.06, 0.16));
            var glide = Math.Min(Glide, note.Length * 0.3) / 4;
            Follow(ref near, note.Pitch + (note.EndPitch - note.Pitch) * way * way * (3 - 2 * way), glide);
            Follow(ref pitch, near, glide);

            var wide = (note.Trembles ? 1.7 : 1) * (0.5 + 0.5 * Math.Min(1, age));
            Follow(ref depth, age < 0.16 || time > length ? 0 : wide, 0.11);
            turn += Vibrato.Rate * (1 + 0.05 * drift.Low) / Wave.Rate;
            var vibrato = depth * Math.Sin(2 * Math.PI * turn);

            Follow(ref cut, 0, 0.02);
            Follow(ref press, 0, 0.08);
            var swell = note.Length < 0.5 ? 1 : 0.86 + 0.24 * Math.Sin(Math.PI * Math.Pow(Math.Min(1, age / note.Length), 0.8));
            var even = Math.Min(1, Math.Sqrt(600 / near)); // the ear hears high notes best
            Follow(ref rising, time < length ? note.Strength * swell * even * (1 - cut + press) : 0, Attack / 3);
            Follow(ref loud, rising, Attack / 3);
            sound[i] = (float)sing(pitch * (1 + Vibrato.Width * vibrato + 0.0015 * drift.Low), loud * (1 + 0.08 * drift.Low), vibrato, time);
        }

        return sound;

        static void Follow(ref double value, double goal, double seconds) => value += (goal - value) / (1 + seconds * Wave.Rate);
    }

    /// <summary>Loudness of an overtone: the highest ones fade, so that none comes and goes with the vibrato.</summary>
    protected static double Presence(double pitch) => Math.Min(1, (Brightest - pitch) / 3500);

    /// <summary>Prepares a breath. The result gives its next sample.</summary>
    protected abstract Tone Begin(Note first, Random chance);

    /// <param name="loud">0 to 1, with the swelling.</param>
    /// <param name="vibrato">-1 to 1, more for a note that trembles.</param>
    /// <param name="time">Seconds since the breath began.</param>
    protected delegate double Tone(double pitch, double loud, double vibrato, double time);
}
