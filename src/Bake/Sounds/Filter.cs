namespace Bake.Sounds;

/// <summary>A filter for sounds. Its pitch may change while it works.</summary>
/// <param name="pitch">Frequency in Hz.</param>
/// <param name="sharpness">Resonance: 0.7 is broad, 10 rings.</param>
internal sealed class Filter(double pitch, double sharpness = 0.7)
{
    private readonly double width = 1 / sharpness;
    private double tune = TuneOf(pitch);
    private double first, second;

    public double Low { get; private set; }

    public double Band { get; private set; }

    public double High { get; private set; }

    public void Tune(double pitch) => tune = TuneOf(pitch);

    public void Feed(double sample)
    {
        // A state variable filter with two integrators: stable at any pitch, however fast it moves.
        High = (sample - (width + tune) * first - second) / (1 + tune * (width + tune));
        var middle = tune * High + first;
        first = middle + tune * High;
        Low = tune * middle + second;
        second = Low + tune * middle;
        Band = middle * width;
    }

    private static double TuneOf(double pitch) => Math.Tan(Math.PI * Math.Clamp(pitch, 10, Wave.Rate * 0.45) / Wave.Rate);
}
