/*
 * Turns attribute text into numbers, colours, names and enum values without throwing on malformed
 * text: the Try methods return false, and the caller decides what to report.
 */
using System.Globalization;

namespace Engine.UI.Layouts;

/// <summary>Numbers, colours and lists as layouts write them.</summary>
internal static class LayoutText
{
    private static readonly char[] Blank = { ' ', '\t', '\n' };

    public static string[] Words(string text) => text.Split(Blank, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// The invariant culture makes "0.5" read the same on every machine. On false, number may still
    /// hold NaN or infinity.
    /// </summary>
    public static bool TryNumber(string text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number)
        && !float.IsNaN(number) && !float.IsInfinity(number);

    /// <summary>
    /// One bad word fails the whole text, and so does a text without words.
    /// </summary>
    public static bool TryNumbers(string text, out float[] numbers)
    {
        var words = Words(text);
        numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            if (!TryNumber(words[i], out numbers[i]))
                return false;
        }

        return words.Length > 0;
    }

    public static bool TryColor(string text, out LayoutValue color)
    {
        color = default;
        if (text.Length is not (7 or 9) || text[0] != '#'
            || !uint.TryParse(text.Substring(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;

        // Without opacity digits the colour is opaque: #FF8000 becomes FF8000FF, which gives 1,
        // 0.502, 0 and 1.
        if (text.Length == 7)
            bits = bits << 8 | 0xFF;
        color = new LayoutValue((bits >> 24) / 255f, (bits >> 16 & 0xFF) / 255f, (bits >> 8 & 0xFF) / 255f, (bits & 0xFF) / 255f);
        return true;
    }

    /// <summary>Names apart by spaces; apart by commas if there is one, so that a name may be empty or hold spaces.</summary>
    public static string[] Names(string text)
    {
        // An empty text gives no names, but "a,,b c" gives "a", "" and "b c".
        if (text.IndexOf(',') < 0)
            return Words(text);

        var names = text.Split(',');
        for (var i = 0; i < names.Length; i++)
            names[i] = names[i].Trim();
        return names;
    }

    /// <summary>"in-out-quad" and "InOutQuad" are the same word.</summary>
    public static bool TryChoice(Type choices, string text, out int value)
    {
        // Zero may also be a valid member, so only the return value tells success.
        value = 0;
        var word = text.Replace("-", "");
        foreach (var name in Enum.GetNames(choices))
        {
            if (!string.Equals(name, word, StringComparison.OrdinalIgnoreCase))
                continue;

            // Convert also handles enums that are based on byte, such as LayoutEase.
            value = Convert.ToInt32(Enum.Parse(choices, name), CultureInfo.InvariantCulture);
            return true;
        }

        return false;
    }
}
