using System.Runtime.InteropServices;
using Engine;
using Engine.Scenes;
using Engine.Window;
using Game.App;
using Game.Samples;

namespace Desktop;

/// <summary>The game without a window: it follows a script, and leaves pictures and figures.</summary>
internal static class CapturedGame
{
    /// <summary>The steps that the game adds to those of the capture.</summary>
    public const string StepForms = $"{LookStep.Forms}, {DevSteps.Forms}";

    /// <returns>No steps if there is no script, or if it is typed while the game runs.</returns>
    /// <exception cref="FormatException">Names the line that can't be read.</exception>
    public static List<CaptureStep> ReadScript(LaunchOptions options) => options.Script is null or LaunchOptions.Live
        ? []
        : CaptureStep.ReadAll(File.ReadLines(options.Script), options.Script, ReadGameStep, StepForms);

    /// <returns>The program's exit code.</returns>
    public static int Play(GameSetup game)
    {
        if (game.Prepare() is { } exitCode)
            return exitCode;

        // Otherwise its saved games would stay behind.
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, _ =>
        {
            game.DeleteScratch();
            Environment.Exit(1);
        });
        Time.LetFramesDriveTheClock(game.Date, TimeZoneInfo.Local);
        var options = game.Options;
        var sawMainScreen = false;
        SceneLoader.SceneLoaded += scene => sawMainScreen |= scene.Index == (int)SceneName.Education;
        using var capture = new Capture(options.Capture!, options.Width);
        game.Visit?.PlayUntilArrived();
        var course = BattleRecord.Begin();
        var rewards = RewardWatch.Begin();
        if (options.Script == LaunchOptions.Live)
            capture.Follow(LiveScript.Steps(ReadGameStep, course));
        else
            capture.Run(game.Script, options.Seconds ?? (game.Script.Count == 0 ? 10 : 0));
        capture.Report(Console.Out);
        course.Report(Console.Out);
        rewards.Report(Console.Out);
        if (!sawMainScreen)
            Console.Error.WriteLine("The game never reached the main screen.");
        return sawMainScreen && Log.ErrorCount == 0 ? 0 : 1;
    }

    private static Func<bool>? ReadGameStep(string line)
    {
        var look = LookStep.Read(line);
        return (look ?? DevSteps.Read(line)) is not { } act ? null : () =>
        {
            // All but a look wait for the main screen.
            if (look == null && !SamplePlayer.IsOnMainScreen)
                return false;

            act();
            return true;
        };
    }
}
