/*
 * Walks from a node up through its parents, adding up rotations and multiplying scales, with the
 * node's own value included. A null node gives the neutral value, 0 for rotation and 1 for scale.
 */
namespace Game.UI;

/// <summary>Values of a node combined with those of its parents.</summary>
public static class INodeConvert
{
    /// <summary>
    /// The sum is not wrapped to one turn: 200 under a parent with 200 gives 400.
    /// </summary>
    public static float globalRotation(INode? node)
    {
        var sum = 0f;
        for (; node != null; node = node.parent)
            sum += node.rotation;
        return sum;
    }

    public static float globalScale(INode? node) => Product(node, static node => node.scale);

    public static float globalScaleX(INode? node) => Product(node, static node => node.scaleX);

    public static float globalScaleY(INode? node) => Product(node, static node => node.scaleY);

    private static float Product(INode? node, Func<INode, float> of)
    {
        var product = 1f;
        for (; node != null; node = node.parent)
            product *= of(node);
        return product;
    }
}
