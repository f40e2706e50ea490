using System.Numerics;

namespace Engine.Figures;

/// <summary>A value over time. The first key is at 0; after the last one the value stays.</summary>
internal sealed class Keys(float[] times, Vector4[] values, Curve[] curves)
{
    /// <summary>In an array of their own, because all animations search them in each frame.</summary>
    public float[] Times => times;

    public Vector4[] Values => values;

    /// <summary>From each key to the next one.</summary>
    public Curve[] Curves => curves;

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

    public Curve(float[] shares) => Shares = shares.Length == Steps + 2 ? shares : throw new InvalidDataException("a curve is broken");

    public Curve(Func<float, float> ease)
    {
        Shares = new float[Steps + 2];
        for (var i = 0; i <= Steps; i++)
            Shares[i] = ease(i / (float)Steps);
        Shares[^1] = Shares[^2];
    }

    public float[] Shares { get; }

    public float At(float share)
    {
        if (this == Linear)
            return share;

        var place = share * Steps;
        var at = (int)place;
        return Shares[at] + (Shares[at + 1] - Shares[at]) * (place - at);
    }
}
