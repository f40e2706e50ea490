/*
 * Turns the touches of one element into a drag with a start, steps and an end. Begin notes where
 * the touch starts, Move raises Began once the finger has gone far enough and Moved from then on,
 * and End raises Ended. The constructor hooks these three to the host's touch events, and Dispose
 * unhooks them.
 */
using System.Numerics;

namespace Engine.UI;

/// <summary>A finger that drags across an element.</summary>
public sealed class SwipeGesture : IDisposable
{
    private readonly UIObject host;
    private Vector2 begin;
    private bool isPulling;

    public SwipeGesture(UIObject host)
    {
        this.host = host;
        Began = new UIEvent(this, nameof(Began));
        Moved = new UIEvent(this, nameof(Moved));
        Ended = new UIEvent(this, nameof(Ended));
        host.TouchBegan.Add(Begin);
        host.TouchMoved.Add(Move);
        host.TouchEnded.Add(End);
    }

    public UIEvent Began { get; }

    public UIEvent Moved { get; }

    public UIEvent Ended { get; }

    /// <summary>Distance from the start of the drag, in the element's units.</summary>
    public Vector2 Offset { get; private set; }

    public void Dispose()
    {
        host.TouchBegan.Remove(Begin);
        host.TouchMoved.Remove(Move);
        host.TouchEnded.Remove(End);
        Began.Clear();
        Moved.Clear();
        Ended.Clear();
    }

    private void Begin(EventContext touch)
    {
        touch.CaptureTouch();
        begin = touch.Position;
        isPulling = false;
        Offset = Vector2.Zero;
    }

    private void Move(EventContext touch)
    {
        // Converting both points with the host's present position lets a host that follows the
        // finger still get the full distance.
        Offset = host.FromRoot(touch.Position) - host.FromRoot(begin);
        if (!isPulling)
        {
            // Measured in root units, and only until the drag starts. With 24, a way of (20, 10)
            // is 22.4 long and raises nothing; (24, 0) raises Began and Moved together.
            if ((touch.Position - begin).Length() < UIInput.ScrollDistance)
                return;

            isPulling = true;
            Began.Raise();
        }

        Moved.Raise();
    }

    private void End()
    {
        // A touch that stayed below the threshold raised no Began, so it gets no Ended either.
        if (!isPulling)
            return;

        isPulling = false;
        Ended.Raise();
    }
}
