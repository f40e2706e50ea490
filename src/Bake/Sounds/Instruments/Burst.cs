/*
 * Shapes noise with two filters in a row, one whose tuning sinks during the note and one that
 * takes away the lows.
 */
namespace Bake.Sounds.Instruments;

/// <summary>Breaking and bursting: noise that starts bright and becomes dull as it fades.</summary>
internal sealed class Burst : Instrument
{
    public override double UsualPitch => 3000;

    public override float[] Play(Note note, Random chance)
    {
        var sound = Silence(note.Length);
        var dull = new Filter(note.Pitch, 0.8);
        var thin = new Filter(Math.Min(note.Pitch, note.EndPitch) * 0.2);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Wave.Rate;
            var fall = Fall(time, note.Length);
            // Fall is 1 at the start, which gives note.Pitch; after 0.6 of the length only a
            // thousandth of the way to EndPitch remains.
            dull.Tune(note.EndPitch + (note.Pitch - note.EndPitch) * Fall(time, note.Length * 0.6));
            dull.Feed(Noise(chance));
            thin.Feed(dull.Low);
            sound[i] = (float)(Math.Tanh(thin.High * 2.2 * fall) * note.Strength * Math.Min(1, time / 0.0008));
        }

        return sound;
    }
}
