namespace Game.Core;

public static partial class IntConvert
{
    /// <summary>A random index below <paramref name="i"/>; 0 if there is none.</summary>
    public static int toCCRandomIndex(int i) => toRandomIndex(i, RandomSync.CCRANDOM);

    /// <summary>Wraps a counter into the indexes below <paramref name="i"/>; 0 if there are none.</summary>
    public static int toRandomIndex(int i, int count) => i < 1 ? 0 : count % i;
}
