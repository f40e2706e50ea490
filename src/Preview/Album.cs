using System.Text.RegularExpressions;
using Engine;
using Engine.Assets;
using Engine.UI.Previews;

namespace Preview;

/// <summary>Draws every step of every preview whose name contains a word, each preview in a fresh run of the game.</summary>
internal sealed partial class Album(PreviewOptions options, PackageShelf shelf, ThrowAwayFolder profiles)
{
    /// <returns>False if a preview logged an error, or there is none.</returns>
    public bool Draw(string folder)
    {
        var names = Stage.Previews.Keys.Where(name => name.Contains(options.Name, StringComparison.OrdinalIgnoreCase)).ToList();
        if (names.Count == 0)
            Console.Error.WriteLine($"no preview has '{options.Name}' in its name");

        Directory.CreateDirectory(folder);
        var failed = names.FindAll(name => !Draw(folder, name));
        if (failed.Count > 0)
            Console.Error.WriteLine($"with errors: {string.Join(", ", failed)}");
        return names.Count > 0 && failed.Count == 0;
    }

    [GeneratedRegex(@"\W+")]
    private static partial Regex Gaps();

    private bool Draw(string folder, string name)
    {
        GameLoop.Reset();
        Folders.Use(profiles.Folder(name), packaged: null);
        Time.LetFramesDriveTheClock(DateTimeOffset.Now, TimeZoneInfo.Local);
        Game.UI.PackageBinders.BindAll();
        shelf.Load();
        var stage = new Stage(options with { Name = name });
        if (!stage.Show())
            return false;

        var steps = stage.Screen!.Steps;
        var pictures = 0;
        while (stage.StepsDone < steps.Count)
        {
            // A picture for each step that does something, taken when what is expected after it has come.
            var first = steps[stage.StepsDone];
            do
                stage.PlayStep(options.Wait);
            while (stage.StepsDone < steps.Count && steps[stage.StepsDone].Act == null);
            Save($"{stage.StepsDone:00}-{Gaps().Replace(first.Name, "-").Trim('-')}");
            for (var rest = PreviewWalk.SecondsAfterStep - options.Wait ?? 0; rest > 0; rest -= Time.FixedStep)
                GameLoop.Frame(Time.FixedStep); // what an early picture caught ends before the next step
        }

        if (steps.Count == 0)
        {
            GameLoop.Frame(Time.FixedStep);
            Save("00");
        }

        Console.WriteLine($"{name}: {pictures} pictures");
        return Log.ErrorCount == 0;

        void Save(string step)
        {
            stage.SavePicture(Path.Join(folder, $"{name}-{step}.png"));
            pictures++;
        }
    }
}
