using System.Numerics;
using Engine.Scenes;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>
/// The base of everything on a screen. Sizes and positions are in units of the 1500 x 2668 screen, from the upper left corner, y down.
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
    private Scope? scope;
    private double turned = double.NegativeInfinity;

    /// <summary>Raised for every object that is disposed, so that its tweens can end too.</summary>
    public static event Action<UIObject>? Disposing;

    /// <summary>Its name within the parent. Several may share one; a search finds the first.</summary>
    public string Name { get; set; } = "";

    /// <summary>Address of the package item that it was built from.</summary>
    public string? Url { get; internal set; }

    public UIComponent? Parent { get; internal set; }

    /// <summary>Whether it is below the root, visible or not.</summary>
    public bool OnRoot { get; private set; }

    /// <summary>Whether it is below the root and neither it nor a parent is hidden. Another element may still cover it.</summary>
    public bool IsInView => OnRoot && IsShown && Parent is not { IsInView: false };

    public bool IsDisposed { get; private set; }

    bool IMortal.Destroyed => IsDisposed;

    /// <summary>For any value that the user of this object wants to keep with it.</summary>
    public object? Data { get; set; }

    /// <summary>Its event subscriptions. They are removed when it is disposed, or when a list puts it into its pool.</summary>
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

    /// <summary>Whether tweens keep it on whole units.</summary>
    public bool PixelSnapping { get; set; }

    /// <summary>Opacity, multiplied with that of the parents. Transparent objects still take touches.</summary>
    public float Alpha
    {
        get => alpha;
        set => Set(ref alpha, value, LayoutProperty.Alpha);
    }

    /// <summary>As set by code. A page of a controller may hide the object nevertheless.</summary>
    public virtual bool Visible
    {
        get => visible;
        set
        {
            if (visible == value || IsDisposed)
                return;

            visible = value;
            VisibilityChanged();
            Entrance.Note(this);
        }
    }

    /// <summary>If false, touches pass through it and everything in it.</summary>
    public bool Touchable
    {
        get => touchable;
        set => Set(ref touchable, value, LayoutProperty.Touchable);
    }

    /// <summary>Drawn in grey, as disabled. It still answers to taps, to tell the player the reason.</summary>
    public bool Greyed
    {
        get => greyed;
        set
        {
            if (Set(ref greyed, value, LayoutProperty.Greyed))
                GreyedChanged();
        }
    }

    /// <summary>Children with an order above 0 are drawn over all others of the same parent, the highest on top.</summary>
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

    /// <summary>For children of the root: those above 0 are drawn after everything else, whatever their position among the windows.</summary>
    public int DrawLayer { get; set; }

    public Blend Blend { get; set; }

    /// <summary>From -1 (black) over 0 (unchanged) to 1 (white). Needs an extra layer, so don't use it for hundreds of objects.</summary>
    public float Brightness { get; set; }

    /// <summary>Whether the mouse is over it and it can be tapped.</summary>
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

    /// <summary>Whether neither code nor a page nor its group hides it. A parent may still be hidden.</summary>
    internal bool IsShown => visible && shownByPages && (Group == null || Group.IsShown);

    /// <summary>Its own opacity multiplied with that of its groups.</summary>
    internal float OwnAlpha => Group == null ? alpha : alpha * Group.OwnAlpha;

    /// <summary>
    /// When it last came in or went (<see cref="Entrance"/>), in seconds since the start. It does so with its group, unless it is hidden itself.
    /// </summary>
    internal double Turned
    {
        get => Group != null && visible && shownByPages ? Math.Max(turned, Group.Turned) : turned;
        set => turned = value;
    }

    /// <summary>The last frame that showed it, where the player sees every frame.</summary>
    internal long LastDrawn { get; set; }

    internal bool ShownByPages
    {
        get => shownByPages;
        set
        {
            if (shownByPages == value)
                return;

            shownByPages = value;
            VisibilityChanged();
            Entrance.Note(this);
        }
    }

    /// <summary>Removes it from its parent. It can be added again.</summary>
    public void RemoveFromParent() => Parent?.RemoveChild(this);

    /// <summary>
    /// Ends it and everything in it. Subclasses release what they hold first, then call this. Later changes are ignored, since
    /// late answers and tweens may still set something.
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

    /// <summary>Stops the toolkit's own animations on it: scrolling, progress bars, transitions between pages.</summary>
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

    /// <summary>Draws it within its parent, whose position the canvas knows.</summary>
    internal virtual void Draw(UICanvas canvas)
    {
    }

    /// <summary>The innermost object at a point of its own space, or null.</summary>
    internal virtual UIObject? HitTest(Vector2 point) => IsInside(point) ? this : null;

    /// <summary>
    /// Called when a click reaches this object on its way up, before its listeners. Whatever somebody listens to sounds like a button.
    /// </summary>
    internal virtual void TakeClick(EventContext click)
    {
        if (click.HasSounded || clicked is not { HasHandlers: true })
            return;

        click.HasSounded = true;
        UIDefaults.Play(UIDefaults.ButtonSound, 1);
    }

    /// <summary>Whether it is drawn a little smaller, because it is pressed and its layout doesn't show that.</summary>
    internal virtual bool IsPushedIn => false;

    /// <summary>Called when a press on it or in it begins or ends.</summary>
    internal virtual void SetPressed(bool pressed)
    {
    }

    /// <summary>
    /// Whether anybody listens to touches here. Otherwise pictures and plain texts let them through: a badge does not cover its button.
    /// </summary>
    private protected bool HasListeners =>
        clicked is { HasHandlers: true } || touchBegan is { HasHandlers: true } || touchMoved is { HasHandlers: true }
            || touchEnded is { HasHandlers: true };

    internal bool IsInside(Vector2 point) => point.X >= 0 && point.Y >= 0 && point.X < Width && point.Y < Height;

    /// <summary>Disposes the children and everything else that belongs to this object alone.</summary>
    private protected virtual void DisposeContent()
    {
    }

    /// <summary>False for greyed objects that have a page of their own for it.</summary>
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
