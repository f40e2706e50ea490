/*
 * Runs the preview tool from the command line. After the help and the parsing of options it
 * prepares a temporary player folder and loads the packages, then goes one of four ways: an album
 * of pictures, one picture, a walk through the previews in a window, or one preview in a window.
 * The exit code is 2 for words that can't be understood and 1 for a run that failed.
 */
using Engine;
using Engine.Assets;
using Engine.Window;
using Preview;

if (args is [] or ["--help"] or ["-h"])
{
    Console.WriteLine(PreviewOptions.Usage);
    Console.WriteLine(string.Join(' ', Stage.Previews.Keys));
    return 0;
}

NativeHeap.KeepPicturesApart();
PreviewOptions options;
try
{
    options = PreviewOptions.Parse(args);
}
catch (FormatException problem)
{
    Console.Error.WriteLine($"{problem.Message}\n./preview --help tells the options.");
    return 2;
}

using var scratch = new ThrowAwayFolder();
Folders.Use(scratch.Folder("player"), packaged: null); // the player's own game stays as it is
Game.UI.PackageBinders.BindAll();
var shelf = new PackageShelf(Environment.CurrentDirectory);
shelf.Load();
foreach (var mistake in shelf.Mistakes)
    Console.Error.WriteLine($"{mistake.File}({mistake.Line}): {mistake.Mistake}");

// The mistakes are counted after drawing, so those added by then matter too.
if (options.All != null)
    return new Album(options, shelf, scratch).Draw(options.All) && shelf.Mistakes.Count == 0 ? 0 : 1;
if (options.Png != null)
    return DrawPicture(options.Png);

try
{
    if (options.Walks)
        return new Album(options, shelf, scratch).Each("steps", name => ShowInWindow(options with { Name = name })) ? 0 : 1;
    ShowInWindow(options);
    return 0;
}
catch (NotSupportedException lack)
{
    Console.Error.WriteLine($"{lack.Message}\n--png FILE draws a picture without a window.");
    return 1;
}

// The number of steps if all were taken.
int? ShowInWindow(PreviewOptions options)
{
    // These are disposed in reverse order, the desk first and the frame last. The number of steps
    // is read before that.
    using var frame = new WindowFrame();
    frame.Show(options.Name);
    using var window = new GameWindow(frame) { Speed = options.Walks ? 10 : 1 };
    using var desk = new Desk(options, shelf);
    window.Run();
    return desk.StepsTaken;
}

int DrawPicture(string file)
{
    Time.LetFramesDriveTheClock(DateTimeOffset.Now, TimeZoneInfo.Local);
    var stage = new Stage(options);
    // Has to come first, because it fills the controllers and transitions from which the next
    // lines choose.
    if (!stage.Show())
    {
        Console.Error.WriteLine(stage.NothingFound);
        return 1;
    }

    stage.Turn(options.Pages);
    stage.Transitions.FirstOrDefault(transition => transition.Name == options.Play)?.Play();
    // An item has no screen and so no steps. Of a screen with 5 steps, "--steps 3" takes 3, and
    // the default takes 5.
    var steps = Math.Min(options.Steps, stage.Screen?.Steps.Count ?? 0);
    while (stage.StepsDone < steps)
        stage.PlayStep(stage.StepsDone == steps - 1 ? options.Wait : null);
    // A last step that acts has had its wait in PlayStep, so a single frame is enough. After an
    // expectation, or without steps, the wait happens here.
    var endsWithAct = steps > 0 && stage.Screen!.Steps[steps - 1].Act != null;
    Frames(endsWithAct ? 0 : options.Wait ?? (steps > 0 ? 1 : 0));
    stage.SavePicture(file);
    // Stage logs unmet expectations and unknown pages as errors, so they give 1 although the
    // picture is saved.
    return shelf.Mistakes.Count == 0 && Log.ErrorCount == 0 ? 0 : 1;
}

static void Frames(float seconds)
{
    // At least one frame runs, and a fraction counts as a whole one: 2.5 steps of time give 3
    // frames.
    for (var frames = Math.Max(1, seconds / Time.FixedStep); frames > 0; frames--)
        GameLoop.Frame(Time.FixedStep);
}
