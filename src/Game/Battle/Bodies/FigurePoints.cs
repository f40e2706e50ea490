namespace Game.Battle;

/// <summary>The places of a figure's named bones.</summary>
internal static class FigurePoints
{
    /// <summary>The bone's place in the space of another node.</summary>
    public static Vector2 PointOf(this SkeletonAnimation? sa, string bone, INode targetNode) =>
        sa?.getBonePosition(targetNode, bone) ?? Vector2.Zero;

    /// <summary>The bone's place in the space of a screen element.</summary>
    public static Vector2 PointOf(this SkeletonAnimation? sa, string bone, UIObject target) =>
        sa?.getBonePosition(target, bone) ?? Vector2.Zero;
}
