namespace Game.Core;

/// <summary>
/// The random generator of the game, for every draw that needs no seed of its own: damage, effects, rewards, dice.
/// Only used on the main thread.
/// </summary>
public static partial class RandomSync
{
    private const double TwoTo31 = 1L << 31;

    private static readonly Lock syncRoot = new();
    internal static Random? _randomSharedInstance;

    [ThreadStatic]
    private static Random? apart;

    public static Random randomSharedInstance
    {
        get
        {
            if (apart != null)
                return apart;

            if (_randomSharedInstance == null)
            {
                lock (syncRoot)
#pragma warning disable RS0030 // the one generator without a seed
                    _randomSharedInstance ??= new Random();
#pragma warning restore RS0030
            }

            return _randomSharedInstance;
        }
    }

    /// <summary>From 0 to 2147483646.</summary>
    public static int CCRANDOM => randomSharedInstance.Next();

    /// <summary>From 0 to 1, both included: the largest draws are rounded up to 1.</summary>
    public static float CCRANDOM_0_1 => CCRANDOM_0_1ByRandom(randomSharedInstance);

    /// <summary>From -1 to 1, both included.</summary>
    public static float CCRANDOM_MINUS1_1 => (float)(CCRANDOM / (TwoTo31 / 2)) - 1;

    /// <summary>
    /// Draws with another generator on another thread, such as the server's: the game's one is not thread-safe, and its sequence must not
    /// change.
    /// </summary>
    public static T DrawApart<T>(Random generator, Func<T> draw)
    {
        apart = generator;
        try
        {
            return draw();
        }
        finally
        {
            apart = null;
        }
    }

    /// <summary>Uses the caller's generator, for sequences that must be repeatable.</summary>
    public static float CCRANDOM_0_1ByRandom(Random r) => (float)(r.Next() / TwoTo31);
}
