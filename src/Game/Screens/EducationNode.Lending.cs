using Engine.UI;
using Game.Screens;

namespace EducationUI;

/// <summary>
/// Lends out small elements that come and go by the dozen, such as the numbers over units. Whoever pops one pushes it back; it is
/// hidden then and comes out again as it was left.
/// </summary>
// TODO: main screen - the other kinds of GObjectStack
public partial class EducationNode
{
    private readonly ObjectPool _gObjectStacks = new();

    public UnitTextNode? popUnitTextNode() => popGObject<UnitTextNode>(GObjectStack.UnitTextNodeId);

    public void pushUnitTextNode(UnitTextNode? node) => pushGObject(node, GObjectStack.UnitTextNodeId);

    public UnitNameNode? popUnitNameNode() => popGObject<UnitNameNode>(GObjectStack.UnitNameNodeId);

    public void pushUnitNameNode(UnitNameNode? node) => pushGObject(node, GObjectStack.UnitNameNodeId);

    public UnitSignNode? popUnitSignNode() => popGObject<UnitSignNode>(GObjectStack.UnitSignNodeId);

    public void pushUnitSignNode(UnitSignNode? node) => pushGObject(node, GObjectStack.UnitSignNodeId);

    public UnitDotNode? popUnitDotNode() => popGObject<UnitDotNode>(GObjectStack.UnitDotNodeId);

    public void pushUnitDotNode(UnitDotNode? node) => pushGObject(node, GObjectStack.UnitDotNodeId);

    public UnitSaNode? popUnitSaNode() => popGObject<UnitSaNode>(GObjectStack.UnitSaNodeId);

    public void pushUnitSaNode(UnitSaNode? node) => pushGObject(node, GObjectStack.UnitSaNodeId);

    public EnemyHealthNode? popEnemyHealthNode() => popGObject<EnemyHealthNode>(GObjectStack.EnemyHealthNodeId);

    public void pushEnemyHealthNode(EnemyHealthNode? node) => pushGObject(node, GObjectStack.EnemyHealthNodeId);

    public ShieldCountNode? popShieldCountNode() => popGObject<ShieldCountNode>(GObjectStack.ShieldCountNodeId);

    public void pushShieldCountNode(ShieldCountNode? node) => pushGObject(node, GObjectStack.ShieldCountNodeId);

    public HeroHealthNode? popHeroHealthNode() => popGObject<HeroHealthNode>(GObjectStack.HeroHealthNodeId);

    public void pushHeroHealthNode(HeroHealthNode? node) => pushGObject(node, GObjectStack.HeroHealthNodeId);

    /// <param name="index">One of <see cref="GObjectStack"/>.</param>
    public T? popGObject<T>(int index) where T : UIObject
    {
        if (_gObjectStacks.Get(GObjectStack.Urls[index]) is not { } node)
            return null;

        node.Visible = true;
        return node as T;
    }

    public void pushGObject(UIObject? node, int index)
    {
        if (node == null)
            return;

        node.Visible = false;
        _gObjectStacks.Return(node);
    }
}
