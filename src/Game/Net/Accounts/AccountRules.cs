namespace Game.Net;

/// <summary>What game and server agree on about names and accounts.</summary>
public static class AccountRules
{
    /// <summary>Of a name or password, in UTF-8: twenty letters, or six characters.</summary>
    public const int LongestInBytes = 20;

    /// <summary>So often a day an account may fetch its game by way of the binding.</summary>
    public const int LoginsADay = 3;

    /// <summary>The account leads to another game than the one that the player was shown.</summary>
    public const int OtherSaveChanged = -1028;

    /// <summary>Nobody shall pass himself off as the makers of the game.</summary>
    private static readonly string[] BadWords = ["管理员", "管理員", "客服", "官方"];

    public static bool HasBadWord(string text) => BadWords.Any(text.Contains);

    public static bool IsTooLong(string text) => StringConvert.GetUTF8Length(text) > LongestInBytes;
}
