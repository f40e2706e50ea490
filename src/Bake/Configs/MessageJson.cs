/*
 * Builds a protobuf message from JSON by reflection, with only the descriptor as a guide. Read
 * looks up each JSON field and passes it to ReadMap, ReadList or ReadOne according to its shape,
 * and ReadOne calls Read again for nested messages. The first mistake throws and ends the whole
 * read, so a half-filled message is never returned. Fields that the JSON leaves out keep their
 * defaults.
 */
using System.Collections;
using System.Globalization;
using Engine;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Bake.Configs;

/// <summary>Reads a message from JSON with the names of its `.proto` file, and reports file and line of every mistake.</summary>
internal static class MessageJson
{
    public static IMessage Read(PlacedJson json, MessageDescriptor descriptor)
    {
        if (!json.IsObject)
            throw json.Mistake($"a {descriptor.Name} is written as {{ }}");

        var message = Empty(descriptor);
        foreach (var (name, value) in json.Fields)
        {
            var field = descriptor.FindFieldByName(name)
                ?? throw value.Mistake($"a {descriptor.Name} has no '{name}'; there are "
                    + string.Join(", ", descriptor.Fields.InDeclarationOrder().Select(static known => known.Name)));
            // Maps must be tested first, because protobuf counts a map field as repeated too. Maps
            // and lists are filled in place, as their accessors refuse SetValue.
            if (field.IsMap)
                ReadMap(value, field, (IDictionary)field.Accessor.GetValue(message));
            else if (field.IsRepeated)
                ReadList(value, field, (IList)field.Accessor.GetValue(message));
            else
                field.Accessor.SetValue(message, ReadOne(value, field));
        }

        return message;
    }

    /// <summary>
    /// No bytes at all are a valid message with nothing set, which gives an instance without
    /// knowing its class.
    /// </summary>
    private static IMessage Empty(MessageDescriptor descriptor) => descriptor.Parser.ParseFrom(ByteString.Empty);

    private static void ReadMap(PlacedJson json, FieldDescriptor field, IDictionary map)
    {
        if (!json.IsObject)
            throw json.Mistake($"'{field.Name}' is written as {{ }}, entries by key");

        // In protobuf a map is a list of entry messages, with the key as field 1 and the value as
        // field 2.
        var (keys, values) = (field.MessageType.FindFieldByNumber(1), field.MessageType.FindFieldByNumber(2));
        foreach (var (name, value) in json.Fields)
        {
            // Only int32 keys are converted, others stay text, so a map must have string or int32
            // keys. "-5" is accepted, "1.0" and " 5" are not.
            object key = name;
            if (keys.FieldType == FieldType.Int32)
                key = int.TryParse(name, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var id)
                    ? id
                    : throw value.Mistake($"the keys of '{field.Name}' are whole numbers, not '{name}'");
            // Tested after the conversion, because "5" and "05" are different names but the same
            // number.
            if (map.Contains(key))
                throw value.Mistake($"'{field.Name}' has {key} twice");

            map.Add(key, ReadOne(value, values));
        }
    }

    private static void ReadList(PlacedJson json, FieldDescriptor field, IList list)
    {
        if (!json.IsList)
            throw json.Mistake($"'{field.Name}' is written as [ ]");

        foreach (var item in json.Items)
            list.Add(ReadOne(item, field));
    }

    /// <summary>
    /// Each value is boxed as exactly the type that the field unboxes, hence the cast to int for
    /// Int32. Enums are written by name and passed on as their number.
    /// </summary>
    private static object ReadOne(PlacedJson json, FieldDescriptor field) => field.FieldType switch
    {
        FieldType.Message => Read(json, field.MessageType),
        FieldType.String => json.AsText(),
        FieldType.Bool => json.AsBool(),
        FieldType.Float => json.AsNumber(),
        FieldType.Double => json.AsDouble(),
        FieldType.Int32 => (int)json.AsWhole(int.MinValue, int.MaxValue),
        FieldType.Int64 => json.AsWhole(),
        FieldType.Enum => field.EnumType.FindValueByName(json.AsText())?.Number ?? throw json.Mistake(
            $"'{field.Name}' is one of {string.Join(", ", field.EnumType.Values.Select(value => value.Name))}"),
        _ => throw json.Mistake($"'{field.Name}' is of a kind that no other field has: {field.FieldType}"),
    };
}
