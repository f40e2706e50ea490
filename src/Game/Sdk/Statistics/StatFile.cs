global using StatValues = System.Collections.Generic.OrderedDictionary<string, object?>;
using System.Collections.Concurrent;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Game.Sdk;

/// <summary>A file in the profile's "statistics" folder instead of an analytics service, with a line of JSON for each event.</summary>
public sealed class StatFile(string name)
{
    /// <summary>Bytes. A full file is renamed and replaces the previous one.</summary>
    private const long Full = 1 << 20;

    private static readonly JsonSerializerOptions Readable = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = System.Text.Json.Serialization.JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    private readonly string path = Path.Join(Folders.PersistentPath, "statistics", name + ".jsonl");
    private readonly ConcurrentQueue<object> waiting = new();
    private readonly Lock writing = new();

    /// <summary>Writes the line in the background.</summary>
    public void Add(string eventName, StatValues parameters)
    {
        waiting.Enqueue(new { time = Time.Clock.GetUtcNow(), @event = eventName, parameters });
        MainThread.InBackground(Flush);
    }

    public void Flush()
    {
        lock (writing)
        {
            while (waiting.TryDequeue(out var entry))
                Append(JsonSerializer.Serialize(entry, Readable));
        }
    }

    private void Append(string line)
    {
        try
        {
            PrivateFiles.Folder(Path.GetDirectoryName(path)!);
            if (new FileInfo(path) is { Exists: true, Length: >= Full })
                File.Move(path, Path.ChangeExtension(path, "old.jsonl"), overwrite: true);
            File.AppendAllLines(path, [line]);
            PrivateFiles.Close(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.WarnOnce("statistics", $"statistics are dropped: {error.Message}");
        }
    }
}
