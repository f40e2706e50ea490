using System.Text.RegularExpressions;
using Engine;
using Engine.Assets;
using Engine.UI.Previews;

namespace Preview;

/// <summary>Takes every step of every preview whose name contains a word, each preview in a fresh run of the game.</summary>
internal sealed partial class Album(PreviewOptions options, PackageShelf shelf, ThrowAwayFolder profiles)
{
    /// <returns>False if a preview logged an error, or there is none.</returns>
    public bool Draw(string folder)
    {
        Directory.CreateDirectory(folder);
        return Each("pictures", name => Draw(folder, name));
    }

    /// <param name="what">What <paramref name="take"/> counts.</param>
    /// <param name="take">Takes the steps of the preview with this name. Null if the others shall not follow.</param>
    /// <returns>False if a preview logged an error, or there is none.</returns>
    public bool Each(string what, Func<string, int?> take)
    {
        var names = Stage.Previews.Keys.Where(name => name.Contains(options.Name, StringComparison.OrdinalIgnoreCase)).ToList();
        if (names.Count == 0)
            Console.Error.WriteLine($"no preview has '{options.Name}' in its name");

        var (total, failed) = (0, new List<string>());
        foreach (var name in names)
        {
            GameLoop.Reset();
            Folders.Use(profiles.Folder(name), packaged: null);
            Game.Core.RandomSync._randomSharedInstance = new Random(1); // so that a second look shows the same
            Game.UI.PackageBinders.BindAll();
            shelf.Load();
            if (take(name) is not { } count)
                return false;

            Console.WriteLine($"{name}: {count} {what}");
            total += count;
            if (Log.ErrorCount > 0)
                failed.Add(name);
        }

        Console.WriteLine($"{names.Count} previews, {total} {what}, with errors: {(failed.Count > 0 ? string.Join(", ", failed) : "none")}");
        return names.Count > 0 && failed.Count == 0;
    }

    [GeneratedRegex(@"\W+")]
    private static partial Regex Gaps();

    /// <returns>The number of pictures.</returns>
    private int Draw(string folder, string name)
    {
        var pictures = 0;
        Time.LetFramesDriveTheClock(DateTimeOffset.Now, TimeZoneInfo.Local);
        var stage = new Stage(options with { Name = name });
        if (!stage.Show())
            return pictures;

        var steps = stage.Screen!.Steps;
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

        return pictures;

        void Save(string step)
        {
            stage.SavePicture(Path.Join(folder, $"{name}-{step}.png"));
            pictures++;
        }
    }
}
