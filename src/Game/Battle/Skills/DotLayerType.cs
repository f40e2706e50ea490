namespace Game.Battle;

/// <summary>Which layers of a lasting damage hurt.</summary>
public static class DotLayerType
{
    /// <summary>The oldest, harder for each other one.</summary>
    public const string First = "first";

    /// <summary>Each by itself.</summary>
    public const string All = "all";
}
