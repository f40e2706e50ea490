namespace Game.UI;

public static class INodeChild
{
    /// <summary>Removes a node if it still exists, and sets the reference to null.</summary>
    public static void removeFromParent<T>(ref T? node) where T : class, INode
    {
        if (node.IsAlive())
            node.removeFromParent();
        node = null;
    }
}
