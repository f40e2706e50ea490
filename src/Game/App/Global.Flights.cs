using CommonUI;

namespace Game.App;

/// <summary>The layer over every screen on which rewards fly to their counters.</summary>
public sealed partial class Global
{
    public LocusAnimationNode? locusNode { get; private set; }

    /// <summary>Creates the layer on which rewards fly to their counters.</summary>
    public void CreateLocusAnimationNode()
    {
        if (locusNode is { IsDisposed: false })
            return;

        locusNode = LocusAnimationNode.CreateInstance();
        if (locusNode == null)
            return;

        UIRoot.Instance.AddChild(locusNode);
        locusNode.SortingOrder = locusAnimationOrder;
        locusNode.Size = FreeArea.Size;
        locusNode.Position = FreeArea.Position;
    }

    /// <summary>Makes the icon of an object fly along a drawn curve.</summary>
    /// <param name="random">Chooses a random curve; otherwise they are used in turn.</param>
    /// <param name="locusName">The figure that contains the curves.</param>
    public ObjectLocusNode? SetLocusAnimation(
        Vector2 startPos, Vector2 endPos, ObjectConfig objectConfig, bool pivotAsAnchor, bool random, float scale = 1, string? locusName = null) =>
        locusNode?.CreateObjectNode(startPos, objectConfig, pivotAsAnchor, scale) is { } icon
            ? locusNode.CreateObjectLocusNode(icon, startPos, endPos, random, locusName)
            : null;

    /// <summary>Lets the amounts rise from that position, one after the other, over a burst.</summary>
    public void CollectObjectsAnimation(List<ObjectKeyCount> products, Vector2 startPos, Vector2 size, bool isAdd = true, float scale = 1)
    {
        if (locusNode == null || products.Count == 0)
            return;

        foreach (var (index, product) in products.Index())
            locusNode.CreateIncomeCountNode(product, index, startPos, isAdd, scale);
        locusNode.CreateEffectPoolNode(startPos, size, scale);
    }
}
