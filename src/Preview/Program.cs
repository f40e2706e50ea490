using Engine;
using Engine.Drawing;
using Engine.UI;
using Engine.Window;
using Preview;
using SkiaSharp;

if (args is [] or ["--help"] or ["-h"])
{
    Console.WriteLine(PreviewOptions.Usage);
    return 0;
}

PreviewOptions options;
try
{
    options = PreviewOptions.Parse(args);
}
catch (FormatException problem)
{
    Console.Error.WriteLine(problem.Message);
    Console.Error.WriteLine();
    Console.Error.WriteLine(PreviewOptions.Usage);
    return 2;
}

Engine.Assets.Folders.Use(Directory.CreateTempSubdirectory("preview-").FullName, packaged: null); // the player's own game stays as it is
Game.UI.PackageBinders.BindAll();
var shelf = new PackageShelf(Environment.CurrentDirectory);
shelf.Load();
foreach (var mistake in shelf.Mistakes)
    Console.Error.WriteLine($"{mistake.File}({mistake.Line}): {mistake.Mistake}");

return options.Png == null ? ShowInWindow() : DrawPicture(options.Png);

int ShowInWindow()
{
    using var window = new GameWindow(options.Name);
    using var desk = new Desk(options, shelf);
    window.Run();
    return 0;
}

int DrawPicture(string file)
{
    const int margin = 80;
    Time.LetFramesDriveTheClock(DateTimeOffset.Now, TimeZoneInfo.Local);
    var stage = new Stage(options);
    if (!stage.Show())
    {
        Console.Error.WriteLine($"there is no '{options.Name}'");
        return 1;
    }

    stage.Turn(options.Pages);
    stage.Transitions.FirstOrDefault(transition => transition.Name == options.Play)?.Play();
    var steps = Math.Min(options.Steps, stage.Screen?.Steps.Count ?? 0);
    while (stage.StepsDone < steps)
    {
        stage.TakeStep();
        if (stage.StepsDone < steps)
            Frames(1);
    }

    Frames(options.Wait ?? (steps > 0 ? 1 : 0));
    var size = stage.IsFullScreen ? stage.Size : stage.Size + new System.Numerics.Vector2(2 * margin);
    var corner = (UIRoot.Instance.Size - size) / 2;
    using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y)));
    surface.Canvas.Translate(-corner.X, -corner.Y);
    GameLoop.Draw(new Canvas(surface.Canvas));
    using var image = surface.Snapshot();
    using var data = image.Encode(SKEncodedImageFormat.Png, 100);
    File.WriteAllBytes(file, data.ToArray());
    return shelf.Mistakes.Count == 0 && Log.ErrorCount == 0 ? 0 : 1;
}

static void Frames(float seconds)
{
    for (var frames = Math.Max(1, seconds / Time.FixedStep); frames > 0; frames--)
        GameLoop.Frame(Time.FixedStep);
}
