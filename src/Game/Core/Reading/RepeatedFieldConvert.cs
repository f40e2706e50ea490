using Google.Protobuf.Collections;

namespace Game.Core;

/// <summary>Reads the lists of configuration messages with defaults, and chooses random elements.</summary>
public static class RepeatedFieldConvert
{
    public static T? objectValue<T>(this RepeatedField<T>? list, int index) =>
        list != null && index < list.Count ? list[index] : default;

    public static float floatValue<T>(this RepeatedField<T>? list, int index) =>
        list == null ? 0 : ObjectConvert.toFloat(objectValue(list, index));

    public static bool boolValue<T>(this RepeatedField<T>? list, int index) =>
        list != null && ObjectConvert.toBool(objectValue(list, index));

    public static string? stringValue<T>(this RepeatedField<T>? list, int index) =>
        list == null ? null : ObjectConvert.toString(objectValue(list, index), null);

    public static Vector2 vector2Value(this RepeatedField<float>? ls, Vector2 defaultValue) =>
        ls == null ? defaultValue : new Vector2(objectValue(ls, 0), objectValue(ls, 1));

    public static List<T>? toList<T>(this RepeatedField<T>? obj, List<T>? defaultValue) => obj == null ? defaultValue : [.. obj];

    /// <summary>Unlike the same method for lists, this needs at least one element.</summary>
    public static T getRandomOne<T>(this RepeatedField<T> thisList, bool remove = false)
    {
        var index = IntConvert.toCCRandomIndex(thisList.Count);
        return remove ? thisList.pop(index) : thisList[index];
    }

    public static T getRandomOneByRemove<T>(this RepeatedField<T> thisList) => getRandomOne(thisList, true);

    public static T? getRandomOneByWeight<T>(this RepeatedField<T> thisList, bool remove = false)
        where T : IWeightObject =>
        ListConvert.getRandomOneByWeight(thisList, remove);

    public static T? getRandomOneByWeightRemove<T>(this RepeatedField<T> thisList)
        where T : IWeightObject =>
        getRandomOneByWeight(thisList, true);
}
