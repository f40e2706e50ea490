/*
 * Mixes a sine of falling pitch with a short burst of low noise and presses both through tanh.
 */
namespace Bake.Sounds.Instruments;

/// <summary>The weight of a blow: a deep tone that falls from the first pitch to the second.</summary>
internal sealed class Thump : Instrument
{
    public override double UsualPitch => 160;

    public override float[] Play(Note note, Random chance)
    {
        var sound = Silence(note.Length);
        var phase = 0.0;
        var flesh = new Filter(700, 0.8);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Wave.Rate;
            // The phase sums the momentary pitch; after 66 ms about 5 % of the way to EndPitch is
            // left.
            phase += (note.EndPitch + (note.Pitch - note.EndPitch) * Math.Exp(-time / 0.022)) / Wave.Rate;
            flesh.Feed(Noise(chance) * Fall(time, 0.07));
            var sample = Math.Sin(2 * Math.PI * phase) * Fall(time, note.Length) + flesh.Low * 0.8;
            // Ramps of 1.5 ms at the start and 10 ms at the end bring the edges to silence without
            // a click.
            sound[i] = (float)(
                Math.Tanh(sample * 1.8) * note.Strength * Math.Min(1, time / 0.0015) * Math.Min(1, (note.Length - time) / 0.01));
        }

        return sound;
    }
}
