using System.Globalization;
using Game.Core;
using Game.Net;
using Game.Samples;
using Game.Sdk;
using Server;

namespace Desktop;

/// <summary>The program's command line options.</summary>
public sealed record LaunchOptions
{
    public const string Usage =
        """
        play [--profile DIR] [--data DIR] [--player new|mid|late] [--date 2027-02-06T09:00] [--until first-frame|main-screen|power-saving]
             [--capture DIR [--seconds N] [--script FILE] [--width N]] [--link LINK] [--fail STEP,STEP] [--console] [--server URL|local]

          --profile DIR   where the player's own saved game lies; a capture without it plays as a new player
          --data DIR      where the server keeps its database
          --server URL    plays on another machine's server (https://HOST), from now on; "local" goes back to this machine's
          --player NAME   a sample player (stage 1, 101 or 301) among a few others; profile and server are thrown away afterwards
          --date DATE     the local date at which the clock of game and server starts; they are thrown away too
          --link LINK     follows a link such as tallowmere://open?module=hd&name=spring, in the running game if there is one
          --fail STEPS    these steps of the outside services fail: ad-load, share and others (docs/base/services.md)
          --console       F12 opens the debug console; needs a --profile and a --data that are not the usual ones
          --until first-frame   ends as soon as the window shows something, and says so
          --until main-screen   the same when the player can begin, with the milliseconds of each step
          --until power-saving  fights, then saves power, and tells what each costs
          --capture DIR   plays without a window, as fast as the machine allows, and leaves pictures there
          --seconds N     length of the capture in seconds of game time, 10 without a script
          --width N       of the pictures: 558 without this, 1500 for every pixel. A script always counts in 1500 x 2668
          --script FILE   what the player does, never in the usual folders, a step a line:
                          wait 2 | tap 1125 2540 | tap tabBtn5 | tap 裝備 | drag 200 900 1300 900 | type 你好 | key Escape | picture shop
                          film chest 3 | sound chest | cut (until then, every third frame goes on contact sheets, and what is heard into a file;
                          film gems 3 900 0 600 200 shows only this part of the screen)
                          fumble 600 1 (taps, drags and keys all over the screen for so many seconds; 1 is the seed)
                          skip 1d (or 9h, 30m, 90s) | give gem 5000 | open SignInWindow | stage 85
                          look (lists what can be tapped) | look 750 1500 (what is drawn there, and in which layout it is written)
          --script -      reads the steps as they are typed, and tells the window on top after each
        """;

    public string? Profile { get; private init; }

    public string? Data { get; private init; }

    /// <summary>The server on another machine. If null, the profile's last server is used.</summary>
    public ServerAddress? Server { get; private init; }

    /// <summary>Returns the profile from another machine's server to the local one.</summary>
    public bool IsLocalAgain { get; private init; }

    /// <summary>What ends the run; null if only the player or the script does.</summary>
    public LaunchGoal? Until { get; private init; }

    public string? Link { get; private init; }

    public string[] Failing { get; private init; } = [];

    public bool HasConsole { get; private init; }

    public string? Capture { get; private init; }

    public float? Seconds { get; private init; }

    public string? Script { get; private init; }

    /// <summary>Reads the script line by line from the terminal while the game waits.</summary>
    public const string Live = "-";

    public int Width { get; private init; } = Engine.Window.Capture.WindowWidth;

    public SamplePlayer? Player { get; private init; }

    public DateTimeOffset? Date { get; private init; }

    /// <summary>Whether the run uses a temporary folder, since its clock or its player must not get into a real saved game.</summary>
    public bool IsThrowAway => Capture != null || Player != null || Date != null;

    /// <summary>Whether a person plays in a window, and no script waits for the program's end.</summary>
    public bool IsPlayed => Capture == null && Until == null;

    /// <summary>Whether the game gets a window. This alone must be known before the options are read, since the window takes longest to open.</summary>
    public static bool AskForWindow(string[] words) => !words.Contains("--capture");

    /// <exception cref="FormatException">Names the option that can't be read.</exception>
    public static LaunchOptions Parse(IReadOnlyList<string> words)
    {
        var options = new LaunchOptions { HasConsole = words.Contains("--console") };
        words = [.. words.Where(word => word != "--console")]; // the only option without a value
        for (var i = 0; i < words.Count; i += 2)
        {
            if (!Usage.Contains($"[{words[i]} ", StringComparison.Ordinal))
                throw new FormatException($"there is no option '{words[i]}'");
            var value = i + 1 < words.Count && words[i + 1] != "" && !words[i + 1].StartsWith("--", StringComparison.Ordinal)
                ? words[i + 1]
                : throw new FormatException($"'{words[i]}' needs a value");
            options = words[i] switch
            {
                "--profile" => options with { Profile = value },
                "--data" => options with { Data = value },
                "--until" when value == "first-frame" => options with { Until = LaunchGoal.FirstFrame },
                "--until" when value == "main-screen" => options with { Until = LaunchGoal.MainScreen },
                "--until" when value == "power-saving" => options with { Until = LaunchGoal.PowerSaving },
                "--until" => throw new FormatException($"a run ends at first-frame, main-screen or power-saving, not at '{value}'"),
                "--server" when value == RemoteServer.None => options with { IsLocalAgain = true },
                "--server" => options with { Server = ServerAddress.Parse(value) },
                "--link" => options with { Link = value },
                "--fail" => options with { Failing = Failures.Checked(value.Split(',')) },
                "--capture" => options with { Capture = value },
                "--script" => options with { Script = value },
                "--seconds" when float.TryParse(value, CultureInfo.InvariantCulture, out var seconds) && seconds is >= 0 and <= 1e6f =>
                    options with { Seconds = seconds },
                "--seconds" => throw new FormatException($"'{value}' is no number of seconds"),
                "--width" when int.TryParse(value, CultureInfo.InvariantCulture, out var width) && width is >= 100 and <= 3000 =>
                    options with { Width = width },
                "--width" => throw new FormatException($"'{value}' is no width from 100 to 3000"),
                "--player" => options with
                {
                    Player = SamplePlayer.All.FirstOrDefault(player => player.Key == value)
                        ?? throw new FormatException($"there is no sample player '{value}'"),
                },
                "--date" => options with { Date = ReadDate(value) },
                _ => throw new System.Diagnostics.UnreachableException(words[i]),
            };
        }

        if (options.Capture == null && (options.Script ?? options.Seconds?.ToString()) != null)
            throw new FormatException("--script and --seconds belong to --capture");
        if ((options.Player != null || options.Date != null) && (options.Profile ?? options.Data) != null)
            throw new FormatException("--player and --date never touch a saved game, so they go without --profile and --data");
        if (options.Server != null && (options.Data != null || options.Player != null || options.Date != null))
            throw new FormatException("--server hosts nothing, so it goes without --data, --player and --date");
        if (options.HasConsole && !(IsSpare(options.Profile) && IsSpare(options.Data)))
            throw new FormatException("--console needs --profile and --data, and neither may be the usual folder");
        if (options.Script != null && new[] { options.Profile, options.Data }.Any(folder => folder != null && !IsSpare(folder)))
            throw new FormatException("a script can give things and move the date, so neither --profile nor --data may be the usual folder");
        return options;
    }

    private static bool IsSpare(string? folder) =>
        !string.IsNullOrEmpty(folder) && !new[] { UsualFolders.OfUser.Profile(), UsualFolders.OfUser.Server() }
            .Contains(Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)), StringComparer.OrdinalIgnoreCase);

    /// <summary>The game stores Unix seconds in 32 bits, which end in January 2038.</summary>
    private static DateTimeOffset ReadDate(string text) =>
        DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal, out var date)
            && date.Year is >= 2000 and < 2038
            ? date
            : throw new FormatException($"'{text}' is no date from 2000 to 2037, such as 2027-02-06T09:00");
}

/// <summary>Where a run ends that only measures something.</summary>
public enum LaunchGoal
{
    /// <summary>The window shows something.</summary>
    FirstFrame,

    /// <summary>The player can begin. Prints how long each step of the loading took.</summary>
    MainScreen,

    /// <summary>Some seconds of battle and of power saving are over. Prints the processor time of both.</summary>
    PowerSaving,
}
