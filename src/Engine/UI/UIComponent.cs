using System.Numerics;

namespace Engine.UI;

/// <summary>An object with children, created from an item of a package or by code.</summary>
public partial class UIComponent : UIObject
{
    private UIObject[] children = [];
    private int childCount;
    private bool childrenAreShared;

    /// <summary>All children in drawing order, the lowest first. They may be added and removed while this is enumerated.</summary>
    public ChildList Children
    {
        get
        {
            childrenAreShared = true;
            return new ChildList(children, childCount);
        }
    }

    public int ChildCount => childCount;

    /// <summary>Whether the whole rectangle catches touches, not only the children.</summary>
    public bool Opaque { get; set; } = true;

    /// <summary>Origin of the children's space in this object's space: scrolling changes it.</summary>
    internal virtual Vector2 ContentOffset => Scroll?.Offset ?? Vector2.Zero;

    internal ReadOnlySpan<UIObject> AllChildren => children.AsSpan(0, childCount);

    /// <summary>Adds a child on top of the others. A child of another parent is removed from there first.</summary>
    public UIObject AddChild(UIObject child) => AddChildAt(child, childCount);

    public virtual UIObject AddChildAt(UIObject child, int index)
    {
        if (child == this || child.IsDisposed || IsDisposed || IsInside(child))
        {
            Log.Error($"{child} can't become a child of {this}");
            return child;
        }

        if (child.Parent == this)
        {
            SetChildIndex(child, index);
            return child;
        }

        child.RemoveFromParent();
        index = Math.Clamp(index, 0, childCount);
        Insert(child, index);
        child.Parent = this;
        SortChildAt(index);
        ChildrenChanged();
        child.SetOnRoot(OnRoot);
        return child;
    }

    /// <summary>Removes a child and disposes it if asked. "Removed from the root" is raised before that.</summary>
    public virtual void RemoveChild(UIObject child, bool dispose = false)
    {
        var index = GetChildIndex(child);
        if (index < 0)
            return;

        TakeOut(index);
        child.Group?.Forget(child);
        child.Parent = null;
        ChildrenChanged();
        child.SetOnRoot(false);
        if (dispose)
            child.Dispose();
    }

    public void RemoveChildren(bool dispose = false)
    {
        foreach (var child in Children)
            RemoveChild(child, dispose);
    }

    public UIObject GetChildAt(int index) =>
        index >= 0 && index < childCount
            ? children[index]
            : throw new ArgumentOutOfRangeException(nameof(index), $"{this} has {childCount} children");

    /// <summary>-1 if it is no child of this object.</summary>
    public int GetChildIndex(UIObject child)
    {
        for (var i = 0; child.Parent == this && i < childCount; i++)
        {
            if (children[i] == child)
                return i;
        }

        return -1;
    }

    /// <summary>Moves a child in the drawing order. Children with a sorting order stay above the others.</summary>
    public void SetChildIndex(UIObject child, int index)
    {
        var old = GetChildIndex(child);
        index = Math.Clamp(index, 0, childCount - 1);
        if (old < 0 || old == index)
            return;

        TakeOut(old);
        Insert(child, index);
        SortChildAt(index);
        ChildrenChanged();
    }

    /// <summary>The first direct child of that name.</summary>
    public UIObject? GetChild(string name)
    {
        foreach (var child in AllChildren)
        {
            if (child.Name == name)
                return child;
        }

        return null;
    }

    /// <summary>Null also for a child of another type.</summary>
    public T? GetChild<T>(string name) where T : class => GetChild(name) as T;

    /// <summary>Moves a child to the position of its sorting order, above others of the same.</summary>
    internal void SortChild(UIObject child)
    {
        if (GetChildIndex(child) is >= 0 and var index)
            SortChildAt(index);
    }

    private void SortChildAt(int index)
    {
        var child = children[index];
        var target = index;
        while (target > 0 && children[target - 1].SortingOrder > child.SortingOrder)
            target--;
        while (target < childCount - 1 && children[target + 1].SortingOrder < child.SortingOrder)
            target++;
        if (target == index)
            return;

        TakeOut(index);
        Insert(child, target);
        ChildrenChanged();
    }

    internal override void SetOnRoot(bool now)
    {
        if (OnRoot == now)
            return;

        base.SetOnRoot(now);
        foreach (var child in Children)
        {
            if (child.Parent == this)
                child.SetOnRoot(OnRoot);
        }

        if (OnRoot == now)
            TransitionsOnRoot(now);
    }

    /// <summary>Called when a child was added, removed or moved in the order.</summary>
    private protected virtual void ChildrenChanged()
    {
        if (!IsBuilding)
            Scroll?.ContentChanged();
    }

    private protected override void DisposeContent()
    {
        foreach (var child in Children)
            child.Dispose();
        DisposeParts();
        base.DisposeContent();
    }

    private bool IsInside(UIObject other)
    {
        for (UIObject? each = this; each != null; each = each.Parent)
        {
            if (each == other)
                return true;
        }

        return false;
    }

    private void Insert(UIObject child, int index)
    {
        MakeOwn(childCount + 1);
        Array.Copy(children, index, children, index + 1, childCount - index);
        children[index] = child;
        childCount++;
    }

    private void TakeOut(int index)
    {
        MakeOwn(childCount);
        childCount--;
        Array.Copy(children, index + 1, children, index, childCount - index);
        children[childCount] = null!;
    }

    /// <summary>Copies the array before a change if it is too small or still being enumerated.</summary>
    private void MakeOwn(int room)
    {
        if (!childrenAreShared && room <= children.Length)
            return;

        var copy = new UIObject[room <= children.Length ? children.Length : Math.Max(4, room + room / 2)];
        Array.Copy(children, copy, childCount);
        children = copy;
        childrenAreShared = false;
    }
}
