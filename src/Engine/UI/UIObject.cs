using System.Numerics;
using Engine.Drawing;
using Engine.Scenes;

namespace Engine.UI;

/// <summary>
/// Anything on a screen. Sizes and places are in units of the 1500 x 2668 screen, from the upper left corner, y down.
/// </summary>
public partial class UIObject : IMortal, IDisposable
{
    private UIEvent? clicked, touchBegan, touchMoved, touchEnded, addedToRoot, removedFromRoot, moved, resized;
    private float alpha = 1;
    private bool visible = true;
    private bool shownByPages = true;
    private bool touchable = true;
    private bool greyed;
    private int sortingOrder;
    private Blend blend;
    private Scope? scope;

    /// <summary>Raised for everything that ends, so that tweens on it can end too.</summary>
    public static event Action<UIObject>? Disposing;

    /// <summary>Its name within the parent. Several may share one; a search finds the first.</summary>
    public string Name { get; set; } = "";

    /// <summary>Address of the package item that it was built from.</summary>
    public string? Url { get; internal set; }

    public UIComponent? Parent { get; internal set; }

    /// <summary>True while its line of parents ends at the root, visible or not.</summary>
    public bool OnRoot { get; private set; }

    /// <summary>True while it is on the root and nothing hides it or a parent. Something else may lie over it.</summary>
    public bool IsInView => OnRoot && IsShown && Parent is not { IsInView: false };

    public bool IsDisposed { get; private set; }

    bool IMortal.Destroyed => IsDisposed;

    /// <summary>Free for whoever uses this object.</summary>
    public object? Data { get; set; }

    /// <summary>What it listens to. All of it is taken back when it ends, or when a list puts it away.</summary>
    public Scope Scope
    {
        get
        {
            scope ??= new Scope();
            if (IsDisposed)
                scope.Dispose();
            return scope;
        }
    }

    /// <summary>Tweens that move it keep it on whole units.</summary>
    public bool PixelSnapping { get; set; }

    /// <summary>Multiplies down the tree. Clear objects still take touches.</summary>
    public float Alpha
    {
        get => alpha;
        set
        {
            if (alpha == value || IsDisposed)
                return;

            alpha = value;
            Record(Layouts.LayoutProperty.Alpha);
        }
    }

    /// <summary>The owner's wish. Pages may hide it all the same.</summary>
    public virtual bool Visible
    {
        get => visible;
        set
        {
            if (visible == value || IsDisposed)
                return;

            visible = value;
            VisibilityChanged();
        }
    }

    /// <summary>False lets touches pass through it and everything in it, to whatever lies beneath.</summary>
    public bool Touchable
    {
        get => touchable;
        set
        {
            if (touchable == value || IsDisposed)
                return;

            touchable = value;
            Record(Layouts.LayoutProperty.Touchable);
        }
    }

    /// <summary>Drawn without colour. It still answers to taps, to tell the player why not.</summary>
    public bool Greyed
    {
        get => greyed;
        set
        {
            if (greyed == value || IsDisposed)
                return;

            greyed = value;
            Record(Layouts.LayoutProperty.Greyed);
            GreyedChanged();
        }
    }

    /// <summary>Children of an order above 0 lie over all others of the same parent, the highest on top.</summary>
    public int SortingOrder
    {
        get => sortingOrder;
        set
        {
            if (sortingOrder == value || IsDisposed)
                return;

            sortingOrder = value;
            Parent?.SortChild(this);
        }
    }

    /// <summary>For children of the root: those above 0 are drawn after everything else, whatever their place among the windows.</summary>
    public int DrawLayer { get; set; }

    public Blend Blend
    {
        get => blend;
        set => blend = value;
    }

    /// <summary>From -1, all black, over 0, as it was drawn, to 1, all white. Costs a picture of its own: not for hundreds.</summary>
    public float Brightness { get; set; }

    /// <summary>The mouse rests on it, and it can be tapped.</summary>
    internal bool IsHovered { get; set; }

    /// <summary>The text of a text field, or of the part <c>title</c> of a button or label.</summary>
    public virtual string Text
    {
        get => "";
        set { }
    }

    /// <summary>The address that a loader shows, or the part <c>icon</c> of a button or label.</summary>
    public virtual string Icon
    {
        get => "";
        set { }
    }

    public UIEvent Clicked => clicked ??= new UIEvent(this, nameof(Clicked));

    public UIEvent TouchBegan => touchBegan ??= new UIEvent(this, nameof(TouchBegan));

    public UIEvent TouchMoved => touchMoved ??= new UIEvent(this, nameof(TouchMoved));

    public UIEvent TouchEnded => touchEnded ??= new UIEvent(this, nameof(TouchEnded));

    public UIEvent AddedToRoot => addedToRoot ??= new UIEvent(this, nameof(AddedToRoot));

    public UIEvent RemovedFromRoot => removedFromRoot ??= new UIEvent(this, nameof(RemovedFromRoot));

    public UIEvent Moved => moved ??= new UIEvent(this, nameof(Moved));

    public UIEvent Resized => resized ??= new UIEvent(this, nameof(Resized));

    /// <summary>The group that it belongs to in its layout.</summary>
    public Group? Group { get; internal set; }

    /// <summary>True if neither its owner nor a page nor its group hides it. Its parents may.</summary>
    internal bool IsShown => visible && shownByPages && (Group == null || Group.IsShown);

    /// <summary>Its own opacity and that of its groups.</summary>
    internal float OwnAlpha => Group == null ? alpha : alpha * Group.OwnAlpha;

    internal bool ShownByPages
    {
        get => shownByPages;
        set
        {
            if (shownByPages == value)
                return;

            shownByPages = value;
            VisibilityChanged();
        }
    }

    /// <summary>Takes it off its parent. It stays usable.</summary>
    public void RemoveFromParent() => Parent?.RemoveChild(this);

    /// <summary>
    /// Ends it and everything in it. Subclasses drop what they hold first, then call this. Afterwards writes are ignored, since
    /// late answers and tweens will come.
    /// </summary>
    public virtual void Dispose()
    {
        if (IsDisposed)
            return;

        scope?.Dispose();
        RemoveFromParent();
        IsDisposed = true;
        DisposeContent();
        Disposing?.Invoke(this);
        clicked?.Clear();
        touchBegan?.Clear();
        touchMoved?.Clear();
        touchEnded?.Clear();
        addedToRoot?.Clear();
        removedFromRoot?.Clear();
        moved?.Clear();
        resized?.Clear();
        GC.SuppressFinalize(this);
    }

    /// <summary>Stops what the toolkit itself moves on it: scrolling, bar values, glides between pages.</summary>
    public virtual void StopOwnAnimations(bool complete = false) => pageValues?.StopTweens(complete);

    public override string ToString() => $"{(Name.Length > 0 ? Name : GetType().Name)} ({Url ?? GetType().Name})";

    internal void ClearScope() => scope?.Clear();

    internal virtual void SetOnRoot(bool now)
    {
        if (OnRoot == now)
            return;

        OnRoot = now;
        (now ? addedToRoot : removedFromRoot)?.Raise();
    }

    /// <summary>Draws it within its parent, whose place the canvas knows.</summary>
    internal virtual void Draw(UICanvas canvas)
    {
    }

    /// <summary>The innermost object at a point of its own space, or none.</summary>
    internal virtual UIObject? HitTest(Vector2 point) => IsInside(point) ? this : null;

    /// <summary>A click has come here on its way up; the object does its own part before anybody else hears of it.</summary>
    internal virtual void TakeClick(EventContext click)
    {
    }

    /// <summary>The press began on it or in it, or ended.</summary>
    internal virtual void SetPressed(bool pressed)
    {
    }

    /// <summary>
    /// Somebody waits for touches here. Pictures and plain texts let them through otherwise: a badge does not cover its button.
    /// </summary>
    private protected bool HasListeners =>
        clicked is { HasHandlers: true } || touchBegan is { HasHandlers: true } || touchMoved is { HasHandlers: true }
            || touchEnded is { HasHandlers: true };

    internal bool IsInside(Vector2 point) => point.X >= 0 && point.Y >= 0 && point.X < Width && point.Y < Height;

    /// <summary>Children and everything else that belongs to nobody else.</summary>
    private protected virtual void DisposeContent()
    {
    }

    /// <summary>False for greyed ones that have a look of their own for it.</summary>
    internal virtual bool IsDrawnGrey => greyed;

    private protected virtual void GreyedChanged()
    {
    }

    private protected virtual void VisibilityChanged()
    {
        Group?.MemberChanged(this);
        Parent?.ChildVisibilityChanged(this);
    }

    internal UIEvent? EventFor(TouchPhase phase) => phase switch
    {
        TouchPhase.Began => touchBegan,
        TouchPhase.Moved => touchMoved,
        TouchPhase.Ended => touchEnded,
        _ => clicked,
    };
}

internal enum TouchPhase { Began, Moved, Ended, Click }
