using System.Numerics;
using Engine.Tweens;

namespace Engine.UI;

/// <summary>Scrolls the content of a component, by finger, wheel and code.</summary>
public sealed class ScrollPane : IMotion, IDisposable
{
    private const float AnimationSeconds = 0.3f;

    /// <summary>Units for one notch of the wheel.</summary>
    private const float WheelStep = 200;

    /// <summary>Seconds for which a flick would go on if nothing stopped it.</summary>
    private const float FlickSeconds = 0.35f;

    /// <summary>Units before its end at which a flicked pane already looks as if it stood still.</summary>
    private const float LastSteps = 16;

    private readonly UIComponent owner;
    private UIEvent? scrolled, scrollEnded;
    private Controller? pages;
    private Vector2 position;
    private Vector2 content;
    private bool contentIsOld = true;

    private Vector2 from, to;
    private float time = -1, seconds;
    private Func<float, float> ease = Ease.OutCubic;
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
            Place(Vector2.Lerp(from, to, ease(time / seconds)));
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

    /// <summary>Whether a finger that moves in this direction scrolls the pane.</summary>
    internal bool Takes(Vector2 direction)
    {
        var isAcross = Math.Abs(direction.X) > Math.Abs(direction.Y);
        return TouchEnabled && (Axis == ScrollAxis.Both || isAcross == (Axis == ScrollAxis.Horizontal)) && CanMove;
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

    /// <summary>Stops a flick. Returns whether the player could see one.</summary>
    internal bool StopFlick()
    {
        if (!isFlicked || time < 0)
            return false;

        var wasVisible = Vector2.Distance(position, to) > LastSteps;
        time = -1;
        isFlicked = false;
        Rest();
        return wasVisible;
    }

    internal void BeginDrag()
    {
        IsDragged = true;
        time = -1;
        dragged = position;
        velocity = Vector2.Zero;
        Motions.Add(this);
    }

    /// <param name="by">Distance of the finger's move, in the owner's units.</param>
    internal void Drag(Vector2 by, float realSeconds)
    {
        by = OnAxis(by, Vector2.Zero);
        dragged -= by;
        var furthest = Furthest;
        var inside = Vector2.Clamp(dragged, Vector2.Zero, furthest);
        Place(inside + (dragged - inside) * 0.4f); // beyond the ends it follows unwillingly
        if (realSeconds > 0)
            velocity = Vector2.Lerp(velocity, -by / realSeconds, 0.6f);
        movedThisFrame = true;
    }

    internal void EndDrag()
    {
        if (!IsDragged)
            return;

        IsDragged = false;
        var target = Vector2.Clamp(position + velocity * FlickSeconds, Vector2.Zero, Furthest);
        target = Snapped(target);

        // The flick begins with the finger's speed and slows down, so that letting go is not felt.
        var way = Vector2.Distance(target, position);
        var speed = velocity.Length();
        MoveOver(target, speed > 50 ? Math.Clamp(3 * way / speed, 0.2f, 1.2f) : AnimationSeconds);
        isFlicked = way > UIInput.ClickDistance && !IsPaged && !SnapsToItems;
    }

    internal bool Wheel(Vector2 notches)
    {
        var by = Axis == ScrollAxis.Horizontal && notches.X == 0 ? new Vector2(notches.Y, 0) : notches;
        var start = time >= 0 ? to : position;
        var target = Vector2.Clamp(start - by * WheelStep, Vector2.Zero, Furthest);
        if (!TouchEnabled || Vector2.DistanceSquared(target, start) < 0.01f)
            return false;

        MoveOver(Snapped(target), AnimationSeconds);
        return true;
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

    private Vector2 Snapped(Vector2 target)
    {
        if (IsPaged)
        {
            var page = new Vector2(MathF.Round(target.X / View.X), MathF.Round(target.Y / View.Y));

            // One flick turns one page, however fast it is.
            var current = new Vector2(MathF.Round(position.X / View.X), MathF.Round(position.Y / View.Y));
            page = Vector2.Clamp(page, current - Vector2.One, current + Vector2.One);
            return Vector2.Clamp(page * View, Vector2.Zero, Furthest);
        }

        if (!SnapsToItems)
            return target;

        var best = target;
        var nearest = float.MaxValue;
        foreach (var child in owner.AllChildren)
        {
            var corner = OnAxis(Vector2.Clamp(new Vector2(child.Left, child.Top), Vector2.Zero, Furthest), target);
            var distance = Vector2.DistanceSquared(corner, target);
            if (!child.IsShown || distance >= nearest)
                continue;

            nearest = distance;
            best = corner;
        }

        return best;
    }
}
