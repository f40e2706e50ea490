using System.Globalization;

namespace Desktop;

/// <summary>What the player or a script asks of the program on its command line.</summary>
public sealed record LaunchOptions
{
    public const string Usage =
        """
        play [--profile DIR] [--data DIR] [--until first-frame|main-screen] [--capture DIR [--seconds N] [--script FILE]]

          --profile DIR   where the player's own saved game lies; a capture without it plays as a new player
          --data DIR      where the server keeps its database
          --until first-frame   ends as soon as the window shows something, and says so
          --until main-screen   the same when the player can begin, with the milliseconds of each step
          --capture DIR   plays without a window, as fast as the machine allows, and leaves pictures there
          --seconds N     length of the capture in seconds of game time, 10 without a script
          --script FILE   what the player does, a step a line:
                          wait 2 | tap 1125 2540 | tap tabBtn5 | drag 200 900 1300 900 | type 你好 | key Escape | picture shop
                          fumble 600 1 (taps, drags and keys all over the screen for so many seconds; 1 is the seed)
        """;

    public string? Profile { get; private init; }

    public string? Data { get; private init; }

    /// <summary>Ends when the first frame is on the screen: tells how long the start takes.</summary>
    public bool OnlyFirstFrame { get; private init; }

    /// <summary>Ends when the main screen is there: tells how long each step of the loading takes.</summary>
    public bool OnlyMainScreen { get; private init; }

    public string? Capture { get; private init; }

    public float? Seconds { get; private init; }

    public string? Script { get; private init; }

    /// <exception cref="FormatException">Says what can't be understood.</exception>
    public static LaunchOptions Parse(IReadOnlyList<string> words)
    {
        var options = new LaunchOptions();
        for (var i = 0; i < words.Count; i += 2)
        {
            var value = i + 1 < words.Count ? words[i + 1] : throw new FormatException($"'{words[i]}' needs a value");
            options = words[i] switch
            {
                "--profile" => options with { Profile = value },
                "--data" => options with { Data = value },
                "--until" when value == "first-frame" => options with { OnlyFirstFrame = true },
                "--until" when value == "main-screen" => options with { OnlyMainScreen = true },
                "--capture" => options with { Capture = value },
                "--script" => options with { Script = value },
                "--seconds" when float.TryParse(value, CultureInfo.InvariantCulture, out var seconds) && seconds is >= 0 and <= 1e6f =>
                    options with { Seconds = seconds },
                "--seconds" => throw new FormatException($"'{value}' is no number of seconds"),
                _ => throw new FormatException($"there is no option '{words[i]}'"),
            };
        }

        if (options.Capture == null && (options.Script ?? options.Seconds?.ToString()) != null)
            throw new FormatException("--script and --seconds belong to --capture");
        return options;
    }
}
