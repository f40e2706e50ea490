using System.Collections;
using System.Reflection;
using Google.Protobuf;
using Google.Protobuf.Reflection;

/// <summary>All message files of one assembly, for the checks that hold for every message alike.</summary>
public sealed class Schema(Assembly assembly)
{
    public FileDescriptor[] Files { get; } = assembly.GetTypes()
        .Where(type => type.Name.EndsWith("Reflection"))
        .Select(type => type.GetProperty("Descriptor")?.GetValue(null))
        .OfType<FileDescriptor>()
        .OrderBy(file => file.Name, StringComparer.Ordinal)
        .ToArray();

    public MessageDescriptor[] Messages => Files.SelectMany(file => file.MessageTypes).ToArray();

    /// <summary>Checks that the message, given as JSON, is written as these bytes and read from them.</summary>
    public void AssertBytes(string name, string json, string hex)
    {
        var descriptor = Messages.Single(message => message.Name == name);
        var message = JsonParser.Default.Parse(json, descriptor);
        var bytes = Convert.FromHexString(hex.Replace(" ", ""));

        Assert.Equal(bytes, message.ToByteArray());
        Assert.Equal(message, descriptor.Parser.ParseFrom(bytes));
    }

    /// <summary>Compares every message with a written description: one line for each, in the order of the file.</summary>
    public void AssertIs(string path)
    {
        var expected = Read(path);
        var actual = Files.SelectMany(Describe).ToArray();
        var differences = expected.Except(actual).Select(line => $"only in {path}: {line}")
            .Concat(actual.Except(expected).Select(line => $"only in the .proto files: {line}"))
            .ToList();

        Assert.True(
            differences.Count == 0,
            string.Join('\n', differences)
                + $"\nThe fields in {path}, beside this test, keep their numbers, names and types: other versions know them. Add new ones there by hand.");
        Assert.Equal(expected, actual);
    }

    /// <summary>A message with a value in every field, a few levels deep.</summary>
    public static IMessage Fill(MessageDescriptor descriptor, int depth = 3)
    {
        var message = descriptor.Parser.ParseFrom(ByteString.Empty);
        foreach (var field in descriptor.Fields.InFieldNumberOrder())
        {
            if (field.IsMap)
            {
                var key = field.MessageType.FindFieldByNumber(1);
                var value = field.MessageType.FindFieldByNumber(2);
                ((IDictionary)field.Accessor.GetValue(message)).Add(Sample(key, depth)!, Sample(value, depth) ?? Empty(value));
            }
            else if (field.IsRepeated)
            {
                var list = (IList)field.Accessor.GetValue(message);
                list.Add(Sample(field, depth) ?? Empty(field));
                list.Add(Sample(field, depth) ?? Empty(field));
            }
            else if (Sample(field, depth) is { } value)
            {
                field.Accessor.SetValue(message, value);
            }
        }

        return message;
    }

    static string[] Read(string path)
    {
        var file = "";
        var lines = new List<string>();
        foreach (var line in File.ReadLines(path))
            lines.Add(line.StartsWith(' ') ? $"{file} {line.Trim()}" : file = line);
        return lines.OrderBy(line => line.Split(' ')[0], StringComparer.Ordinal).ToArray();
    }

    static IMessage Empty(FieldDescriptor field) => field.MessageType.Parser.ParseFrom(ByteString.Empty);

    static object? Sample(FieldDescriptor field, int depth) => field.FieldType switch
    {
        FieldType.Int32 => -7,
        FieldType.Int64 => 1L << 40,
        FieldType.Float => 1.5f,
        FieldType.Double => 0.1,
        FieldType.Bool => true,
        FieldType.String => "刀 " + field.Name,
        FieldType.Bytes => ByteString.CopyFromUtf8(field.Name),
        FieldType.Enum => field.EnumType.Values[^1].Number,
        FieldType.Message => depth > 0 ? Fill(field.MessageType, depth - 1) : null,
        _ => throw new NotSupportedException($"{field.FullName} is the first {field.FieldType}: add a sample for it"),
    };

    static IEnumerable<string> Describe(FileDescriptor file)
    {
        yield return file.Name;
        foreach (var values in file.EnumTypes)
            yield return $"{file.Name} enum {values.Name}: {string.Join(", ", values.Values.Select(value => $"{value.Number} {value.Name}"))}";
        foreach (var message in file.MessageTypes)
        {
            var fields = message.Fields.InFieldNumberOrder().Select(field => $"{field.FieldNumber} {field.Name} {TypeOf(field)}");
            yield return $"{file.Name} {message.Name}: {string.Join(", ", fields)}".TrimEnd();
        }
    }

    static string TypeOf(FieldDescriptor field)
    {
        if (field.IsMap)
            return $"map<{TypeOf(field.MessageType.FindFieldByNumber(1))}, {TypeOf(field.MessageType.FindFieldByNumber(2))}>";

        var type = field.FieldType switch
        {
            FieldType.Message => field.MessageType.Name,
            FieldType.Enum => field.EnumType.Name,
            var scalar => scalar.ToString().ToLowerInvariant(),
        };
        if (field.IsRepeated)
            return "repeated " + type;
        return field.HasPresence && field.FieldType != FieldType.Message ? "optional " + type : type;
    }
}
