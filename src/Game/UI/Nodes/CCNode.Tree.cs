namespace Game.UI;

/// <summary>The children of a node; adding, removing and recycling.</summary>
public partial class CCNode
{
    private readonly ExtendList<CCNode> _children = [];
    private CCNode? _parent;

    /// <summary>Setting it adds the node to the parent's linked list but not to its children; use addChild for that.</summary>
    public INode? parent
    {
        get => _parent;
        set
        {
            removeSortingList();
            _parent = (CCNode?)value;
            addSortingList();
        }
    }

    public bool parentExist => _parent != null;

    /// <summary>A snapshot in z order: children may be added and removed while it is enumerated.</summary>
    public INode[] childrenArray => _children.ToArray;

    /// <summary>Number of all descendants.</summary>
    public int childrenCount
    {
        get
        {
            var count = _children.Count;
            foreach (var child in _children.list)
                count += child.childrenCount;
            return count;
        }
    }

    public void addChild(INode child) => addChild(child, zLayer, child.zOrder, child.title);

    public void addChild(INode child, int z) => addChild(child, zLayer, z, child.title);

    public void addChild(INode child, string layer, int z) => addChild(child, layer, z, child.title);

    public void addChild(INode child, int z, string? name) => addChild(child, zLayer, z, name);

    /// <param name="layer">One of <see cref="SortingLayer"/>.</param>
    /// <param name="z">Children with a lower one come first; equal ones in the order in which they are added.</param>
    public void addChild(INode child, string layer, int z, string? name)
    {
        var node = (CCNode)child;
        if (!CanCarry(node))
        {
            Log.Error($"'{node.go.Name}' can't be put on '{go.Name}': one of them is gone, or they would carry each other");
            return;
        }

        node.tf.SetParent(tf, node.setParentByStayWorldPosition);
        if (node._parent is { } former)
        {
            node.parent = null;
            former.ForgetLost();
        }

        node.title = name;
        node.zLayer = layer;
        node.zOrder = z;
        node.parent = this;
        node.layer = this.layer;
        var at = _children.Count;
        while (at > 0 && _children[at - 1]._zOrder > z)
            at--;
        _children.Insert(at, node);
        node.handleVisibleChanged();
        node.onEnter();
        node.onEnterTransitionDidFinish();
    }

    public virtual void removeFromParent() => removeFromParentAndCleanup(true);

    /// <param name="cleanup">Recycles it with its descendants; otherwise it can be added elsewhere.</param>
    public void removeFromParentAndCleanup(bool cleanup)
    {
        if (_parent != null)
        {
            _parent.removeChild(this, cleanup);
            return;
        }

        removeAllChildrenWithCleanup(true);
        remove();
    }

    public void removeChild(INode? child) => removeChild(child, true);

    public void removeChild(INode? child, bool cleanup)
    {
        if (child != null)
            detachChild(child, cleanup);
    }

    public void removeChildByName(string name) => removeChildByName(name, true);

    public void removeChildByName(string name, bool cleanup)
    {
        if (getChild(name) is { } child)
            detachChild(child, cleanup);
        else
            Log.Info("removeChildByName: child not found!");
    }

    public void removeAllChildren() => removeAllChildrenWithCleanup(true);

    public void removeAllChildrenWithCleanup(bool cleanup)
    {
        foreach (var child in _children.ToArray)
            LetGo(child, cleanup);
        ForgetLost();
    }

    public void detachChild(INode child, bool doCleanup)
    {
        LetGo((CCNode)child, doCleanup);
        ForgetLost();
    }

    /// <summary>Recycles the node with its descendants.</summary>
    public void cleanup()
    {
        foreach (var child in _children.ToArray)
            child.cleanup();
        ForgetLost();
        parent = null;
        remove();
    }

    /// <summary>Recycles the node alone. A second call does nothing until the recycler has provided it again.</summary>
    public void remove()
    {
        if (_removeOver)
            return;

        _removeOver = true;
        Reset();
        if (Destroyed)
            return;

        if (!destoryNow && Recycler.Current is { } recycler)
            recycler.Despawn(go);
        else
            go.Destroy();
    }

    /// <summary>The first node of that name in the tree from here on down, this node included unless it is the root.</summary>
    public INode? getChildByName(string name, INode root) => getChildByHash(HashOf(name), root);

    public INode? getChildByHash(int nameHashCode, INode root)
    {
        if (this != root && _title != null && titleHashCode == nameHashCode)
            return this;

        foreach (var child in _children.list)
        {
            if (child.getChildByHash(nameHashCode, root) is { } found)
                return found;
        }

        return null;
    }

    public INode? getChild(string name, bool isRecursive = false) => getChild(HashOf(name), isRecursive);

    public INode? getChild(int nameHashCode, bool isRecursive)
    {
        if (isRecursive)
            return getChildByHash(nameHashCode, this);

        foreach (var child in _children.list)
        {
            if (child._title != null && child.titleHashCode == nameHashCode)
                return child;
        }

        return null;
    }

    public virtual void onEnter()
    {
        foreach (var child in _children.ToArray)
            child.onEnter();
    }

    public virtual void onEnterTransitionDidFinish()
    {
        foreach (var child in _children.ToArray)
            child.onEnterTransitionDidFinish();
    }

    public virtual void onExitTransitionDidStart()
    {
        foreach (var child in _children.ToArray)
            child.onExitTransitionDidStart();
    }

    public virtual void onExit()
    {
        foreach (var child in _children.ToArray)
            child.onExit();
    }

    /// <summary>Whether it has been returned to the recycler, or destroyed.</summary>
    protected bool IsRemoved => _removeOver;

    /// <summary>Resets the values that the next user relies on.</summary>
    protected virtual void Reset()
    {
        title = null;
        alpha = 1;
        visible = true;
        render?.Enabled = true;
        INodeAction.stopAllActions(this);
    }

    private static void LetGo(CCNode child, bool cleanup)
    {
        child.onExitTransitionDidStart();
        child.onExit();
        if (cleanup)
            child.cleanup();
        child.parent = null;
    }

    private bool CanCarry(CCNode node)
    {
        var top = this;
        while (top != node && top._parent != null)
            top = top._parent;
        if (top == node || Destroyed || node.Destroyed)
            return false;

        // A node without a parent is still attached to its old parent's object. It must be detached before it can be a parent of that one.
        for (var above = top.tf.Parent; above != null; above = above.Parent)
        {
            if (above == node.tf)
            {
                top.tf.SetParent(null, keepWorld: true);
                break;
            }
        }

        return true;
    }

    private void ForgetLost()
    {
        for (var i = _children.Count - 1; i >= 0; i--)
        {
            if (_children[i]._parent != this)
                _children.RemoveAt(i);
        }
    }
}
