/*
 * Times three everyday services, each followed by a plain C# counterpart: posting to 100 handlers,
 * reading typed values from parsed JSON, and filling in descriptions. Run prepares the data
 * outside the measured delegates, so that only the posting, reading or formatting is timed.
 */
using Game.Core;

namespace Benchmarks;

/// <summary>
/// What every feature does all the time: post news, read configuration, describe things. Beside each, the same in bare C#.
/// </summary>
public sealed class CoreBenchmark : IBenchmark
{
    private const int Handlers = 100;
    private const int Entries = 2000;
    private const int Descriptions = 1000;

    /// <summary>
    /// Each measured body adds its result here, so that the work has an effect and can't be
    /// optimised away.
    /// </summary>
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

        // Five values in each of 2000 entries make the 10000. The health is a text on purpose, so
        // that reading it as a number includes parsing.
        var entries = Enumerable.Range(0, Entries).Select(i => JsonParse.DeserializeObject(
            $$"""{"id":{{i}},"hp":"{{i}}","speed":{{i}}.5,"boss":true,"name":"foe {{i}}"}""")!).ToArray();
        Measure.Of(() => ReadAll(entries)).Report("read 10000 configuration values", report);
        Measure.Of(() => ReadAllBare(entries)).Report("bare look-up of 10000 values", report);

        // A description knows its sentence already and asks for the values again, as an open window does after an upgrade.
        var (rate, seconds) = ("35%", "4");
        var descriptions = Enumerable.Range(0, Descriptions).Select(i =>
        {
            var description = new DescObject($"第{i}级：伤害提高[rate]，持续[time]秒", refreshResult: true);
            description.add("[rate]", () => rate);
            description.add("[time]", () => seconds);
            return description;
        }).ToArray();
        Measure.Of(() => ReadAll(descriptions)).Report("format 1000 descriptions", report);
        Measure.Of(() => FormatAllBare(rate, seconds)).Report("bare string.Format of 1000 texts", report);
    }

    private void ReadAll(Dictionary<string, object?>[] entries)
    {
        foreach (var entry in entries)
        {
            // Entry 7 adds 7 + 7 + 7, as the speed of 7.5 loses its fraction, and then 5 for the
            // length of "foe 7".
            sum += entry.intValue("id") + entry.intValue("hp") + (long)entry.floatValue("speed");
            sum += entry.boolValue("boss") ? entry.stringValue("name", "").Length : 0;
        }
    }

    private void ReadAll(DescObject[] descriptions)
    {
        foreach (var description in descriptions)
            sum += description.getResult().Length;
    }

    /// <summary>
    /// The sentence has the same shape as the descriptions, but always names level 1; each pass
    /// adds 16 characters per text.
    /// </summary>
    private void FormatAllBare(string rate, string seconds)
    {
        for (var i = 0; i < Descriptions; i++)
            sum += string.Format("第1级：伤害提高{0}，持续{1}秒", rate, seconds).Length;
    }

    private void ReadAllBare(Dictionary<string, object?>[] entries)
    {
        foreach (var entry in entries)
        {
            // Unboxing demands the exact type: the parser has to deliver whole numbers as long and
            // fractions as double, or the cast throws.
            sum += (long)entry["id"]! + int.Parse((string)entry["hp"]!) + (long)(double)entry["speed"]!;
            sum += (bool)entry["boss"]! ? ((string)entry["name"]!).Length : 0;
        }
    }
}
