namespace Game.Core;

/// <summary>
/// Every sentence the player reads goes through here: it is written in the source language and is its own key in the
/// table of the language shown. A sentence without a translation shows as it is.
/// </summary>
public static class LocalizedUtils
{
    public static string StringForKey(string? key) => LocalizableDataHandler.Instance.LocalizedStringForKey(key);

    /// <summary>Without values the text is no pattern, and its braces stay.</summary>
    public static string Format(string? format) => StringForKey(format);

    public static string Format(string? format, object? arg0) => string.Format(StringForKey(format), arg0);

    public static string Format(string? format, object? arg0, object? arg1) =>
        string.Format(StringForKey(format), arg0, arg1);

    public static string Format(string? format, object? arg0, object? arg1, object? arg2) =>
        string.Format(StringForKey(format), arg0, arg1, arg2);

    public static string Format(string? format, params object?[] args) => string.Format(StringForKey(format), args);
}
