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

    /// <summary>
    /// Writes a line for whoever has started the program from a terminal. If it can't be written, it is lost: the terminal may have been
    /// closed, or the desktop may keep what programs say in a file on a disk that is full.
    /// </summary>
    public static void Tell(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (IOException)
        {
            // Nobody can read it.
        }
    }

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
                Tell($"{level}: {text}");
        }

        Written?.Invoke(level, text);
    }
}
