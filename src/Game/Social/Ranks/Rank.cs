using System.Globalization;

namespace Game.Social;

/// <summary>
/// Combines two whole numbers in one score: the first, a point, the number of digits of the second, and the second. 123 and 45 give 123.245.
/// </summary>
public static class Rank
{
    public static double EncryptCount(int cnt1, int cnt2)
    {
        var second = cnt2.ToString(CultureInfo.InvariantCulture);
        return double.Parse(FormattableString.Invariant($"{cnt1}.{second.Length}{second}"), CultureInfo.InvariantCulture);
    }

    public static void DecryptCount(double cnt, out int cnt1, out int cnt2)
    {
        (cnt1, cnt2) = ((int)cnt, 0);
        if (cnt.ToString(CultureInfo.InvariantCulture).Split('.') is not [_, var fraction])
            return;

        var digits = fraction[0] - '0';
        _ = int.TryParse(fraction[1..].PadRight(digits, '0').AsSpan(0, digits), CultureInfo.InvariantCulture, out cnt2);
    }
}
