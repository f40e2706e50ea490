namespace Game.Battle;

/// <summary>Where the named points of a figure are.</summary>
internal static class FigurePoints
{
    /// <summary>In the space of another node.</summary>
    public static Vector2 PointOf(this SkeletonAnimation? sa, string bone, INode targetNode) =>
        sa?.getBonePosition(targetNode, bone) ?? Vector2.Zero;

    /// <summary>In the space of a screen element.</summary>
    public static Vector2 PointOf(this SkeletonAnimation? sa, string bone, UIObject target) =>
        sa?.getBonePosition(target, bone) ?? Vector2.Zero;
}
