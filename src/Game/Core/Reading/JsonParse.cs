/*
 * Turns plain values into JSON and back without any classes for the data. Both overloads of
 * SerializeObject end in Write, which calls itself for each element of a dictionary or list.
 * DeserializeObject encodes the text as UTF-8 and hands one Utf8JsonReader by reference through
 * the recursive Read, so all levels share its position. Numbers come back as long or double
 * whatever type was written, so callers convert them, for instance with ObjectConvert.
 */
using System.Buffers;
using System.Collections;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Game.Core;

/// <summary>
/// Configuration and saved data as JSON text. Objects become dictionaries that keep the order of the text, whole numbers
/// 64-bit integers and all others 64-bit floats.
/// </summary>
public static class JsonParse
{
    /// <summary>
    /// Limits nesting in both directions. Deeper text makes the reader throw, which
    /// DeserializeObject turns into the default; a dictionary that contains itself makes the writer
    /// throw here instead of recursing without end.
    /// </summary>
    private const int Deepest = 1000;

    /// <summary>
    /// With SkipValidation the writer doesn't check the structure, so Write itself must pair each
    /// start with its end and put a name before each value in an object.
    /// </summary>
    private static readonly JsonWriterOptions Readable = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, // saves and requests carry Chinese text as it is
        MaxDepth = Deepest,
        SkipValidation = true,
    };

    public static string SerializeObject(object? value)
    {
        using var text = new PooledBytes();
        SerializeObject(value, text);
        return Encoding.UTF8.GetString(text.Written);
    }

    /// <summary>The same as UTF-8.</summary>
    public static void SerializeObject(object? value, IBufferWriter<byte> target)
    {
        // Disposing the writer flushes it, so the target has the complete text only after this
        // method returns.
        using var writer = new Utf8JsonWriter(target, Readable);
        Write(writer, value);
    }

    /// <summary>Null for text that is not JSON, and for JSON of another type.</summary>
    public static T? DeserializeObject<T>(string? jsonString)
    {
        // The default is null only for reference types; for a value type it is zero or false.
        if (string.IsNullOrWhiteSpace(jsonString))
            return default;

        try
        {
            var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(jsonString), new JsonReaderOptions { MaxDepth = Deepest });
            // A new reader stands before the first token, while Read expects to stand on one.
            reader.Read();
            var value = Read(ref reader);
            // The second read checks that nothing follows the value: "1 2" gives the default, not
            // 1. The type must match exactly, since a boxed long is no int: "5" gives 5 for long
            // but 0 for int.
            return !reader.Read() && value is T wanted ? wanted : default;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException) // the latter for half a surrogate pair
        {
            return default;
        }
    }

    public static Dictionary<string, object?>? DeserializeObject(string? jsonString) =>
        DeserializeObject<Dictionary<string, object?>>(jsonString);

    /// <summary>
    /// On entry the reader stands on the first token of a value, on return on its last. The loops
    /// below rely on this, as their next Read then reaches the following element or the end.
    /// </summary>
    private static object? Read(ref Utf8JsonReader reader)
    {
        switch (reader.TokenType)
        {
            case JsonTokenType.StartObject:
                var entries = new Dictionary<string, object?>();
                while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
                {
                    var key = reader.GetString()!;
                    reader.Read();
                    // A repeated key overwrites: {"a":1,"a":2} gives 2.
                    entries[key] = Read(ref reader);
                }

                return entries;
            case JsonTokenType.StartArray:
                var elements = new List<object?>();
                while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
                    elements.Add(Read(ref reader));
                return elements;
            case JsonTokenType.String:
                return reader.GetString();
            case JsonTokenType.Number:
                // 5 becomes a long; 5.0 and whole numbers beyond 64 bits become a double.
                return reader.TryGetInt64(out var whole) ? whole : (object)reader.GetDouble();
            case JsonTokenType.True:
                return true;
            case JsonTokenType.False:
                return false;
            default:
                return null;
        }
    }

    /// <summary>
    /// Writes exactly one value. The order of cases matters: strings and dictionaries are also
    /// IEnumerable, so they must come before the case for lists.
    /// </summary>
    private static void Write(Utf8JsonWriter writer, object? value)
    {
        switch (value)
        {
            case null:
            case double.NaN or double.PositiveInfinity or double.NegativeInfinity: // JSON has no word for them
            case float.NaN or float.PositiveInfinity or float.NegativeInfinity:
                writer.WriteNullValue();
                break;
            case string text:
                writer.WriteStringValue(text);
                break;
            case bool flag:
                writer.WriteBooleanValue(flag);
                break;
            case int number:
                writer.WriteNumberValue(number);
                break;
            case long number:
                writer.WriteNumberValue(number);
                break;
            // A double of 5.0 is written as 5 and is therefore read back as a long.
            case double number:
                writer.WriteNumberValue(number);
                break;
            case float number:
                writer.WriteNumberValue(number);
                break;
            case Enum or byte or sbyte or short or ushort or uint:
                writer.WriteNumberValue(ObjectConvert.toLong(value));
                break;
            case Dictionary<string, object?> saved: // nearly all there is, and walked without an object for each entry
                writer.WriteStartObject();
                foreach (var (key, element) in saved)
                {
                    writer.WritePropertyName(key);
                    Write(writer, element);
                }

                writer.WriteEndObject();
                break;
            case IDictionary dictionary:
                writer.WriteStartObject();
                foreach (DictionaryEntry entry in dictionary)
                {
                    // Keys become text, so the int key 5 returns as the string "5".
                    writer.WritePropertyName(ObjectConvert.toString(entry.Key, ""));
                    Write(writer, entry.Value);
                }

                writer.WriteEndObject();
                break;
            case IEnumerable list:
                writer.WriteStartArray();
                foreach (var element in list)
                    Write(writer, element);
                writer.WriteEndArray();
                break;
            default:
                writer.WriteStringValue(ObjectConvert.toString(value, ""));
                break;
        }
    }
}
