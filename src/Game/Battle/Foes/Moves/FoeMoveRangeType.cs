namespace Game.Battle;

/// <summary>In which order a foe takes the distances of its configuration: as listed, or the nearest one first.</summary>
public static class FoeMoveRangeType
{
    public const string seq = "seq";
    public const string near = "near";
}
