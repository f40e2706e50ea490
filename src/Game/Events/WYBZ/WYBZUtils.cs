/*
 * Keeps the pass handlers in one dictionary, created empty when first read.
 */
namespace Game.Events;

public static class WYBZUtils
{
    private static PerRun<Dictionary<string, IWYBZDataHandler>> handlers;

    /// <summary>The passes by module.</summary>
    public static Dictionary<string, IWYBZDataHandler> dataHandlerDict => handlers.Value ??= [];
}
