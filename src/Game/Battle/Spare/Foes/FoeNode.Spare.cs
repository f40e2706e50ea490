/*
 * Finds named points of the foe's figure, expressed for a given target node or UI object. The
 * names are fixed here, so the figure has to contain them.
 */
namespace Game.Battle;

partial class FoeNode
{
    public Vector2 getBodyPos(INode targetNode) => sa.PointOf("center", targetNode);

    public Vector2 getBodyPos(UIObject target) => sa.PointOf("center", target);

    public Vector2 getBody1Pos(INode targetNode) => sa.PointOf("body1", targetNode);

    public Vector2 getFootPos(UIObject target) => sa.PointOf("foot", target);

    public Vector2 getDaodiYunPos(INode targetNode) => sa.PointOf("yun", targetNode);

    public Vector2 getJiuhuPos(INode targetNode) => sa.PointOf("jiuhuALL", targetNode);
}
