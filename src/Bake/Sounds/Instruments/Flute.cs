/*
 * Gives Singer.Play the flute's timing figures and a tone made of overtones and breath noise.
 * Begin prepares phase and noise filters for one breath, and the returned function carries them
 * from sample to sample, across the notes bound in it.
 */
namespace Bake.Sounds.Instruments;

/// <summary>A bamboo flute.</summary>
internal sealed class Flute : Singer
{
    /// <summary>Loudness of the overtones when it is blown hard.</summary>
    public required double[] Colour { get; init; }

    public required double Breath { get; init; }

    protected override double Attack => 0.05;

    protected override double Glide => 0.035;

    protected override (double Rate, double Width) Vibrato => (5.1, 0.006);

    protected override Tone Begin(Note first, Random chance)
    {
        var phase = 0.0;
        var air = new Filter(first.Pitch, 5);
        var upperAir = new Filter(first.Pitch * 2, 4);
        var hiss = new Filter(2800, 0.5);
        return (pitch, loud, vibrato, time) =>
        {
            // The first moment is a little flat, until the air column answers.
            phase += pitch * (1 - 0.012 * Math.Exp(-time / 0.025)) / Wave.Rate;
            // Comes before bright is computed, so the vibrato moves the colour as well as the
            // loudness.
            loud *= 1 + 0.14 * vibrato;
            var tone = 0.0;
            var share = loud;
            var bright = Math.Sqrt(loud); // blown softly, it has hardly any overtones
            // Index k holds overtone k + 1. At loud 0.25 bright is 0.5, so each step up halves the
            // share once more.
            for (var k = 0; k < Colour.Length && pitch * (k + 1) < Brightest; k++, share *= bright)
                tone += share * Colour[k] * Presence(pitch * (k + 1)) * Sine.At(phase * (k + 1) + k * 0.11);

            if ((int)(time * Wave.Rate) % 64 == 0)
            {
                // The two pitched noise bands follow the glide in steps of 64 samples; hiss stays
                // where it is.
                air.Tune(pitch);
                upperAir.Tune(pitch * 2);
            }

            // Noise starts six times as strong and settles within about a tenth of a second.
            var blown = Noise(chance) * (1 + 5 * Math.Exp(-time / 0.03));
            air.Feed(blown);
            upperAir.Feed(blown);
            hiss.Feed(blown);
            return tone * 0.34 + (air.Band * 2.2 + upperAir.Band * 1.2 + hiss.Band * 0.12) * Breath * loud;
        };
    }
}
