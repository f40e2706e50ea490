using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Hand-written JSON in which every value knows its file and line, so that a mistake can be found. Comments and trailing commas are
/// allowed.
/// </summary>
public sealed class PlacedJson
{
    private readonly string text = "";

    private PlacedJson(string file, int line, JsonValueKind kind, string text = "")
    {
        File = file;
        Line = line;
        Kind = kind;
        this.text = text;
    }

    public string File { get; }

    public int Line { get; }

    public JsonValueKind Kind { get; }

    /// <summary>The items of a list.</summary>
    public List<PlacedJson> Items { get; } = [];

    /// <summary>The fields of an object, in the order of the file.</summary>
    public List<KeyValuePair<string, PlacedJson>> Fields { get; } = [];

    public bool IsNull => Kind == JsonValueKind.Null;

    public bool IsText => Kind == JsonValueKind.String;

    public bool IsNumber => Kind == JsonValueKind.Number;

    public bool IsList => Kind == JsonValueKind.Array;

    public bool IsObject => Kind == JsonValueKind.Object;

    /// <summary>The field of that name, or null.</summary>
    public PlacedJson? this[string name]
    {
        get
        {
            foreach (var field in Fields)
            {
                if (field.Key == name)
                    return field.Value;
            }

            return null;
        }
    }

    /// <param name="file">Only named in error messages; nothing is opened.</param>
    /// <exception cref="ContentException">The text is no JSON.</exception>
    public static PlacedJson Parse(ReadOnlySpan<byte> utf8, string file)
    {
        if (utf8.StartsWith(Encoding.UTF8.Preamble))
            utf8 = utf8[Encoding.UTF8.Preamble.Length..];
        var options = new JsonReaderOptions { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };
        var reader = new Utf8JsonReader(utf8, options);
        var lines = new LineCounter();
        try
        {
            reader.Read();
            var whole = ReadValue(ref reader, utf8, file, ref lines);
            reader.Read(); // only blanks and comments may follow
            return whole;
        }
        catch (JsonException exception)
        {
            var mistake = exception.Message.Split(" LineNumber:")[0];
            throw new ContentException(file, (int)(exception.LineNumber ?? 0) + 1, mistake);
        }
        catch (InvalidOperationException)
        {
            throw new ContentException(file, lines.Line, "a text that is no UTF-8");
        }
    }

    public static PlacedJson Parse(string json, string file) => Parse(Encoding.UTF8.GetBytes(json), file);

    /// <summary>A text or number, or an empty object or list, with the file and line of another value.</summary>
    public static PlacedJson New(JsonValueKind kind, PlacedJson place, string text = "") => new(place.File, place.Line, kind, text);

    public ContentException Mistake(string mistake) => new(File, Line, mistake);

    public void Set(string name, PlacedJson value)
    {
        var at = Fields.FindIndex(field => field.Key == name);
        if (at >= 0)
            Fields[at] = new(name, value);
        else
            Fields.Add(new(name, value));
    }

    public string AsText() => IsText ? text : throw Mistake($"a text is wanted here, not {Named()}");

    public float AsNumber()
    {
        if (IsNumber && float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number))
            return number;

        throw Mistake($"a number is wanted here, not {Named()}");
    }

    public double AsDouble()
    {
        if (IsNumber && double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number))
            return number;

        throw Mistake($"a number is wanted here, not {Named()}");
    }

    public long AsWhole(long lowest = long.MinValue, long highest = long.MaxValue)
    {
        if (IsNumber && long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            && number >= lowest && number <= highest)
            return number;

        throw Mistake($"a whole number is wanted here, not {Named()}{(IsNumber ? $", and none beyond {highest}" : "")}");
    }

    public bool AsBool() => Kind switch
    {
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => throw Mistake($"true or false is wanted here, not {Named()}"),
    };

    /// <summary>[x, y]</summary>
    public Vector2 AsPoint() => IsList && Items.Count == 2
        ? new Vector2(Items[0].AsNumber(), Items[1].AsNumber())
        : throw Mistake($"two numbers [x, y] are wanted here, not {Named()}");

    public Color AsColor() =>
        Color.TryParse(AsText(), out var color) ? color : throw Mistake($"'{text}' is no colour; write #RRGGBB or #RRGGBBAA");

    /// <summary>Throws for the first field with an unknown name, usually a typing mistake.</summary>
    public void AllowOnly(params ReadOnlySpan<string> names)
    {
        if (!IsObject)
            throw Mistake($"{{ }} is wanted here, not {Named()}");

        foreach (var (name, value) in Fields)
        {
            if (!names.Contains(name))
                throw value.Mistake($"nobody knows '{name}' here; there are {string.Join(", ", names)}");
        }
    }

    /// <summary>Plain JSON without comments and blanks.</summary>
    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        // Keeps Chinese readable and short.
        using (var writer = new Utf8JsonWriter(stream, new JsonWriterOptions { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
            WriteTo(writer);
        return stream.ToArray();
    }

    private void WriteTo(Utf8JsonWriter writer)
    {
        switch (Kind)
        {
            case JsonValueKind.Object:
                writer.WriteStartObject();
                foreach (var (name, value) in Fields)
                {
                    writer.WritePropertyName(name);
                    value.WriteTo(writer);
                }

                writer.WriteEndObject();
                break;
            case JsonValueKind.Array:
                writer.WriteStartArray();
                foreach (var item in Items)
                    item.WriteTo(writer);
                writer.WriteEndArray();
                break;
            case JsonValueKind.String:
                writer.WriteStringValue(text);
                break;
            default:
                writer.WriteRawValue(text);
                break;
        }
    }

    /// <summary>Whether both have the same value, whatever their spacing and the order of their fields.</summary>
    public bool Means(PlacedJson other)
    {
        if (Kind != other.Kind || text != other.text || Items.Count != other.Items.Count || Fields.Count != other.Fields.Count)
            return false;

        for (var i = 0; i < Items.Count; i++)
        {
            if (!Items[i].Means(other.Items[i]))
                return false;
        }

        return Fields.TrueForAll(field => other[field.Key] is { } same && field.Value.Means(same));
    }

    private static PlacedJson ReadValue(ref Utf8JsonReader reader, ReadOnlySpan<byte> utf8, string file, ref LineCounter lines)
    {
        var line = lines.At(utf8, reader.TokenStartIndex);
        switch (reader.TokenType)
        {
            case JsonTokenType.StartObject:
                var whole = new PlacedJson(file, line, JsonValueKind.Object);
                var names = new HashSet<string>();
                while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
                {
                    var name = reader.GetString()!;
                    if (!names.Add(name))
                        throw new ContentException(file, lines.At(utf8, reader.TokenStartIndex), $"'{name}' stands here twice");

                    reader.Read();
                    whole.Fields.Add(new(name, ReadValue(ref reader, utf8, file, ref lines)));
                }

                return whole;
            case JsonTokenType.StartArray:
                var list = new PlacedJson(file, line, JsonValueKind.Array);
                while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
                    list.Items.Add(ReadValue(ref reader, utf8, file, ref lines));
                return list;
            case JsonTokenType.String:
                return new PlacedJson(file, line, JsonValueKind.String, reader.GetString()!);
            case JsonTokenType.Number:
                return new PlacedJson(file, line, JsonValueKind.Number, Encoding.UTF8.GetString(reader.ValueSpan));
            case JsonTokenType.True:
                return new PlacedJson(file, line, JsonValueKind.True, "true");
            case JsonTokenType.False:
                return new PlacedJson(file, line, JsonValueKind.False, "false");
            default:
                return new PlacedJson(file, line, JsonValueKind.Null, "null");
        }
    }

    private string Named() => Kind switch
    {
        JsonValueKind.Object => "{ }",
        JsonValueKind.Array => $"a list of {Items.Count}",
        JsonValueKind.String => $"\"{text}\"",
        _ => text,
    };

    /// <summary>Counts lines. Values are read from top to bottom, so it goes on from the last one.</summary>
    private struct LineCounter()
    {
        private int counted;

        public int Line { get; private set; } = 1;

        public int At(ReadOnlySpan<byte> utf8, long index)
        {
            Line += utf8[counted..(int)index].Count((byte)'\n');
            counted = (int)index;
            return Line;
        }
    }
}
