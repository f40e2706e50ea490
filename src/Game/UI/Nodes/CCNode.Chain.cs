namespace Game.UI;

/// <summary>
/// A linked list through the whole tree: each node, then its descendants, in z order. Code that visits every node of a
/// battle follows <see cref="next"/> from the root, without recursion.
/// </summary>
public partial class CCNode
{
    private CCNode? _prev;
    private CCNode? _next;

    /// <summary>The last node of this node's subtree in the list.</summary>
    private CCNode _last;

    public CCNode() => _last = this;

    public INode? prev => _prev;

    public INode? next => _next;

    /// <param name="first">This node.</param>
    /// <param name="last">Its last descendant, or this node.</param>
    public void getSortingList(out INode first, out INode last) => (first, last) = (this, _last);

    /// <summary>Removes the node with its descendants from its parent's list. They keep a list of their own.</summary>
    public void removeSortingList()
    {
        if (_parent == null)
            return;

        var (before, after) = (_prev!, _last._next);
        for (var above = _parent; above != null && above._last == _last; above = above._parent)
            above._last = before;
        before._next = after;
        after?._prev = before;
        _prev = _last._next = null;
    }

    /// <summary>Inserts it again, behind siblings of the same or a lower z order.</summary>
    public void addSortingList()
    {
        if (_parent == null)
            return;

        var before = _parent;
        foreach (var child in _parent._children.list)
        {
            if (child == this || child._parent != _parent)
                continue;

            if (child._zOrder > _zOrder)
                break;

            before = child._last;
        }

        var after = before._next;
        for (var above = _parent; above != null && above._last == before; above = above._parent)
            above._last = _last;
        before._next = this;
        _prev = before;
        _last._next = after;
        after?._prev = _last;
    }

    public virtual void updateSortingList(ref int sortingOrder)
    {
        render?.SortingOrder = sortingOrder++;
    }
}
