namespace Game.Battle;

/// <summary>The node of a hero or foe, with his figure. Its named bones tell where he is hit, shoots, and has his head.</summary>
public abstract partial class FighterNode : UnitContactNode
{
    public SkeletonAnimation? sa { get; protected set; }

    public Vector2 getShootPos(INode targetNode) => sa.PointOf("shoot", targetNode);

    public Vector2 getHurtPos(INode targetNode) => sa.PointOf("hurt", targetNode);

    public Vector2 getHurtPos(UIObject target) => sa.PointOf("hurt", target);

    public Vector2 getHeadPos(INode targetNode) => sa.PointOf("top", targetNode);

    public Vector2 getHeadPos(UIObject target) => sa.PointOf("top", target);
}
