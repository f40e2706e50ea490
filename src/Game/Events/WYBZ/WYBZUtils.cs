using Game.Data;

namespace Game.Events.WYBZ;

public static class WYBZUtils
{
    /// <summary>The passes by module.</summary>
    public static Dictionary<string, IWYBZDataHandler> dataHandlerDict { get; } = [];
}
