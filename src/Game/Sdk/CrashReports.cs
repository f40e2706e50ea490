using System.Globalization;

namespace Game.Sdk;

/// <summary>Writes unhandled exceptions to files in the profile's "crashes" folder. Nothing is sent anywhere.</summary>
public sealed class CrashReports
{
    private const int KeptLines = 200, KeptFiles = 10;

    private readonly Queue<string> lines = new();

    /// <summary>Called once, when the profile's folder is known. After a report, the runtime ends the program with an error code.</summary>
    public static void Start()
    {
        var reports = new CrashReports();
        Log.Written += reports.Note;
        AppDomain.CurrentDomain.UnhandledException += (_, crash) => Log.Tell(
            reports.Write(crash.ExceptionObject) is { } path ? $"The game has crashed. Its report: {path}" : "The game has crashed.");
    }

    public void Note(LogLevel level, string text)
    {
        lock (lines)
        {
            lines.Enqueue(text);
            if (lines.Count > KeptLines)
                lines.Dequeue();
        }
    }

    /// <returns>The path of the report; null if it can't be written.</returns>
    public string? Write(object exception)
    {
        try
        {
            var folder = PrivateFiles.Folder(Path.Join(Folders.PersistentPath, "crashes"));
            var path = Path.Join(folder, Time.Clock.GetUtcNow().ToString("yyyyMMdd-HHmmss-fff", CultureInfo.InvariantCulture) + ".txt");
            File.WriteAllText(path, Describe(exception));
            PrivateFiles.Close(path);
            foreach (var old in Directory.GetFiles(folder, "*.txt").Where(other => other != path).OrderDescending().Skip(KeptFiles - 1))
                File.Delete(old);
            return path;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private string Describe(object exception)
    {
        string text;
        lock (lines)
        {
            text = $"version: {Device.AppVersion}\nchannel: desktop\nuser: {AccountDataHandler.Instance.dataRoot?.userId}\n\n"
                + $"{exception}\n\n{string.Join('\n', lines)}\n";
        }

        return HttpConfig.userToken is { Length: > 0 } token ? text.Replace(token, "***", StringComparison.Ordinal) : text;
    }
}
