using System.Numerics;
using Engine.Tweens;

namespace Engine.UI;

/// <summary>Scrolls the content of a component, by finger, wheel and code.</summary>
public sealed partial class ScrollPane : IMotion, IDisposable
{
    private const float AnimationSeconds = 0.3f;

    private readonly UIComponent owner;
    private UIEvent? scrolled, scrollEnded;
    private Controller? pages;
    private Vector2 position;
    private Vector2 content;
    private bool contentIsOld = true;

    private Vector2 from, to;
    private float time = -1, seconds;
    private Vector2 dragged; // where the finger would have it, without the soft edge
    private Vector2 velocity;
    private bool movedThisFrame, isFlicked;

    internal ScrollPane(UIComponent owner, ScrollAxis axis)
    {
        this.owner = owner;
        Axis = axis;
    }

    /// <summary>Raised for every change of the position, by the player or by code.</summary>
    public UIEvent Scrolled => scrolled ??= new UIEvent(this, nameof(Scrolled));

    /// <summary>Raised once when it stops moving.</summary>
    public UIEvent ScrollEnded => scrollEnded ??= new UIEvent(this, nameof(ScrollEnded));

    public ScrollAxis Axis { get; }

    /// <summary>If false, only code can scroll.</summary>
    public bool TouchEnabled { get; set; } = true;

    public float PosX
    {
        get => position.X;
        set => SetPos(value, position.Y);
    }

    public float PosY
    {
        get => position.Y;
        set => SetPos(position.X, value);
    }

    public float ContentWidth => Content.X;

    public float ContentHeight => Content.Y;

    public float ViewWidth => owner.Width - owner.PaddingAcross;

    public float ViewHeight => owner.Height - owner.PaddingAlong;

    internal bool SnapsToItems { get; set; }

    internal bool IsPaged { get; set; }

    internal bool IsDragged { get; private set; }

    internal Vector2 Offset => new Vector2(owner.Padding.X, owner.Padding.Y) - position;

    private Vector2 View => new(ViewWidth, ViewHeight);

    private Vector2 Content
    {
        get
        {
            owner.FinishOwnLayout();
            if (contentIsOld)
            {
                contentIsOld = false;
                content = owner.MeasureContent();
            }

            return content;
        }
    }

    private Vector2 Furthest => Vector2.Max(Vector2.Zero, Content - View);

    /// <summary>Moves to a position, limited to the content. An animated move replaces the one before.</summary>
    public void SetPos(float x, float y, bool animate = false)
    {
        var target = Vector2.Clamp(new Vector2(x, y), Vector2.Zero, Furthest);
        if (animate)
        {
            MoveOver(target, AnimationSeconds);
            return;
        }

        time = -1;
        Place(target);
    }

    /// <summary>Brings a child into view. One that is fully in view doesn't move, unless <paramref name="atStart"/> is set.</summary>
    public void ScrollTo(UIObject child, bool animate = false, bool atStart = false)
    {
        owner.FinishOwnLayout();
        var area = child.Parent == owner ? child.Box : child.Parent == null ? default : child.Parent.ConvertRectTo(child.Box, owner);
        if (child.Parent != owner)
            area = area with { X = area.X - Offset.X, Y = area.Y - Offset.Y };
        ScrollTo(area, animate, atStart);
    }

    public void ScrollTo(int index, bool animate = false, bool atStart = false)
    {
        if (owner is UIList list)
            list.ScrollToItem(index, animate, atStart);
        else if (index >= 0 && index < owner.ChildCount)
            ScrollTo(owner.GetChildAt(index), animate, atStart);
    }

    public void Dispose()
    {
        time = -1;
        scrolled?.Clear();
        scrollEnded?.Clear();
    }

    bool IMotion.Advance(float realSeconds)
    {
        if (owner.IsDisposed)
            return false;

        if (IsDragged)
        {
            // A finger that rests before it lets go starts no flick.
            if (!movedThisFrame)
                velocity *= MathF.Exp(-realSeconds * 20);
            movedThisFrame = false;
            return true;
        }

        if (time < 0)
            return false;

        time += realSeconds;
        if (time < seconds)
        {
            Place(Vector2.Lerp(from, to, Ease.OutCubic(time / seconds)));
            return true;
        }

        time = -1;
        Place(to);
        Rest();
        return time >= 0;
    }

    internal void ScrollTo(in Rect area, bool animate, bool atStart)
    {
        var target = new Vector2(
            Into(area.X, area.Width, position.X, ViewWidth, atStart), Into(area.Y, area.Height, position.Y, ViewHeight, atStart));
        target = OnAxis(target, position);
        if (target != position)
            SetPos(target.X, target.Y, animate);
    }

    internal bool CanMove =>
        Axis == ScrollAxis.Both ? Furthest != Vector2.Zero : Axis == ScrollAxis.Vertical ? Furthest.Y > 0 : Furthest.X > 0;

    internal void StopMotion(bool complete)
    {
        if (time < 0)
            return;

        time = -1;
        if (complete)
            Place(to);
        Rest();
    }

    /// <summary>Called when the content may have changed its size. It is measured when the size is next needed.</summary>
    internal void ContentChanged() => contentIsOld = true;

    /// <summary>
    /// Scrolls back if the content has become too short for the position. Only called after a layout: in between, a list may be empty.
    /// </summary>
    internal void Limit()
    {
        if (IsDragged || time >= 0)
            return;

        var limited = Vector2.Clamp(position, Vector2.Zero, Furthest);
        if (limited != position)
            Place(limited);
    }

    internal void TurnsPagesOf(Controller controller) => pages = controller;

    internal void PageSelected(Controller controller)
    {
        if (controller != pages || IsDragged)
            return;

        var page = controller.SelectedIndex;
        if (Axis == ScrollAxis.Vertical)
            SetPos(position.X, page * ViewHeight, owner.OnRoot);
        else
            SetPos(page * ViewWidth, position.Y, owner.OnRoot);
    }

    private static float Into(float start, float size, float position, float view, bool atStart)
    {
        if (atStart)
            return start;

        return start < position ? start : start + size > position + view ? Math.Min(start, start + size - view) : position;
    }

    /// <summary>The value for the axis on which the pane scrolls, with the other one for the rest.</summary>
    private Vector2 OnAxis(Vector2 value, Vector2 rest) => Axis switch
    {
        ScrollAxis.Vertical => value with { X = rest.X },
        ScrollAxis.Horizontal => value with { Y = rest.Y },
        _ => value,
    };

    private void MoveOver(Vector2 target, float duration)
    {
        from = position;
        to = target;
        seconds = duration;
        time = 0;
        isFlicked = false;
        Motions.Add(this);
    }

    private void Place(Vector2 target)
    {
        if (target == position)
            return;

        position = target;
        owner.Scrolled();
        scrolled?.Raise();
    }

    private void Rest()
    {
        scrollEnded?.Raise();
        if (pages == null || View.X <= 0 || View.Y <= 0)
            return;

        var page = (int)MathF.Round(Axis == ScrollAxis.Vertical ? position.Y / View.Y : position.X / View.X);
        if (page < pages.PageCount)
            pages.SelectedIndex = page;
    }
}
