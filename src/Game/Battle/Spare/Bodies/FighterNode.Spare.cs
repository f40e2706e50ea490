/*
 * Looks up the points named shoot and shoot1 on sa for a given target.
 */
namespace Game.Battle;

partial class FighterNode
{
    public Vector2 getShootPos(UIObject target) => sa.PointOf("shoot", target);

    public Vector2 getShoot1Pos(INode targetNode) => sa.PointOf("shoot1", targetNode);

    public Vector2 getShoot1Pos(UIObject target) => sa.PointOf("shoot1", target);
}
