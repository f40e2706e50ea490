namespace Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>
/// The program's log. An error is a fault of the program; missing or broken art, sound and text is a warning.
/// Captures and tests count the errors.
/// </summary>
public static class Log
{
    private static readonly Lock Gate = new();
    private static readonly HashSet<string> Said = [];

    /// <summary>Raised for every line, on the thread that wrote it.</summary>
    public static event Action<LogLevel, string>? Written;

    public static int ErrorCount { get; private set; }

    internal static bool IsHeard => Written != null;

    public static void Info(string text) => Write(LogLevel.Info, text);

    /// <summary>For frequent lines: without a listener the text is not even put together.</summary>
    public static void Info(ref InfoText text)
    {
        if (IsHeard)
            Write(LogLevel.Info, text.ToStringAndClear());
    }

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    /// <summary>Warns only the first time; <paramref name="about"/> is the name of what is missing or broken.</summary>
    public static void WarnOnce(string about, string text)
    {
        lock (Gate)
        {
            if (!Said.Add(about))
                return;
        }

        Write(LogLevel.Warning, text);
    }

    public static void Error(string text) => Write(LogLevel.Error, text);

    public static void Error(Exception exception, string where) => Write(LogLevel.Error, $"{where}: {exception}");

    internal static void Reset()
    {
        lock (Gate)
        {
            Said.Clear();
            ErrorCount = 0;
        }
    }

    private static void Write(LogLevel level, string text)
    {
        lock (Gate)
        {
            if (level == LogLevel.Error)
                ErrorCount++;
            if (level != LogLevel.Info)
                Console.Error.WriteLine($"{level}: {text}");
        }

        Written?.Invoke(level, text);
    }
}
