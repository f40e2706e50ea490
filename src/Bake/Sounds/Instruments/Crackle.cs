/*
 * Scatters short filtered noise clicks over the note, each added on top of the tails of those
 * before it.
 */
namespace Bake.Sounds.Instruments;

/// <summary>Fire, gravel, splinters: many small cracks, thinning out.</summary>
internal sealed class Crackle : Instrument
{
    public override double UsualPitch => 2200;

    public override float[] Play(Note note, Random chance)
    {
        var sound = Silence(note.Length + 0.03);
        // Gaps start at 2 to 14 ms and stretch up to fivefold, so about 10 to 70 ms near the end.
        for (var time = 0.0; time < note.Length; time += (0.002 + 0.012 * chance.NextDouble()) * (1 + 4 * time / note.Length))
        {
            var crack = new Filter(note.Pitch * Math.Pow(2, Noise(chance) * 1.3), 5 + 10 * chance.NextDouble());
            // The power keeps loud cracks rare: a draw of 0.5 gives only 0.18.
            var loud = Math.Pow(chance.NextDouble(), 2.5) * Fall(time, note.Length * 1.5) * note.Strength * 6;
            var from = (int)(time * Wave.Rate);
            for (var i = 0; i < 900 && from + i < sound.Length; i++)
            {
                // Twelve samples of noise strike the filter; the zeros after them let it ring out.
                crack.Feed(i < 12 ? Noise(chance) * loud : 0);
                sound[from + i] += (float)crack.Band;
            }
        }

        return sound;
    }
}
