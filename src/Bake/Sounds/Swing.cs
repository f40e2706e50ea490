namespace Bake.Sounds;

/// <summary>A decaying sine wave. It takes two multiplications a sample, where a sine function takes fifty.</summary>
internal struct Swing
{
    private double height, side, turn, lean;

    /// <param name="phase">0 to 1</param>
    /// <param name="ring">Seconds until it has faded to a thousandth.</param>
    public Swing(double pitch, double ring, double phase = 0)
    {
        (height, side) = Math.SinCos(2 * Math.PI * phase);
        Tune(pitch, ring);
    }

    public void Tune(double pitch, double ring)
    {
        var loss = Math.Exp(-6.9 / ring / Wave.Rate);
        (turn, lean) = Math.SinCos(2 * Math.PI * pitch / Wave.Rate);
        (turn, lean) = (turn * loss, lean * loss);
    }

    public double Next()
    {
        (height, side) = (height * lean + side * turn, side * lean - height * turn);
        return height;
    }
}

/// <summary>Sines from a table.</summary>
internal static class Sine
{
    private const int Size = 8192;

    private static readonly float[] Table = Enumerable.Range(0, Size).Select(i => (float)Math.Sin(2 * Math.PI * i / Size)).ToArray();

    /// <param name="phase">In whole turns, from 0 up.</param>
    public static double At(double phase) => Table[(int)((long)(phase * Size) & (Size - 1))];
}
