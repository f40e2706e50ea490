using Engine;

namespace Bake.Sounds;

/// <summary>
/// Notes as text. "|" separates bars, and the notes of a bar share its time evenly: "D4 - A4 [C5 D5] | G4+D5! . . ."
/// </summary>
internal static class Phrase
{
    /// <summary>A note with its start and length in bars.</summary>
    public readonly record struct Event(double Start, double Length, double? Pitch, double SlideFrom, double Strength, bool Trembles);

    public static (List<Event> Events, int Bars) Read(PlacedJson text)
    {
        var events = new List<Event>();
        var bars = text.AsText().Split('|', StringSplitOptions.TrimEntries);
        for (var bar = 0; bar < bars.Length; bar++)
            ReadGroup(bars[bar], bar, 1, events, text);
        return (events, bars.Length);
    }

    private static void ReadGroup(string group, double start, double length, List<Event> events, PlacedJson place)
    {
        var parts = Split(group, place);
        var step = length / Math.Max(1, parts.Count);
        for (var i = 0; i < parts.Count; i++, start += step)
        {
            var part = parts[i];
            if (part.StartsWith('['))
            {
                ReadGroup(part[1..^1], start, step, events, place);
                continue;
            }

            switch (part)
            {
                case ".":
                    continue;
                case "-": // the notes before it go on
                    for (var k = events.Count - 1; k >= 0 && events[k].Start + events[k].Length > start - 1e-6; k--)
                        events[k] = events[k] with { Length = events[k].Length + step };
                    continue;
            }

            foreach (var note in part.Split('+'))
                events.Add(ReadNote(note, start, step, place));
        }
    }

    /// <summary>Reads "x" or a note's name, with "/" or "\" before it for a slide from below or above, and "!", "," and "~" after it.</summary>
    private static Event ReadNote(string note, double start, double length, PlacedJson place)
    {
        var slide = note[0] switch { '/' => -2.0, '\\' => 2.0, _ => 0 };
        var name = note.Trim('/', '\\').TrimEnd('!', ',', '~');
        double? pitch = null;
        if (name != "x")
            pitch = Pitches.TryRead(name, out var named) ? named : throw place.Mistake($"'{note}' is no note; write A4, F#4, x, . or -");
        return new Event(start, length, pitch, slide, note.Contains('!') ? 1 : note.Contains(',') ? 0.5 : 0.75, note.Contains('~'));
    }

    private static List<string> Split(string group, PlacedJson place)
    {
        var parts = new List<string>();
        var depth = 0;
        var from = 0;
        for (var i = 0; i <= group.Length; i++)
        {
            if (i < group.Length && group[i] == '[')
                depth++;
            if (i < group.Length && group[i] == ']')
                depth--;
            if (i < group.Length && (group[i] != ' ' || depth > 0))
                continue;

            if (i > from)
                parts.Add(group[from..i]);
            from = i + 1;
        }

        return depth == 0 ? parts : throw place.Mistake($"a bracket is missing in '{group}'");
    }
}
