namespace Game.UI;

public static class INodeChild
{
    /// <summary>Takes down a node that somebody keeps, if it still exists, and forgets it.</summary>
    public static void removeFromParent<T>(ref T? node) where T : class, INode
    {
        if (node.IsAlive())
            node.removeFromParent();
        node = null;
    }
}
