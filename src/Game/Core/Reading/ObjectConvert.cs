using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Game.Core;

/// <summary>
/// Converts an untyped value from configuration or saved data. A null value gives the
/// caller's default; one that can't be converted throws a <see cref="FormatException"/>, an
/// <see cref="OverflowException"/> or an <see cref="InvalidCastException"/>.
/// </summary>
public static partial class ObjectConvert
{
    /// <summary>Rounds to the nearest whole number, halves to the even one.</summary>
    public static int toInt(object? obj, int defaultValue = 0) => obj switch
    {
        null => defaultValue,
        int number => number,
        _ => Convert.ToInt32(obj, CultureInfo.InvariantCulture),
    };

    public static long toLong(object? obj, long defaultValue = 0) => obj switch
    {
        null => defaultValue,
        long number => number,
        _ => Convert.ToInt64(obj, CultureInfo.InvariantCulture),
    };

    public static double toDouble(object? obj, double defaultValue = 0) => obj switch
    {
        null => defaultValue,
        double number => number,
        string text => ReadNumber(text),
        _ => Convert.ToDouble(obj, CultureInfo.InvariantCulture),
    };

    public static float toFloat(object? obj, float defaultValue = 0) => obj switch
    {
        null => defaultValue,
        float number => number,
        _ => (float)toDouble(obj),
    };

    public static bool toBool(object? obj, bool defaultValue = false) => obj switch
    {
        null => defaultValue,
        bool flag => flag,
        _ => Convert.ToBoolean(obj, CultureInfo.InvariantCulture),
    };

    /// <summary>Numbers have at most 15 digits (7 for a float), so that 0.1 + 0.2 gives 0.3.</summary>
    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static string? toString(object? obj, string? defaultValue) => obj switch
    {
        null => defaultValue,
        string text => text,
        double number => (number + 0.0).ToString("G15", CultureInfo.InvariantCulture), // + 0.0 turns -0 into 0
        float number => (number + 0f).ToString("G7", CultureInfo.InvariantCulture),
        IFormattable value => value.ToString(null, CultureInfo.InvariantCulture),
        _ => obj.ToString() ?? defaultValue,
    };

    /// <summary>The dictionary itself. A value of another type gives null, not the default.</summary>
    public static Dictionary<string, object?>? toDictionary(object? obj, Dictionary<string, object?>? defaultValue = null) =>
        toDictionary<object?>(obj, defaultValue);

    public static Dictionary<string, T>? toDictionary<T>(object? obj, Dictionary<string, T>? defaultValue) =>
        obj == null ? defaultValue : obj as Dictionary<string, T>;

    /// <summary>The list itself. A value of another type gives null, not the default.</summary>
    public static List<object?>? toList(object? obj, List<object?>? defaultValue = null) => toList<object?>(obj, defaultValue);

    public static List<T>? toList<T>(object? obj, List<T>? defaultValue) => obj == null ? defaultValue : obj as List<T>;

    public static Vector2 toVector2(object? obj, Vector2 defaultValue) => obj == null ? defaultValue : (Vector2)obj;

    private static double ReadNumber(string text)
    {
        var number = double.Parse(text, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture);
        if (double.IsFinite(number))
            return number;

        // .NET also reads "NaN" and "Infinity", and 1E999 as infinite: none of them is meant as a number in a configuration.
        throw text.Any(char.IsAsciiDigit)
            ? new OverflowException($"'{text}' is too large for a number")
            : new FormatException($"'{text}' is not a number");
    }
}
