namespace Game.Core;

partial class IntConvert
{
    public static bool isFound(int i) => i != IC.NotFound;

    public static float toRadian(int i) => FloatConvert.toRadian(i);

    public static float toAngle(int i) => FloatConvert.toAngle(i);

    public static DateTime GetDateTime(int timeStamp) => DataTimeConvert.toLocalDateTime(timeStamp);

    public static int toWDRandomIndex(int i) => toRandomIndex(i, RandomSync.WDRANDOM);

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
