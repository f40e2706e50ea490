namespace Game.Events;

public static class WYBZUtils
{
    /// <summary>The passes by module.</summary>
    public static Dictionary<string, IWYBZDataHandler> dataHandlerDict { get; } = [];
}
