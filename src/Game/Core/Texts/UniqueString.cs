using System.Diagnostics.CodeAnalysis;

namespace Game.Core;

/// <summary>Shares one copy of texts that are used again and again, such as those of countdowns.</summary>
public static class UniqueString
{
    /// <summary>After that many it begins anew, since the texts of countdowns never end.</summary>
    private const int Most = 1000;

    private static readonly Dictionary<string, string> m_strings = [];

    /// <param name="removable">Whether the text is dropped when unused assets are unloaded, or kept for the whole run.</param>
    [return: NotNullIfNotNull(nameof(str))]
    public static string? Intern(string? str, bool removable = true)
    {
        if (str == null)
            return null;
        if (IsInterned(str) is { } known)
            return known;
        if (!removable)
            return string.Intern(str);
        if (m_strings.Count >= Most)
            Clear();
        return m_strings[str] = str;
    }

    public static string? IsInterned(string? str) =>
        str == null ? null : string.IsInterned(str) ?? m_strings.GetValueOrDefault(str);

    public static void Clear() => m_strings.Clear();
}
