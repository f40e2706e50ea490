namespace Game.Net;

/// <summary>The rules for names and accounts that game and server share.</summary>
public static class AccountRules
{
    /// <summary>Longest name or password, in bytes of UTF-8: twenty letters, or six Chinese characters.</summary>
    public const int LongestInBytes = 20;

    /// <summary>How often a day a game may be loaded by way of a bound account.</summary>
    public const int LoginsADay = 3;

    /// <summary>The status if the account is now bound to another game than the one that the player was shown.</summary>
    public const int OtherSaveChanged = -1028;

    /// <summary>Forbidden in names, so that nobody can pose as the makers of the game.</summary>
    private static readonly string[] BadWords = ["管理员", "管理員", "客服", "官方"];

    public static bool HasBadWord(string text) => BadWords.Any(text.Contains);

    public static bool IsTooLong(string text) => StringConvert.GetUTF8Length(text) > LongestInBytes;
}
