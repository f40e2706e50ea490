using System.Numerics;

namespace Engine.UI;

/// <summary>A long press on an element. One button may have several with different times.</summary>
public sealed class LongPressGesture : IDisposable
{
    private readonly UIObject host;
    private Vector2 begin;
    private float held;
    private bool isHeld;

    public LongPressGesture(UIObject host)
    {
        this.host = host;
        Fired = new UIEvent(this, nameof(Fired));
        Ended = new UIEvent(this, nameof(Ended));
        host.TouchBegan.Add(Begin);
        host.TouchMoved.Add(Move);
        host.TouchEnded.Add(End);
    }

    /// <summary>Seconds until it is raised for the first time.</summary>
    public float Trigger { get; set; } = 1.5f;

    /// <summary>Seconds between repetitions while the finger stays.</summary>
    public float Interval { get; set; } = 1;

    public UIEvent Fired { get; }

    /// <summary>Raised when the finger leaves, whether the press was long enough or not, and before the click.</summary>
    public UIEvent Ended { get; }

    public void Cancel()
    {
        isHeld = false;
        UITimers.Remove(Hold);
    }

    public void Dispose()
    {
        Cancel();
        host.TouchBegan.Remove(Begin);
        host.TouchMoved.Remove(Move);
        host.TouchEnded.Remove(End);
        Fired.Clear();
        Ended.Clear();
    }

    private void Begin(EventContext touch)
    {
        touch.CaptureTouch();
        begin = touch.Position;
        held = 0;
        isHeld = true;
        UITimers.AddFrame(Hold);
    }

    private void Move(EventContext touch)
    {
        if ((touch.Position - begin).Length() > UIInput.ClickDistance)
            Cancel();
    }

    private void End()
    {
        if (!isHeld)
            return;

        Cancel();
        Ended.Raise();
    }

    private void Hold()
    {
        if (host.IsDisposed)
        {
            Cancel();
            return;
        }

        held += UITimers.Delta;
        if (held < Trigger)
            return;

        held = Trigger - Math.Max(0.001f, Interval);
        Fired.Raise();
    }
}
