/*
 * Reads single elements of protobuf lists as typed values, and copies or draws from such lists.
 * The typed readers go through objectValue, so an index past the end counts as the default of the
 * element type instead of throwing.
 */
using Google.Protobuf.Collections;

namespace Game.Core;

partial class RepeatedFieldConvert
{
    /// <summary>
    /// Only the upper bound is checked; the index must not be negative.
    /// </summary>
    public static T? objectValue<T>(this RepeatedField<T>? list, int index) =>
        list != null && index < list.Count ? list[index] : default;

    public static float floatValue<T>(this RepeatedField<T>? list, int index) =>
        list == null ? 0 : ObjectConvert.toFloat(objectValue(list, index));

    public static bool boolValue<T>(this RepeatedField<T>? list, int index) =>
        list != null && ObjectConvert.toBool(objectValue(list, index));

    public static string? stringValue<T>(this RepeatedField<T>? list, int index) =>
        list == null ? null : ObjectConvert.toString(objectValue(list, index), null);

    /// <summary>
    /// The default is for a null list only. Missing elements count as 0, so [3] gives (3, 0) and an
    /// empty list gives (0, 0).
    /// </summary>
    public static Vector2 vector2Value(this RepeatedField<float>? ls, Vector2 defaultValue) =>
        ls == null ? defaultValue : new Vector2(objectValue(ls, 0), objectValue(ls, 1));

    public static List<T>? toList<T>(this RepeatedField<T>? obj, List<T>? defaultValue) => obj == null ? defaultValue : [.. obj];

    public static T getRandomOneByRemove<T>(this RepeatedField<T> thisList) => getRandomOne(thisList, true);

    public static T? getRandomOneByWeightRemove<T>(this RepeatedField<T> thisList)
        where T : IWeightObject =>
        getRandomOneByWeight(thisList, true);
}
