/*
 * Turns the words of the command line into an immutable record that the rest of the tool reads.
 * Parse takes off a leading --all or --walk, calls itself on the words that are left and copies
 * the result with one more property set. Otherwise the first word is the name, and the rest are
 * pairs of option and value. The usage text is both the help and the list in which Parse looks up
 * an option.
 */
using System.Globalization;

namespace Preview;

/// <summary>What the author asks for on the command line.</summary>
internal sealed record PreviewOptions
{
    /// <summary>
    /// Parse refuses an option that doesn't stand here with two spaces before it and one after. A
    /// new option needs such a line and an arm in the switch of Parse.
    /// </summary>
    public const string Usage =
        """
        preview PACKAGE/ITEM     shows an item of the layouts: preview CommonUI/AlertConfirmButton
        preview NAME             shows a screen with sample data: the class NAMEPreview
        preview --all DIR [WORD] draws every step of every preview, or of those with the word in their names
        preview --walk [WORD]    takes all these steps in a window, one after another, and tells what went wrong
        preview --figures FILE.png FIGURE... POSE@SHARE... [--black]   draws figures side by side: docs/content/figures.md

          --png FILE             draws it into a picture, without a window
          --width N              of the picture of a whole screen: 558 without this, 1500 for every pixel
          --pages "tab:weapon; mark:new"   turns these pages first
          --play NAME            plays this transition
          --steps N              takes the first N steps of a screen with sample data; all of them without this
          --wait SECONDS         so long before the picture; after a step, 1 without this. Effects show at 0.2

        An ITEM is a name in the files of content/ui/PACKAGE. NAME is one of these:
        """;

    /// <summary>
    /// Can be set from outside, unlike the others, because a walk copies the options for each
    /// preview with its own name.
    /// </summary>
    public string Name { get; init; } = "";

    public string? Png { get; private init; }

    /// <summary>The folder for the pictures of all previews; <see cref="Name"/> is then the word that chooses among them.</summary>
    public string? All { get; private init; }

    /// <summary>Whether all steps are taken by themselves, in a window that closes then; <see cref="Name"/> is the same word.</summary>
    public bool Walks { get; private init; }

    public int Width { get; private init; } = Engine.Window.Capture.WindowWidth;

    public string Pages { get; private init; } = "";

    public string? Play { get; private init; }

    /// <summary>
    /// The largest int means all steps, since whoever draws takes the smaller of this and the
    /// number that the screen has.
    /// </summary>
    public int Steps { get; private init; } = int.MaxValue;

    /// <summary>
    /// Null if it wasn't given, so that 0 remains a real choice and the default can depend on
    /// whether steps were taken.
    /// </summary>
    public float? Wait { get; private init; }

    /// <exception cref="FormatException">Says what can't be understood.</exception>
    public static PreviewOptions Parse(string[] words)
    {
        if (words is ["--all", .. var rest])
        {
            // Options come in pairs, so an odd number of words after the folder means that a word
            // for the names comes first. "--all out --wait 2" leaves two, and the name becomes
            // empty; "--all out Shop --wait 2" leaves three, and the name is Shop.
            return rest switch
            {
                [] => throw new FormatException("'--all' needs a folder"),
                [var folder, .. var more] => Parse(more.Length % 2 == 0 ? ["", .. more] : more) with { All = folder },
            };
        }

        if (words is ["--walk", .. var word])
            return Parse(word is [] ? [""] : word) with { Walks = true };

        // An empty string passes, which the two calls above rely on when no word was given.
        if (words is [] or [['-', ..], ..])
            throw new FormatException("the name of what it shows comes first");

        var options = new PreviewOptions { Name = words[0] };
        for (var i = 1; i < words.Length; i += 2)
        {
            // The spaces make it match a whole word: "--p" isn't found, although "--png" is.
            if (!Usage.Contains($"  {words[i]} ", StringComparison.Ordinal))
                throw new FormatException($"there is no option '{words[i]}'");
            var value = words.ElementAtOrDefault(i + 1) ?? throw new FormatException($"'{words[i]}' needs a value");
            // A value that doesn't parse, or a width outside 100 to 3000, fails its guard and
            // falls to the arm that reports it. Numbers are read with a point in every locale, and
            // an option given twice keeps the last value.
            options = words[i] switch
            {
                "--png" => options with { Png = value },
                "--pages" => options with { Pages = value },
                "--play" => options with { Play = value },
                "--steps" when int.TryParse(value, CultureInfo.InvariantCulture, out var steps) => options with { Steps = steps },
                "--wait" when float.TryParse(value, CultureInfo.InvariantCulture, out var wait) => options with { Wait = wait },
                "--width" when int.TryParse(value, CultureInfo.InvariantCulture, out var width) && width is >= 100 and <= 3000 =>
                    options with { Width = width },
                "--steps" or "--wait" or "--width" => throw new FormatException($"'{value}' is no number"),
                _ => throw new System.Diagnostics.UnreachableException(words[i]),
            };
        }

        return options;
    }
}
