namespace Game.Core;

/// <summary>
/// Finds the mistake in a configuration. Each reader adds its key while an error passes through it on the way to whoever
/// loads the module, so that the log can name the place: "foe: config.12.hp".
/// </summary>
public static class BadValue
{
    private const string Way = "keys";

    /// <summary>True for the errors that a value of the wrong kind or size causes.</summary>
    public static bool Caused(Exception error) => error is FormatException or OverflowException or InvalidCastException;

    public static void Report(string module, Exception error) =>
        Log.Error($"{module}: {error.Data[Way] ?? "?"}: {error.Message}");

    /// <summary>For exception filters: notes the key and lets the error pass.</summary>
    internal static bool PassedBy(object key, Exception error)
    {
        error.Data[Way] = error.Data[Way] is { } deeper ? $"{key}.{deeper}" : key.ToString();
        return false;
    }
}
