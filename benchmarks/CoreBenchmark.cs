using Game.Core;

namespace Bench;

/// <summary>What every feature does all the time: post news, read configuration. Beside each, the same in bare C#.</summary>
public sealed class CoreBenchmark : IBenchmark
{
    private const int Handlers = 100;
    private const int Entries = 2000;

    private long sum;

    private event Action<object?>? News;

    public string Name => "core";

    public void Run(Action<string, double> report)
    {
        var center = new NotificationCenter();
        for (var i = 0; i < Handlers; i++)
        {
            center.Register("news", new object(), message => sum += message.Message.Length);
            News += _ => sum++;
        }

        Measure.Of(() => center.Post("news", this, null)).Report("post to 100 handlers", report);
        Measure.Of(() => News?.Invoke(null)).Report("bare event with 100 handlers", report);

        var entries = Enumerable.Range(0, Entries).Select(i => JsonParse.DeserializeObject(
            $$"""{"id":{{i}},"hp":"{{i}}","speed":{{i}}.5,"boss":true,"name":"foe {{i}}"}""")!).ToArray();
        Measure.Of(() => ReadAll(entries)).Report("read 10000 configuration values", report);
        Measure.Of(() => ReadAllBare(entries)).Report("bare look-up of 10000 values", report);
    }

    private void ReadAll(Dictionary<string, object?>[] entries)
    {
        foreach (var entry in entries)
        {
            sum += entry.intValue("id") + entry.intValue("hp") + (long)entry.floatValue("speed");
            sum += entry.boolValue("boss") ? entry.stringValue("name", "").Length : 0;
        }
    }

    private void ReadAllBare(Dictionary<string, object?>[] entries)
    {
        foreach (var entry in entries)
        {
            sum += (long)entry["id"]! + int.Parse((string)entry["hp"]!) + (long)(double)entry["speed"]!;
            sum += (bool)entry["boss"]! ? ((string)entry["name"]!).Length : 0;
        }
    }
}
