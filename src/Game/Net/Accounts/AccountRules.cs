using System.Globalization;
using System.Text;

namespace Game.Net;

/// <summary>The rules for names and accounts that game and server share.</summary>
public static class AccountRules
{
    /// <summary>Longest name or password, in bytes of UTF-8: twenty letters, or six Chinese characters.</summary>
    public const int LongestInBytes = 20;

    /// <summary>How often a day a game may be loaded by way of a bound account.</summary>
    public const int LoginsADay = 3;

    /// <summary>The status if the player has no saved game on the server.</summary>
    public const int NoSave = -99;

    /// <summary>The status if the account is now bound to another game than the one that the player was shown.</summary>
    public const int OtherSaveChanged = -1028;

    /// <summary>
    /// The status if the player's id belongs to another device on this server. Others see his id, so one of them may have been there before him.
    /// </summary>
    public const int IdIsTaken = -1029;

    /// <summary>Forbidden in names, so that nobody can pose as the makers of the game.</summary>
    private static readonly string[] BadWords = ["管理员", "管理員", "客服", "官方"];

    /// <summary>Characters that count as letters or signs, and show nothing.</summary>
    private const string BlankLetters = "\u115F\u1160\u2800\u3164\uFFA0";

    /// <summary>Whether others would see nothing of this name.</summary>
    public static bool IsBlank(string name) => name.EnumerateRunes().All(static letter => Rune.GetUnicodeCategory(letter) switch
    {
        UnicodeCategory.SpaceSeparator or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator => true,
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.PrivateUse or UnicodeCategory.NonSpacingMark => true,
        _ => letter.IsBmp && BlankLetters.Contains((char)letter.Value),
    });

    public static bool HasBadWord(string text) => BadWords.Any(text.Contains);

    public static bool IsTooLong(string text) => StringConvert.GetUTF8Length(text) > LongestInBytes;
}
