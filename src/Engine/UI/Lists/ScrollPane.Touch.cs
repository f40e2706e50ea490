using System.Numerics;

namespace Engine.UI;

/// <summary>Scrolling by finger and wheel.</summary>
public sealed partial class ScrollPane
{
    /// <summary>Units for one notch of the wheel.</summary>
    private const float WheelStep = 200;

    /// <summary>Seconds for which a flick would go on if nothing stopped it.</summary>
    private const float FlickSeconds = 0.35f;

    /// <summary>Units before its end at which a flicked pane already looks as if it stood still.</summary>
    private const float LastSteps = 16;

    /// <summary>Whether a finger that moves in this direction scrolls the pane.</summary>
    internal bool Takes(Vector2 direction)
    {
        var isAcross = Math.Abs(direction.X) > Math.Abs(direction.Y);
        return TouchEnabled && (Axis == ScrollAxis.Both || isAcross == (Axis == ScrollAxis.Horizontal)) && CanMove;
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
