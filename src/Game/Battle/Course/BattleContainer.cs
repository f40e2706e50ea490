/*
 * Holds the ten layers among which a battle's nodes are divided. The method initialize creates
 * them through createNodeByIndex, with indices rising from 2 to 11 in the order of the properties.
 * Until it has run, the properties are null in spite of their types.
 */
namespace Game.Battle;

/// <summary>The layers of a battle, from the lowest to the highest.</summary>
public sealed class BattleContainer : CCNode
{
    /// <summary>The room, its edge and the moving background.</summary>
    public CCNode bgNode { get; private set; } = null!;

    /// <summary>Warnings on the ground.</summary>
    public CCNode bgEffectNode { get; private set; } = null!;

    /// <summary>Effects below the units.</summary>
    public CCNode downEffectNode { get; private set; } = null!;

    public CCNode foeNode { get; private set; } = null!;

    public CCNode npcNode { get; private set; } = null!;

    public CCNode heroNode { get; private set; } = null!;

    public CCNode bulletNode { get; private set; } = null!;

    /// <summary>Effects above the units.</summary>
    public CCNode effectNode { get; private set; } = null!;

    public CCNode fgNode { get; private set; } = null!;

    public CCNode uiNode { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        bgNode = createNodeByIndex(2, "BgNode");
        bgEffectNode = createNodeByIndex(3, "BgEffectNode");
        downEffectNode = createNodeByIndex(4, "DownEffectNode");
        foeNode = createNodeByIndex(5, "FoeNode");
        npcNode = createNodeByIndex(6, "NpcNode");
        heroNode = createNodeByIndex(7, "HeroNode");
        bulletNode = createNodeByIndex(8, "BulletNode");
        effectNode = createNodeByIndex(9, "EffectNode");
        fgNode = createNodeByIndex(10, "FgNode");
        uiNode = createNodeByIndex(11, "UINode");
    }

    /// <summary>
    /// Makes an empty layer of the design size and adds it as a child under the given index and
    /// name. The index decides which layer lies above another: effectNode with 9 covers bulletNode
    /// with 8.
    /// </summary>
    public CCNode createNodeByIndex(int index, string name)
    {
        var layer = node<CCNode>();
        addChild(layer, index, name);
        layer.size = BattleUtils.Instance.designSize;
        return layer;
    }
}
