namespace Game.Core;

public static partial class IntConvert
{
    /// <summary>A random index below <paramref name="i"/>; 0 if there is none.</summary>
    public static int toCCRandomIndex(int i) => toRandomIndex(i, RandomSync.CCRANDOM);

    public static int toWDRandomIndex(int i) => toRandomIndex(i, RandomSync.WDRANDOM);

    /// <summary>Wraps a counter into the indexes below <paramref name="i"/>; 0 if there are none.</summary>
    public static int toRandomIndex(int i, int count) => i < 1 ? 0 : count % i;

    /// <summary>Draws <paramref name="length"/> different indexes below <paramref name="count"/>, in random order.</summary>
    public static int[] toNonRepeatedIndexes(int count, int length)
    {
        var pool = Enumerable.Range(0, count).ToArray();
        var result = new int[length];
        for (var i = 0; i < length; i++)
        {
            var drawn = toCCRandomIndex(count - i);
            result[i] = pool[drawn];
            pool[drawn] = pool[count - i - 1];
        }

        return result;
    }
}
