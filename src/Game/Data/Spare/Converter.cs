/*
 * Exports configuration entries as comma-separated text and offers small helpers for files and
 * messages. GetCSVContentByDict finds the marked members by reflection, writes two header lines
 * and a line for each entry, and can append templates that number the columns in the same
 * sequence. What Cell writes is taken apart again by DecodeValue: the quotes, the bars between
 * elements and the escaped line breaks. A change to one of the two therefore needs its counterpart
 * in the other.
 */
using System.Collections;
using System.Reflection;
using System.Text;
using System.Text.RegularExpressions;
using Google.Protobuf;

namespace Game.Data;

/// <summary>
/// Writes configuration entries as a table for a spreadsheet, and reads it by a template. Columns are the
/// members marked with <see cref="CSVField"/>.
/// </summary>
public static partial class Converter
{
    /// <summary>
    /// DecodeCsv skips this many lines, so it must equal the number that GetCSVContentByDict writes
    /// above the entries.
    /// </summary>
    private const int HeaderLines = 2;

    /// <summary>Returns the table and writes it to the file: names, members, then a line for each entry.</summary>
    /// <param name="genCSVConfig">Adds the two templates for reading the columns.</param>
    public static string GetCSVContentByDict<T>(Dictionary<int, T> dict, string outFile, bool genCSVConfig = true) where T : NSConfigObject
    {
        var columns = ColumnsOf(typeof(T));
        var text = new StringBuilder();
        Line(columns.Select(static column => column.Field.name == "" ? column.Member.Name : column.Field.name));
        Line(columns.Select(static column => column.Member.Name));
        foreach (var entry in dict.Values.OrderBy(static entry => entry.id))
            Line(columns.Select(column => Cell(ValueOf(column.Member, entry))));

        if (genCSVConfig)
        {
            // Index counts from 0 but the templates from 1, so the first member gets 1. DecodeCell
            // subtracts it again.
            var order = columns.Index().ToDictionary(
                static column => column.Item.Member.Name,
                static column => new Dictionary<string, object?> { ["order"] = column.Index + 1 });
            var leaves = columns.Index().ToDictionary(
                static column => column.Item.Member.Name, static column => Leaf(TypeOf(column.Item.Member), column.Index + 1));
            text.Append("\n==============CSVOrder配置===============\n\n").Append(AsConfig(order));
            text.Append("\n==============CSVConfig配置===============\n\n").Append(AsConfig(leaves));
        }

        WriterJsonFile(outFile, text.ToString());
        return text.ToString();

        void Line(IEnumerable<string> cells) => text.AppendJoin(',', cells).Append('\n');
    }

    /// <summary>The file's lines without line breaks.</summary>
    public static string ReadJsonFile(string file) => string.Concat(File.ReadLines(file));

    /// <summary>
    /// An existing file is overwritten.
    /// </summary>
    public static void WriterJsonFile(string file, string value) => File.WriteAllText(file, value);

    public static FileStream OpenBinFile(string file) => File.OpenRead(file);

    /// <summary>
    /// An existing file is emptied. The caller owns the stream and has to dispose of it.
    /// </summary>
    public static FileStream CreateBinFile(string file) => File.Create(file);

    public static void PrintMessage(IMessage message)
    {
        foreach (var field in message.Descriptor.Fields.InDeclarationOrder())
            Log.Info($"Field {field.FieldNumber} ({field.Name}): {field.Accessor.GetValue(message)}");
    }

    private static string AsConfig(object content) => JsonParse.SerializeObject(new Dictionary<string, object?> { ["config"] = content });

    private static List<(MemberInfo Member, CSVField Field)> ColumnsOf(Type type)
    {
        // Private members can be columns, too, but reflection doesn't return those that a base
        // class declares as private.
        const BindingFlags all = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        // The sorting is stable: among members with the same order, fields stay before properties.
        var marked =
            from member in type.GetFields(all).Concat<MemberInfo>(type.GetProperties(all))
            let field = member.GetCustomAttribute<CSVField>()
            where field != null
            orderby field.order
            select (member, field);
        return marked.ToList();
    }

    /// <summary>
    /// The cast holds because ColumnsOf collects nothing but fields and properties.
    /// </summary>
    private static object? ValueOf(MemberInfo member, object entry) =>
        member is FieldInfo field ? field.GetValue(entry) : ((PropertyInfo)member).GetValue(entry);

    private static Type TypeOf(MemberInfo member) => member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    /// <summary>Only line breaks are escaped: a text with a comma becomes two cells.</summary>
    private static string Cell(object? value)
    {
        if (value is Vector2 vector)
            return $"{ObjectConvert.toString(vector.X, "")}|{ObjectConvert.toString(vector.Y, "")}";
        // A list stays within one cell, as in 1|2|3, and gets no quotes.
        if (value is IList list)
            return string.Join('|', list.Cast<object?>().Select(static element => ObjectConvert.toString(element, "")));

        var text = ObjectConvert.toString(value, "");
        // Numbers such as 12 or -0.5 go without quotes. So does an empty text, as each part of the
        // pattern is optional, and DecodeValue reads it back as null.
        return Number().IsMatch(text) ? text : $"\"{text.Replace("\n", @"\n")}\"";
    }

    /// <summary>The template of a column, by the type of its member.</summary>
    private static object Leaf(Type type, int column)
    {
        // A text column gets its number as the string "3", a numeric one the number 3. By this
        // DecodeValue tells texts from numbers. The named kinds below hold no column, so their
        // cells are found by the order template.
        if (type == typeof(string))
            return ObjectConvert.toString(column, "");
        if (type == typeof(double) || type == typeof(int) || type == typeof(float))
            return column;
        if (type == typeof(bool))
            return "bool";
        if (type == typeof(Vector2))
            return "vector2";
        if (type == typeof(List<string>))
            return "list.string";
        if (type == typeof(List<double>) || type == typeof(List<int>) || type == typeof(List<float>))
            return "list.int";
        if (type == typeof(List<bool>))
            return "list.bool";

        // An unknown type is logged but doesn't stop the export; its name takes the template's
        // place.
        Log.Error("无法处理的类型" + type.Name);
        return type.Name;
    }

    [GeneratedRegex(@"^[+-]?\d*[.]?\d*$")]
    private static partial Regex Number();
}
