using System.Globalization;
using System.Numerics;

namespace Engine.Window;

public enum CaptureAction
{
    Wait,
    Tap,
    Drag,
    Type,
    Key,
    Picture,
    Sound,
    Film,
    Cut,
    Fumble,

    /// <summary>A step that the game adds to the engine's.</summary>
    Own,
}

/// <summary>A line of a capture's script: an action of the player, a wait or a picture.</summary>
public sealed record CaptureStep(CaptureAction Action)
{
    public const string Forms = "wait SECONDS, tap X Y, tap NAME, drag X Y X Y, type TEXT, key NAME, picture NAME, sound NAME, fumble SECONDS SEED, "
        + "film NAME FRAMES [X Y WIDTH HEIGHT], cut";

    public float Seconds { get; init; }

    /// <summary>Seed of random input: the same seed gives the same taps.</summary>
    public int Seed { get; init; }

    /// <summary>Frames from one picture of a film to the next.</summary>
    public int Every { get; init; }

    /// <summary>The part of the screen that a film shows, in logical pixels.</summary>
    public Rect Area { get; init; }

    /// <summary>In logical pixels from the upper left corner.</summary>
    public Vector2 From { get; init; }

    public Vector2 To { get; init; }

    public Key Key { get; init; }

    /// <summary>The text to type, the name of the picture, the sound, the film or the element to tap.</summary>
    public string Text { get; init; } = "";

    /// <summary>
    /// Carries out a step of the game's own. Returns false while the game is not ready for it; then it is tried again in the next frame.
    /// </summary>
    public Func<bool>? Try { get; init; }

    /// <summary>Reads a script. Empty lines and comments, which begin with #, are skipped.</summary>
    /// <param name="own">Reads the lines that are no steps of the engine; returns null for unknown ones.</param>
    /// <param name="ownForms">The form of those lines, for error messages.</param>
    /// <exception cref="FormatException">Names the line that can't be read.</exception>
    public static List<CaptureStep> ReadAll(
        IEnumerable<string> lines, string file = "script", Func<string, Func<bool>?>? own = null, string? ownForms = null)
    {
        var steps = new List<CaptureStep>();
        var number = 0;
        foreach (var line in lines)
        {
            number++;
            var text = line.Trim();
            if (text.Length == 0 || text[0] == '#')
                continue;

            var step = Read(text) ?? (own?.Invoke(text) is { } act ? new CaptureStep(CaptureAction.Own) { Text = text, Try = act } : null);
            steps.Add(step ?? throw new FormatException($"{file}({number}): '{text}' is none of: {Forms}, {ownForms}".TrimEnd(',', ' ')));
        }

        return steps;
    }

    private static CaptureStep? Read(string line)
    {
        var gap = line.IndexOf(' ');
        var (word, rest) = gap < 0 ? (line, "") : (line[..gap], line[(gap + 1)..].Trim());
        var numbers = Numbers(rest);
        return (word, numbers) switch
        {
            ("wait", [>= 0 and var seconds]) => new CaptureStep(CaptureAction.Wait) { Seconds = seconds },
            ("fumble", [>= 0 and var seconds, var seed]) => new CaptureStep(CaptureAction.Fumble) { Seconds = seconds, Seed = (int)seed },
            ("tap", [var x, var y]) => new CaptureStep(CaptureAction.Tap) { From = new Vector2(x, y) },
            ("tap", null) when rest.Length > 0 => new CaptureStep(CaptureAction.Tap) { Text = rest },
            ("drag", [var x, var y, var toX, var toY]) =>
                new CaptureStep(CaptureAction.Drag) { From = new Vector2(x, y), To = new Vector2(toX, toY) },
            ("type", _) when rest.Length > 0 => new CaptureStep(CaptureAction.Type) { Text = rest },
            ("key", null) when Enum.TryParse<Key>(rest, ignoreCase: true, out var key) && key != Key.None =>
                new CaptureStep(CaptureAction.Key) { Key = key },
            ("picture", _) when IsFileName(rest) => new CaptureStep(CaptureAction.Picture) { Text = rest },
            ("sound", _) when IsFileName(rest) => new CaptureStep(CaptureAction.Sound) { Text = rest },
            ("film", _) => ReadFilm(rest),
            ("cut", _) when rest.Length == 0 => new CaptureStep(CaptureAction.Cut),
            _ => null,
        };
    }

    private static CaptureStep? ReadFilm(string text)
    {
        var name = text.Split(' ')[0];
        Rect? area = Numbers(text[name.Length..]) switch
        {
            [>= 1] => new Rect(0, 0, Screen.Width, Screen.Height),
            [>= 1, var x, var y, > 0 and var width, > 0 and var height] => new Rect(x, y, width, height),
            _ => null,
        };
        return area == null || !IsFileName(name)
            ? null
            : new CaptureStep(CaptureAction.Film) { Text = name, Every = (int)Numbers(text[name.Length..])![0], Area = area.Value };
    }

    private static bool IsFileName(string text) => text.Length > 0 && text.IndexOfAny(Path.GetInvalidFileNameChars()) < 0;

    private static float[]? Numbers(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            if (!float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        }

        return numbers.Length == 0 ? null : numbers;
    }
}
