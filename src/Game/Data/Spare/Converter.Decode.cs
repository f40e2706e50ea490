/*
 * Turns comma-separated files into nested values by following a template, such as those that
 * GetCSVContentByDict writes. DecodeTable chooses by the template's shape: dictionaries and lists
 * lead back to it for their parts, and anything else ends in DecodeCell, which picks a cell and
 * has DecodeValue convert it. One cursor is passed by reference through the whole row. It finds
 * the cell where an order is given; otherwise the template's own column number does. An empty cell
 * becomes null, which dictionaries and lists leave out.
 */
using System.Globalization;

namespace Game.Data;

/// <summary>
/// Reads tables by a template. A template is a dictionary or a list of templates or, for one cell, its column (from 1) or the type of its
/// content. With an order beside it, the cells are read one after another instead.
/// </summary>
public static partial class Converter
{
    /// <summary>One value for each line below the header.</summary>
    public static List<object?> DecodeCsvConfig(string csvName, object? config, object? orderBy)
    {
        var values = new List<object?>();
        foreach (var row in DecodeCsv(csvName))
        {
            var column = 0;
            values.Add(DecodeTable(config, orderBy, row, ref column));
        }

        return values;
    }

    public static List<string[]> DecodeCsv(string name) => DecodeCsv(name, HeaderLines);

    /// <summary>Without a file there are no rows. Commas within quotes are separators, too.</summary>
    public static List<string[]> DecodeCsv(string name, int skipLine) =>
        File.Exists(name) ? [.. File.ReadLines(name).Skip(skipLine).Select(static line => line.Split(','))] : [];

    /// <param name="index">The next cell, from 0.</param>
    public static object? DecodeTable(object? config, object? orderBy, string[] table, ref int index) => config switch
    {
        Dictionary<string, object?> { Count: 0 } => new Dictionary<string, object?>(),
        Dictionary<string, object?> fields when orderBy is Dictionary<string, object?> order =>
            DecodeInOrder(fields, order, table, ref index),
        Dictionary<string, object?> fields => DecodeFields(fields.Keys, fields, _ => null, table, ref index),
        List<object?> { Count: 1 } repeated => DecodeRest(repeated[0], orderBy, table, ref index),
        List<object?> places => DecodePlaces(places, orderBy as List<object?>, table, ref index),
        _ => DecodeCell(config, orderBy, table, ref index),
    };

    /// <summary>Null for an empty cell.</summary>
    public static object? DecodeValue(object? config, string value)
    {
        if (value.Length > 2 && value[0] == '"' && value[^1] == '"')
            value = value[1..^1];
        if (value == "")
            return null;

        // A template that isn't text is a column number and asks for a numeric cell. The result is
        // a double even for whole numbers, and a cell that can't be read is logged and returned as
        // text.
        if (config is not string kind)
        {
            if (double.TryParse(value, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out var number))
                return number;

            Log.Error($"尝试将 {value} 转化为double时出错");
            return value;
        }

        // This comes before the kind is examined, so a cell with true becomes a bool under a text
        // template, too.
        if (bool.TryParse(value, out var flag))
            return flag;

        var parts = value.Split('|');
        if (kind.Contains('|'))
        {
            // The kind "id.int|name" with the cell "7|Bo" gives id = 7 and name = "Bo". Zip stops
            // at the shorter side, so surplus parts or fields are dropped.
            var fields = new Dictionary<string, object?>();
            foreach (var (field, part) in kind.Split('|').Zip(parts))
                fields[field.Split('.')[0]] = Part(field, part);
            return fields;
        }

        if (kind.StartsWith("list", StringComparison.Ordinal))
            return parts.Select(part => Part(kind, part)).ToList();
        if (kind == "vector2")
            return parts.Length < 2 ? new List<object?>() : new List<object?> { (float)Read(parts[0]), (float)Read(parts[1]) };
        // Plain text ends here, for example under "3", the kind of template that Leaf makes for a
        // text column.
        return WithLineBreaks(value);
    }

    private static object? DecodeInOrder(
        Dictionary<string, object?> fields, Dictionary<string, object?> order, string[] table, ref int index)
    {
        // A field without an order entry, or a row with too few cells, throws. The error costs
        // only this dictionary, which becomes null, and the import goes on.
        try
        {
            // Cells are used up in turn, so the sorting decides who gets which: with a = 2 and b =
            // 1, b takes the next cell and a the one after it.
            var names = fields.Keys.OrderBy(name => Entry(name).intValue("order")).ToList();
            // A nested template finds its own order under "config". Otherwise the entry itself is
            // passed on: it isn't null, and that alone makes DecodeCell read at the cursor.
            return DecodeFields(names, fields, name => Entry(name).GetValueOrDefault("config") ?? Entry(name), table, ref index);
        }
        catch (Exception error)
        {
            Log.Error($"列数有问题, 导致排序取值有问题: {error.Message}");
            return null;
        }

        Dictionary<string, object?> Entry(string name) => (Dictionary<string, object?>)order[name]!;
    }

    /// <summary>Fields without a value are left out; without any field the result is null.</summary>
    private static Dictionary<string, object?>? DecodeFields(
        IEnumerable<string> names, Dictionary<string, object?> fields, Func<string, object?> orderOf, string[] table, ref int index)
    {
        var values = new Dictionary<string, object?>();
        foreach (var name in names)
        {
            if (DecodeTable(fields[name], orderOf(name), table, ref index) is { } value)
                values[name] = value;
        }

        return values.Count > 0 ? values : null;
    }

    /// <summary>Repeats the template up to the end of the row.</summary>
    private static List<object?> DecodeRest(object? config, object? orderBy, string[] table, ref int index)
    {
        var values = new List<object?>();
        int before;
        do
        {
            // An empty element ends the list: with an order, the cells 5, 6 and an empty one give
            // [5, 6]. The comparison with the former index stops a template that uses up no cell,
            // such as an empty dictionary, which would otherwise repeat forever.
            before = index;
            if (DecodeTable(config, orderBy, table, ref index) is not { } value)
                break;

            values.Add(value);
        }
        while (index < table.Length && index > before);

        return values;
    }

    /// <summary>
    /// Orders belong to places by position, and a place without one is read by its column number.
    /// Later values move up when one is empty: 4, nothing and 6 give [4, 6].
    /// </summary>
    private static List<object?> DecodePlaces(List<object?> places, List<object?>? orders, string[] table, ref int index)
    {
        var values = new List<object?>();
        for (var i = 0; i < places.Count; i++)
        {
            if (DecodeTable(places[i], orders?.ElementAtOrDefault(i), table, ref index) is { } value)
                values.Add(value);
        }

        return values;
    }

    private static object? DecodeCell(object? config, object? orderBy, string[] table, ref int index)
    {
        var at = orderBy == null ? ObjectConvert.toInt(config) - 1 : index;
        // The cursor moves on for an empty cell as well, so that the following fields keep their
        // places.
        index++;
        // By column number, a cell beyond the end of the row counts as empty. At the cursor it
        // throws, and an enclosing DecodeInOrder turns that into null.
        return DecodeValue(config, orderBy == null ? table.ElementAtOrDefault(at) ?? "" : table[at]);
    }

    /// <summary>The type follows the point: "count.int". Any other word means a text.</summary>
    private static object Part(string kind, string part) =>
        kind.Split('.').ElementAtOrDefault(1) == "int" ? ObjectConvert.toInt(Read(part)) : WithLineBreaks(part);

    private static double Read(string part) =>
        double.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;

    private static string WithLineBreaks(string text) => text.Replace(@"\n", "\n");
}
