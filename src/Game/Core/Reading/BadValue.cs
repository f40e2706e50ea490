namespace Game.Core;

/// <summary>
/// Locates mistakes in a configuration. Each reader adds its key while an exception passes through it to the code that
/// loads the module, so that the log can name the value: "foe: config.12.hp".
/// </summary>
public static class BadValue
{
    private const string Way = "keys";

    /// <summary>Whether a value of the wrong type or size caused the exception.</summary>
    public static bool Caused(Exception error) => error is FormatException or OverflowException or InvalidCastException;

    public static void Report(string module, Exception error) =>
        Log.Error($"{module}: {error.Data[Way] ?? "?"}: {error.Message}");

    /// <summary>For exception filters: adds the key and lets the exception pass.</summary>
    internal static bool PassedBy(object key, Exception error)
    {
        error.Data[Way] = error.Data[Way] is { } deeper ? $"{key}.{deeper}" : key.ToString();
        return false;
    }
}
