/*
 * Merges the objects of several JSON files into one tree. Join makes an empty root and passes the
 * files to Add, which takes their fields in file order and calls itself for objects that share a
 * key. Mistakes go to the report callback; if that returns, joining goes on and the value met
 * first stays. The list needs at least one file.
 */
using System.Text.Json;
using Engine;

namespace Bake.Configs;

/// <summary>
/// Joins several files that add to the same tables: entries by key, and lists one after the other. A key to which two files give different
/// values is a mistake.
/// </summary>
internal static class JoinedTables
{
    public static PlacedJson Join(IReadOnlyList<PlacedJson> files, Action<ContentException> report)
    {
        // A single file comes back as the same instance, unchecked, even if it is not an object.
        if (files.Count == 1)
            return files[0];

        var whole = PlacedJson.New(JsonValueKind.Object, files[0]);
        foreach (var file in files)
        {
            if (!file.IsObject)
                report(file.Mistake("a file that is joined with others is one { }"));
        }

        Add(whole, files.Where(file => file.IsObject).ToList(), isTop: true, report);
        return whole;
    }

    private static void Add(PlacedJson whole, List<PlacedJson> parts, bool isTop, Action<ContentException> report)
    {
        // Index of each name in whole.Fields, so that a joined value replaces the earlier one in
        // place and keys keep the order of their first appearance.
        var known = new Dictionary<string, int>();
        foreach (var (name, value) in parts.SelectMany(part => part.Fields))
        {
            if (!known.TryGetValue(name, out var at))
            {
                known[name] = whole.Fields.Count;
                whole.Fields.Add(new(name, value));
                continue;
            }

            var other = whole.Fields[at].Value;
            if (other.IsObject && value.IsObject)
            {
                // A new object, so that the trees of the source files stay unchanged: {"x":1} and
                // {"y":2} give {"x":1,"y":2}.
                var joined = PlacedJson.New(JsonValueKind.Object, other);
                Add(joined, [other, value], isTop: false, report);
                whole.Fields[at] = new(name, joined);
            }
            else if (isTop && other.IsList && value.IsList)
            {
                // Only lists directly under the root are appended, [1] and [2] to [1,2]. Deeper
                // ones must mean the same in both files.
                var joined = PlacedJson.New(JsonValueKind.Array, other);
                joined.Items.AddRange(other.Items);
                joined.Items.AddRange(value.Items);
                whole.Fields[at] = new(name, joined);
            }
            else if (!other.Means(value))
            {
                report(value.Mistake($"'{name}' has another value in {other.File}({other.Line})"));
            }
        }
    }
}
