namespace Game.Battle;

/// <summary>Which layers of damage over time hurt.</summary>
public static class DotLayerType
{
    /// <summary>Only the oldest layer hurts, with more damage for each other one.</summary>
    public const string First = "first";

    /// <summary>Each layer hurts by itself.</summary>
    public const string All = "all";
}
