using System.Globalization;

namespace Game.Core;

/// <summary>Conversions and formats of fractions and angles.</summary>
public static partial class FloatConvert
{
    private const float RadiansPerDegree = (float)(Math.PI / 180);
    private const float DegreesPerRadian = (float)(180 / Math.PI);

    public static float toRadian(float f) => f * RadiansPerDegree;

    public static float toAngle(float f) => f * DegreesPerRadian;

    /// <summary>The unit vector of an angle in radians.</summary>
    public static Vector2 toV2(float f) => new(MathF.Cos(f), MathF.Sin(f));

    public static Vector3 toV3(float f) => new(MathF.Cos(f), 0, MathF.Sin(f));

    /// <summary>True for 0 and for every negative number.</summary>
    public static bool isZero(float f) => f <= float.Epsilon;

    public static bool isAbsZero(float f) => MathF.Abs(f) <= float.Epsilon;

    /// <summary>Formats a fraction as a percentage: 0.125 gives 13%.</summary>
    public static string rateString(float rate, string format = "{0:0}%") => string.Format(CultureInfo.InvariantCulture, format, rate * 100);

    /// <summary>The number as coloured rich text; <paramref name="format"/> formats it, as in "{0:0.0}".</summary>
    public static string colorString(float value, string color = "#FF6600", string? format = null)
    {
        object number = format == null ? value : (object)ObjectConvert.toDouble(string.Format(CultureInfo.InvariantCulture, format, value));
        return $"[color={color}]{ObjectConvert.toString(number, "")}[/color]";
    }
}
