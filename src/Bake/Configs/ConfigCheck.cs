using System.Reflection;
using System.Text.RegularExpressions;
using Bake.Checks;
using Engine;
using Engine.Assets;
using Game.Data;

namespace Bake.Configs;

/// <summary>
/// Reads every configuration file as the game does, with the handlers of "module.json" in their order, and then creates a new player from it.
/// Mistakes that the game would log are reported with file and line.
/// </summary>
internal sealed partial class ConfigCheck(string contentFolder)
{
    private readonly List<ContentException> mistakes = [];
    private readonly List<ContentException> unread = [];

    public IReadOnlyList<ContentException> FindMistakes()
    {
        var folder = Directory.CreateTempSubdirectory("configs").FullName;
        try
        {
            if (new Baker(contentFolder, folder, [new ConfigKind(), new TextKind()]).Run() is { Count: > 0 } unreadable)
                return unreadable; // the build tells them as well

            GameLoop.Reset();
            Folders.Use(Path.Join(folder, "player"), Path.Join(folder, "content"));
            DatabaseManager.Instance.setSecretSourceKey("player");
            var modules = ModuleManager.Instance;
            Listen("module", () => Load(modules));
            foreach (var (module, handler) in modules.moduleConfigs)
            {
                var before = mistakes.Count;
                Listen(module, () => Load(handler));
                if (mistakes.Count == before)
                    FindUnread(module, handler);
            }

            foreach (var (module, handler) in modules.moduleDatas)
                Listen(module, () => handler.ReloadUserData(null, null));
            FindEmptyChests();
            if (mistakes.Count == 0) // the modules' own rules look at what the game has read
                mistakes.AddRange(new ContentCheck(new ContentFolder(contentFolder, [])).FindMistakes());
        }
        finally
        {
            GameLoop.Reset();
            Folders.Use(null, null);
            Directory.Delete(folder, recursive: true);
        }

        // Where a module's rule complains about the same line, it tells more.
        var told = mistakes.Select(mistake => (mistake.File, mistake.Line)).ToHashSet();
        mistakes.AddRange(unread.Where(mistake => !told.Contains((mistake.File, mistake.Line))));
        return mistakes.OrderBy(mistake => mistake.File, StringComparer.Ordinal).ThenBy(mistake => mistake.Line).ToList();
    }

    private static void Load(IConfigHandler handler)
    {
        handler.loadAsync = false;
        handler.LoadConfig();
    }

    /// <summary>Lets the handler read its file once more, through a table that records which keys are used.</summary>
    private void FindUnread(string module, IConfigHandler handler)
    {
        const BindingFlags inside = BindingFlags.Instance | BindingFlags.NonPublic;
        handler.GetType().GetMethod("ReadFile", inside)!.Invoke(handler, [null, handler.configRelativeURL1]); // handlers drop the file after loading
        var file = handler.GetType().GetField("_config", inside)!;
        if (file.GetValue(handler) is not Dictionary<string, object?> config)
            return;

        var watched = new WatchedTable(config);
        file.SetValue(handler, watched.Entries);
        handler.GetType().GetMethod("OnLoadConfig", inside)!.Invoke(handler, [null]);
        foreach (var way in watched.Unread().ToList())
            unread.Add(Place(module, way).Mistake($"nobody reads {way}"));
    }

    private void Listen(string module, Action act)
    {
        Log.Written += Hear;
        try
        {
            act();
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            mistakes.Add(new ContentException(Place(module, "").File, 1, $"the game breaks off at this: {error}"));
        }
        finally
        {
            Log.Written -= Hear;
        }

        void Hear(LogLevel level, string text)
        {
            if (level == LogLevel.Info)
                return;

            var told = Report().Match(text);
            var place = Place(module, told.Success ? told.Groups["way"].Value : $"config.{LastNumber().Match(text)}");
            mistakes.Add(place.Mistake(told.Success ? $"{told.Groups["way"]}: {told.Groups["mistake"]}" : text));
        }
    }

    /// <summary>File and line of a value; for a missing one, those of the object that should contain it.</summary>
    /// <param name="way">The keys that lead to it: "config.12.hp".</param>
    private PlacedJson Place(string module, string way)
    {
        var job = new BakeJob(new ContentFolder(contentFolder, []));
        if (ConfigKind.ReadIfThere($"config/{module}", job, job.Report) is not { } place)
            return PlacedJson.Parse("{}", job.NameOf($"config/{module}.json"));

        foreach (var key in way.Split('.'))
        {
            var next = place.IsList && int.TryParse(key, out var index) ? place.Items.ElementAtOrDefault(index) : place[key];
            if (next == null)
                break;

            place = next;
        }

        return place;
    }

    /// <summary>The form in which the game logs a value that it can't read.</summary>
    [GeneratedRegex(@"^\w+: (?<way>[\w.-]+): (?<mistake>.*)$", RegexOptions.Singleline)]
    private static partial Regex Report();

    /// <summary>Other messages end with the id of their row.</summary>
    [GeneratedRegex(@"\d+$")]
    private static partial Regex LastNumber();
}
