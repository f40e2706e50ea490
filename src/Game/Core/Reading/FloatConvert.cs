using System.Globalization;

namespace Game.Core;

/// <summary>Conversions and formats of fractions and angles.</summary>
public static partial class FloatConvert
{
    private const float RadiansPerDegree = (float)(Math.PI / 180);
    private const float DegreesPerRadian = (float)(180 / Math.PI);

    public static float toRadian(float f) => f * RadiansPerDegree;

    public static float toAngle(float f) => f * DegreesPerRadian;

    public static float toPI(float f) => f * MathF.PI;

    /// <summary>The unit vector of an angle in radians.</summary>
    public static Vector2 toV2(float f) => new(MathF.Cos(f), MathF.Sin(f));

    public static Vector3 toV3(float f) => new(MathF.Cos(f), 0, MathF.Sin(f));

    public static Vector3 toScaleV3(float f) => new(f);

    /// <summary>True for 0 and for every negative number.</summary>
    public static bool isZero(float f) => f <= float.Epsilon;

    public static bool isAbsZero(float f) => MathF.Abs(f) <= float.Epsilon;

    public static bool isNotFound(float f) => f < 0;

    /// <summary>Formats a fraction as a percentage: 0.125 gives 13%.</summary>
    public static string rateString(float rate, string format = "{0:0}%") => string.Format(CultureInfo.InvariantCulture, format, rate * 100);

    /// <summary>The number as coloured rich text; <paramref name="format"/> formats it, as in "{0:0.0}".</summary>
    public static string colorString(float value, string color = "#FF6600", string? format = null)
    {
        object number = format == null ? value : (object)ObjectConvert.toDouble(string.Format(CultureInfo.InvariantCulture, format, value));
        return $"[color={color}]{ObjectConvert.toString(number, "")}[/color]";
    }

    /// <summary>Rounds to tenths with <paramref name="round"/> 1, to hundredths with 10; halves go to the even step.</summary>
    public static float toRound(float f, float round)
    {
        var steps = 10 * round;
        return MathF.Round(f * steps) / steps;
    }

    /// <summary>The same direction as an angle within half a turn of <paramref name="targetAngle"/>. In degrees.</summary>
    public static float standardByAngle(float f, float targetAngle = 0)
    {
        var off = f - targetAngle;
        return off switch
        {
            > 180 => f - 360 * MathF.Truncate((off + 180) / 360),
            < -180 => f + 360 * MathF.Truncate((180 - off) / 360),
            _ => f,
        };
    }
}
