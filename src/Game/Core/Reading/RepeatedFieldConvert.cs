using Google.Protobuf.Collections;

namespace Game.Core;

/// <summary>Reads the lists of configuration messages with defaults, and chooses random elements.</summary>
public static partial class RepeatedFieldConvert
{
    /// <summary>Unlike the same method for lists, this needs at least one element.</summary>
    public static T getRandomOne<T>(this RepeatedField<T> thisList, bool remove = false)
    {
        var index = IntConvert.toCCRandomIndex(thisList.Count);
        return remove ? thisList.pop(index) : thisList[index];
    }

    public static T? getRandomOneByWeight<T>(this RepeatedField<T> thisList, bool remove = false)
        where T : IWeightObject =>
        ListConvert.getRandomOneByWeight(thisList, remove);
}
