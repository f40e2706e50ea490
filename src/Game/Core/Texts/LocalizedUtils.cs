namespace Game.Core;

/// <summary>
/// Translates every text that the player reads. The source sentence is the key in the table of the current language; without a
/// translation it is shown as it is.
/// </summary>
public static class LocalizedUtils
{
    public static string StringForKey(string? key) => LocalizableDataHandler.Instance.LocalizedStringForKey(key);

    /// <summary>Without values the text is no format string, and its braces stay.</summary>
    public static string Format(string? format) => StringForKey(format);

    public static string Format(string? format, object? arg0) => string.Format(StringForKey(format), arg0);

    public static string Format(string? format, object? arg0, object? arg1) =>
        string.Format(StringForKey(format), arg0, arg1);

    public static string Format(string? format, object? arg0, object? arg1, object? arg2) =>
        string.Format(StringForKey(format), arg0, arg1, arg2);

    public static string Format(string? format, params object?[] args) => string.Format(StringForKey(format), args);
}
