using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>An object with children, built from an item of a package or put together by code.</summary>
public partial class UIComponent : UIObject
{
    private UIObject[] children = [];
    private int childCount;
    private bool childrenAreShared;

    /// <summary>All children in drawing order, the lowest first. Safe to walk through while children come and go.</summary>
    public ChildList Children
    {
        get
        {
            childrenAreShared = true;
            return new ChildList(children, childCount);
        }
    }

    public int ChildCount => childCount;

    /// <summary>The whole rectangle catches touches, not only the children.</summary>
    public bool Opaque { get; set; } = true;

    /// <summary>Where the children's space begins in this one's: scrolling moves it.</summary>
    internal virtual Vector2 ContentOffset => Scroll?.Offset ?? Vector2.Zero;

    internal ReadOnlySpan<UIObject> AllChildren => children.AsSpan(0, childCount);

    /// <summary>Puts it on top. A child of another parent is taken from there first; an own child comes to the top.</summary>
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

    /// <summary>Takes a child off and ends it if asked. "Removed from the root" is raised before it ends.</summary>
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

    public void RemoveChildAt(int index, bool dispose = false) => RemoveChild(GetChildAt(index), dispose);

    public void RemoveChildren(bool dispose = false)
    {
        foreach (var child in Children)
            RemoveChild(child, dispose);
    }

    public UIObject GetChildAt(int index) =>
        index >= 0 && index < childCount
            ? children[index]
            : throw new ArgumentOutOfRangeException(nameof(index), $"{this} has {childCount} children");

    /// <summary>-1 if it is none of the children.</summary>
    public int GetChildIndex(UIObject child)
    {
        for (var i = 0; child.Parent == this && i < childCount; i++)
        {
            if (children[i] == child)
                return i;
        }

        return -1;
    }

    /// <summary>Moves a child in the order of drawing. Children with a sorting order stay above the others.</summary>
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

    /// <summary>None for a child of another kind as well.</summary>
    public T? GetChild<T>(string name) where T : class => GetChild(name) as T;

    /// <summary>Puts a child where its sorting order belongs, above others of the same.</summary>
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

    /// <summary>A child came, went or changed its place in the order.</summary>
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

    /// <summary>Whoever walks through the children keeps the array that he was given.</summary>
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
