using System.Numerics;

namespace Engine.Figures;

/// <summary>A value over time. The first key is at 0; after the last one the value stays.</summary>
internal sealed class Keys(List<(float Time, Vector4 Value, Curve Curve)> keys)
{
    // Apart, because every line of every figure looks for its times in each frame.
    private readonly float[] times = [.. keys.Select(static key => key.Time)];
    private readonly Vector4[] values = [.. keys.Select(static key => key.Value)];
    private readonly Curve[] curves = [.. keys.Select(static key => key.Curve)];

    public Vector4 At(float time)
    {
        var next = 1;
        while (next < times.Length && times[next] <= time)
            next++;
        if (next == times.Length)
            return values[^1];

        var before = times[next - 1];
        var share = (time - before) / (times[next] - before);
        return Vector4.Lerp(values[next - 1], values[next], curves[next].At(share));
    }
}

/// <summary>The easing between two keys, sampled once when the figure is loaded: it is needed thousands of times in a frame.</summary>
internal sealed class Curve
{
    public static readonly Curve Linear = new(share => share);

    /// <summary>Keeps the old value until the time of the next key.</summary>
    public static readonly Curve Step = new(share => 0);

    private const int Steps = 32;

    private readonly float[] shares = new float[Steps + 2];

    public Curve(Func<float, float> ease)
    {
        for (var i = 0; i <= Steps; i++)
            shares[i] = ease(i / (float)Steps);
        shares[^1] = shares[^2];
    }

    public float At(float share)
    {
        if (this == Linear)
            return share;

        var place = share * Steps;
        var at = (int)place;
        return shares[at] + (shares[at + 1] - shares[at]) * (place - at);
    }
}
