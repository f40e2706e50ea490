using System.Text.RegularExpressions;

namespace Game.Core;

/// <summary>The patterns for web addresses, numbers and mail addresses in the player's input.</summary>
public static partial class StringConvert
{
    [GeneratedRegex(@"\{[-+]?[0-9]+\.?[0-9]*\}", RegexOptions.IgnoreCase)]
    private static partial Regex NumberInBraces();

    [GeneratedRegex(@"^http(s)?://([\w-]+\.)+[\w-]+(/[\w-./?%&=]*)?$")]
    private static partial Regex Url();

    [GeneratedRegex(@"^[+-]?\d*[.]?\d*$")]
    private static partial Regex Numeric();

    [GeneratedRegex(@"^([\w-\.]+)@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.)|(([\w-]+\.)+))([a-zA-Z]{2,4}|[0-9]{1,3})(\]?)$")]
    private static partial Regex Email();
}
