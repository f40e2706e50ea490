namespace Engine.UI.Texts;

/// <summary>Where a line of Chinese or Latin text may end, and which letters are not drawn.</summary>
internal static class LetterRules
{
    public const int LineFeed = '\n';

    private const string NeverFirst = "，。、；：？！）」』》】〉〕…—％,.;:?!)]}%’”";
    private const string NeverLast = "（「『《【〈〔([{‘“";

    /// <summary>Joiners and marks that change the letter before them. There is no text shaper, so they would show as boxes.</summary>
    public static bool IsSilent(int letter) =>
        letter is < ' ' and not LineFeed or 0x7F or (>= 0x200B and <= 0x200F) or (>= 0x202A and <= 0x202E) or (>= 0x2060 and <= 0x206F)
            or (>= 0xFE00 and <= 0xFE0F) or 0xFEFF or (>= 0x1F3FB and <= 0x1F3FF)
            or (>= 0xE0000 and <= 0xE01EF);

    public static bool MayBreak(int before, int after)
    {
        if (before == ' ')
            return after != ' ';

        if (before < 0x2E80 && after < 0x2E80)
            return false;

        return !IsMark(after) && (before > char.MaxValue || !NeverLast.Contains((char)before));
    }

    public static bool IsMark(int letter) => letter <= char.MaxValue && NeverFirst.Contains((char)letter);
}
