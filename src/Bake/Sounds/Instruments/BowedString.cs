/*
 * Gives Singer.Play the bowed string's attack, glide and vibrato, and the tone it samples. Begin
 * runs once per breath; the function it returns keeps phase and filters between calls, so it has
 * to be called once per sample, in order. Each call sums overtones, adds bow noise and sends both
 * through four body resonances.
 */
namespace Bake.Sounds.Instruments;

/// <summary>Two strings, a bow between them and a small drum of snakeskin: the erhu, which sings almost like a voice.</summary>
internal sealed class BowedString : Singer
{
    protected override double Attack => 0.085;

    protected override double Glide => 0.09;

    protected override (double Rate, double Width) Vibrato => (5.9, 0.012);

    protected override Tone Begin(Note first, Random chance)
    {
        var phase = 0.0;
        var colour = Enumerable.Range(1, 24).Select(static k => 1 / Math.Pow(k, 1.05)).ToArray();
        var bow = new Filter(2600, 0.8);
        var body = new[] { (new Filter(460, 2), 0.35), (new Filter(1150, 2.5), 1.0), (new Filter(1950, 2.5), 0.7), (new Filter(3100, 3), 0.35) };
        return (pitch, loud, _, time) =>
        {
            // Adding up the phase lets a gliding pitch bend without a jump in the wave.
            phase += pitch / Wave.Rate;
            var tone = 0.0;
            var share = loud;
            var bright = 0.86 + 0.13 * loud; // a light bow brings fewer overtones
            // At 440 Hz this ends after k = 19, as 20 * 440 = 8800 passes Brightest.
            for (var k = 1; k <= colour.Length && pitch * k < Brightest; k++, share *= bright)
                tone += share * colour[k - 1] * Presence(pitch * k) * Sine.At(phase * k);

            bow.Feed(Noise(chance) * (1 + 3 * Math.Exp(-time / 0.04)));
            var rubbed = tone * 0.4 + bow.Band * 0.07 * loud;
            var sung = rubbed * 0.25;
            foreach (var (filter, part) in body)
            {
                filter.Feed(rubbed);
                sung += filter.Band * part;
            }

            return sung;
        };
    }
}
