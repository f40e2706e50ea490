/*
 * Compares a figure that has been read with the names that are listed for it. Check goes through
 * the patterns, and for each that fits the figure's key it gathers the missing animations, events,
 * bones and slots into a single message. That goes to the report and is not thrown, so the
 * patterns after it are checked as well.
 */
using System.Text.RegularExpressions;
using Engine;
using Engine.Figures;

namespace Bake.Figures;

/// <summary>
/// Checks a figure against `names.json`: without an animation or event that the game asks for by name, an attack would never hit and a
/// scene never end.
/// </summary>
internal static partial class FigureNames
{
    private const string Strike = "event.atk.trigger";

    public static void Check(SkeletonData figure, PlacedJson file, PlacedJson names, Action<ContentException> report)
    {
        foreach (var (pattern, wanted) in names.Fields)
        {
            if (!IsMeant(figure.Key, pattern))
                continue;

            // An entry is either plain text, which lists animations, or an object with lists of
            // animations, bones and slots.
            var missing = MissingAnimations(figure, wanted.IsText ? wanted : wanted["animations"])
                .Concat(Words(wanted["bones"]).Where(name => !figure.Bones.Any(bone => bone.Name == name)).Select(name => $"the bone {name}"))
                .Concat(Words(wanted["slots"]).Where(name => !figure.Slots.Any(slot => slot.Name == name)).Select(name => $"the slot {name}"))
                .ToList();
            if (missing.Count > 0)
                report(file.Mistake($"the game also asks '{figure.Key}' for {string.Join(", ", missing)} (names.json, line {wanted.Line})"));
        }
    }

    /// <param name="pattern">A figure's key; "enemy#" stands for all with a number.</param>
    private static bool IsMeant(string key, string pattern) => pattern.EndsWith('#')
        ? key.StartsWith(pattern[..^1], StringComparison.Ordinal) && key[(pattern.Length - 1)..].All(char.IsAsciiDigit)
        : key == pattern;

    /// <summary>
    /// Yields an animation that is missing, or else its missing event. For 'walk' the animation is
    /// enough, 'attack!' must also contain the Strike event, and 'attack(step)' the event 'step'.
    /// </summary>
    private static IEnumerable<string> MissingAnimations(SkeletonData figure, PlacedJson? wanted)
    {
        foreach (var word in Words(wanted))
        {
            var parts = AnimationPattern().Match(word);
            var name = parts.Groups["name"].Value;
            var news = word.EndsWith('!') ? Strike : parts.Groups["event"].Value;
            if (figure.Find(name) is not { } animation)
                yield return name;
            else if (news != "" && !animation.Events.Exists(one => one.Event.Name == news))
                yield return $"{news} in {name}";
        }
    }

    /// <summary>
    /// A missing list counts as empty. Names are separated by spaces and so can't contain any.
    /// </summary>
    private static string[] Words(PlacedJson? list) => list?.AsText().Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [];

    [GeneratedRegex(@"^(?<name>[^!(]+)(!|\((?<event>.*)\))?$")]
    private static partial Regex AnimationPattern();
}
