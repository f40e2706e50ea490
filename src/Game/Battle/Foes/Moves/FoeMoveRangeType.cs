namespace Game.Battle;

/// <summary>Who of a group keeps which distance.</summary>
public static class FoeMoveRangeType
{
    public const string seq = "seq";
    public const string near = "near";
}
