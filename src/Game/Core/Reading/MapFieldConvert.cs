using Google.Protobuf.Collections;

namespace Game.Core;

/// <summary>
/// Reads the maps of configuration messages with defaults. For a missing key, the caller's default is only used in maps whose
/// values can be null; in a map of numbers or flags it reads as zero.
/// </summary>
public static partial class MapFieldConvert
{
    public static B? objectValue<A, B>(this MapField<A, B>? dictionary, A key, B? defaultValue) =>
        dictionary != null && dictionary.TryGetValue(key, out var value) ? value : defaultValue;

    public static int intValue<A, B>(this MapField<A, B>? dictionary, A key, int defaultValue = 0) =>
        dictionary == null ? defaultValue : ObjectConvert.toInt(objectValue(dictionary, key, default), defaultValue);
}
