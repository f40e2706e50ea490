using System.Collections.Concurrent;
using Engine;
using Engine.UI;
using Engine.Window;

namespace Preview;

/// <summary>The preview in its window: builds the item again as soon as a layout or picture is saved.</summary>
internal sealed class Desk : IDisposable
{
    /// <summary>Editors write a file in several strokes.</summary>
    private const float Patience = 0.15f;

    private readonly ConcurrentDictionary<string, bool> changed = new();
    private readonly FileSystemWatcher watcher;
    private readonly PreviewOptions options;
    private readonly PackageShelf shelf;
    private readonly Stage stage;
    private Panel? panel;

    public Desk(PreviewOptions options, PackageShelf shelf)
    {
        this.options = options;
        this.shelf = shelf;
        stage = new Stage(options);
        watcher = new FileSystemWatcher(Path.GetFullPath("content")) { IncludeSubdirectories = true };
        watcher.Changed += (_, file) => Note(file.FullPath);
        watcher.Created += (_, file) => Note(file.FullPath);
        watcher.Renamed += (_, file) => Note(file.FullPath);
        watcher.Deleted += (_, file) => Note(file.FullPath);
        watcher.EnableRaisingEvents = true;
        Show();
        stage.Turn(options.Pages);
        UITimers.AddFrame(React);
    }

    /// <summary>Null while steps are left.</summary>
    public int? StepsTaken => stage.IsAtEnd ? stage.StepsDone : null;

    public void Dispose() => watcher.Dispose();

    private void Note(string file)
    {
        if (Path.GetExtension(file) is ".xml" or ".svg")
            changed[file] = true;
    }

    private void Show()
    {
        panel?.Dispose();
        panel = null;
        List<string> mistakes = shelf.Mistakes.Select(mistake => $"{mistake.File}({mistake.Line}): {mistake.Mistake}").ToList();
        if (!stage.Show())
            mistakes.Add(stage.NothingFound);
        foreach (var mistake in mistakes)
            Console.Error.WriteLine(mistake);
        panel = new Panel(stage, mistakes);
    }

    private void React()
    {
        if (options.Walks)
            MainThread.WaitForWork(); // or at ten times the speed a step would come before its pictures are loaded
        stage.CatchUp();
        if (options.Walks && stage.IsAtEnd)
        {
            UIRoot.Instance.RemoveChildren(dispose: true); // first: it may hold a fight that has to be stopped while its units are there
            GameLoop.Quit();
            return;
        }

        panel!.Touchable = !stage.IsActing; // or it would catch the step's own taps
        foreach (ref readonly var happened in Input.Events)
        {
            if (happened is { Kind: InputKind.KeyDown, Key: Key.Tab })
                panel.Visible = !panel.Visible;
            else if (happened is { Kind: InputKind.KeyDown, Key: Key.Space })
                stage.WantStep();
        }

        if (!changed.IsEmpty && !UITimers.Has(Reload))
            UITimers.Add(Patience, 1, Reload);
    }

    private void Reload()
    {
        var files = changed.Keys.ToList();
        changed.Clear();
        var packages = files.Select(file => Path.GetFileName(Path.GetDirectoryName(file)!)).Distinct().ToList();
        if (packages.Contains("ui")) // the styles that all share
            shelf.Load();
        else
            shelf.Load(packages);
        Show();
    }
}
