using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Game.Tests.Battle;

/// <summary>The foes of the files <c>content/config/Battle/foe/master*.json</c>.</summary>
public static class Bouts
{
    public static IReadOnlyList<int> AllKinds { get; } = Read("master*.json");

    /// <summary>The cousins of the common foes, their leaders and their parts.</summary>
    public static IReadOnlyList<int> Cousins { get; } = Read("cousins.json");

    public static IReadOnlyList<int> CommonKinds { get; } = [.. Read("*.json").Except(AllKinds).Except(Cousins)];

    private static readonly string[] Wanted = (Environment.GetEnvironmentVariable("FOE") ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries);

    public static bool AreAllChosen => Wanted.Length == 0;

    /// <summary>
    /// Foes who fight alone. Copies and followers (kinds 20 to 49) are tested in their master's fight. The environment variable
    /// FOE limits them to characters or ids: <c>FOE=25,2651 ./test MasterBout</c>.
    /// </summary>
    public static TheoryData<int> Chosen() =>
    [
        .. AllKinds.Where(kind => kind % 100 is < 20 or >= 50)
            .Where(kind => AreAllChosen || Wanted.Contains($"{kind}") || Wanted.Contains($"{kind / 100}")),
    ];

    private static List<int> Read(string files, [CallerFilePath] string thisFile = "")
    {
        var folder = Path.Join(Path.GetDirectoryName(thisFile), "../../../../../content/config/Battle/foe");
        var lenient = new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
        return [.. Directory.GetFiles(folder, files)
            .SelectMany(file => JsonDocument.Parse(File.ReadAllText(file), lenient).RootElement.GetProperty("config").EnumerateObject())
            .Select(row => int.Parse(row.Name)).Order()];
    }
}
