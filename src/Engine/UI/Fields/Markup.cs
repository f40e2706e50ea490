using System.Text;

namespace Engine.UI;

/// <summary>
/// The tags that texts may hold: [color=#RRGGBB], [size=N], [img], [b], [i], [u], [url=...], &lt;img ... /&gt; and &lt;a href=...&gt;.
/// </summary>
public static class Markup
{
    /// <summary>
    /// Makes a player's text plain: it can neither colour nor link nor load pictures, and can't break a tag that follows it.
    /// </summary>
    public static string Escape(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return "";

        if (text.AsSpan().IndexOfAny('[', '<') < 0 && text[^1] != '\\')
            return text;

        var result = new StringBuilder(text.Length + 8);
        foreach (var letter in text)
        {
            if (letter is '[' or '<')
                result.Append('\\');
            result.Append(letter);
        }

        if (text[^1] == '\\')
            result.Append('\u2060'); // a word joiner: no width, but no longer a backslash before what follows
        return result.ToString();
    }
}
