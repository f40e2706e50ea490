using CommonUI;

namespace EducationUI;

/// <summary>
/// Pools of small elements that appear by the dozen, such as the numbers over units. An element that was popped must be pushed back; it is
/// hidden then and reused as it was left.
/// </summary>
public partial class EducationNode
{
    public const int maxGlobCount = 8;

    private readonly ObjectPool _gObjectStacks = new();

    /// <summary>Number of flying lights.</summary>
    public int globCount { get; private set; }

    /// <summary>The pool for the contents of reward cells.</summary>
    internal ObjectPool ContentNodePool { get; } = new();

    /// <summary>Scale and opacity are reset, though its last text may have faded.</summary>
    public UnitTextNode? popUnitTextNode()
    {
        var node = popGObject<UnitTextNode>(GObjectStack.UnitTextNodeId);
        node?.Alpha = 1;
        node?.Scale = Vector2.One;
        return node;
    }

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

    public FoeRageCountNode? popFoeRageCountNode() => popGObject<FoeRageCountNode>(GObjectStack.FoeRageCountNodeId);

    public void pushFoeRageCountNode(FoeRageCountNode? node) => pushGObject(node, GObjectStack.FoeRageCountNodeId);

    public ItemNode? popItemNode() => popGObject<ItemNode>(GObjectStack.ItemNodeId);

    public void pushItemNode(ItemNode? node) => pushGObject(node, GObjectStack.ItemNodeId);

    public PvpUnitScoreTextNode? popPvpUnitScoreTextNode() =>
        popGObject<PvpUnitScoreTextNode>(GObjectStack.PvpUnitScoreTextNodeId);

    public void pushPvpUnitScoreTextNode(PvpUnitScoreTextNode? node) => pushGObject(node, GObjectStack.PvpUnitScoreTextNodeId);

    public HDTrialUnitScoreTextNode? popHDTrialUnitScoreTextNode() =>
        popGObject<HDTrialUnitScoreTextNode>(GObjectStack.HDTrialUnitScoreTextNodeId);

    public void pushHDTrialUnitScoreTextNode(HDTrialUnitScoreTextNode? node) =>
        pushGObject(node, GObjectStack.HDTrialUnitScoreTextNodeId);

    public UnitItemNode? popUnitItemNode() => popGObject<UnitItemNode>(GObjectStack.UnitItemNodeId);

    public void pushUnitItemNode(UnitItemNode? node)
    {
        node?.Scale = Vector2.One;
        pushGObject(node, GObjectStack.UnitItemNodeId);
    }

    /// <summary>Null while <see cref="maxGlobCount"/> lights are flying.</summary>
    public LightGlobNode? popLightGlobNode()
    {
        if (globCount >= maxGlobCount)
            return null;

        globCount++;
        return popGObject<LightGlobNode>(GObjectStack.LightGlobNodeId);
    }

    public void pushLightGlobNode(LightGlobNode? node)
    {
        globCount = Math.Max(0, globCount - 1);
        pushGObject(node, GObjectStack.LightGlobNodeId);
    }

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

    private void startStack() => Scope.EverySecond(() =>
    {
        _gObjectStacks.FreeSpare();
        ContentNodePool.FreeSpare();
    });

    private void stopStack()
    {
        _gObjectStacks.Clear();
        ContentNodePool.Clear();
    }
}
