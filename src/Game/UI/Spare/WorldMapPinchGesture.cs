/*
 * Turns the touches of two fingers into begin, action and end events with a scale. A touch on the
 * host makes Watch register Follow as a frame timer, which reads all touches and removes itself
 * once no finger is down or the host is gone. Follow remembers a pair of fingers, hands their
 * movement to Move and calls End when the pair changes. Dispose detaches it from the host.
 */
using Engine.Window;

namespace Game.UI;

/// <summary>Zooms with two fingers. Screens only follow one finger, so this reads the touches itself.</summary>
public sealed class WorldMapPinchGesture : IDisposable
{
    /// <summary>
    /// The ids of the followed pair, in the order in which the touches were listed.
    /// </summary>
    private readonly int[] _touches = new int[2];
    private UIObject? host;
    private float _startDistance;
    private float _lastScale;
    /// <summary>
    /// True from onBegin to the end of the gesture, and only while _touchBegan is true, which
    /// merely says that a pair is being followed.
    /// </summary>
    private bool _started;
    private bool _touchBegan;

    public WorldMapPinchGesture(UIObject host)
    {
        this.host = host;
        onBegin = new UIEvent(this, "onPinchBegin");
        onEnd = new UIEvent(this, "onPinchEnd");
        onAction = new UIEvent(this, "onPinchAction");
        Enable(true);
    }

    public UIEvent onBegin { get; }

    public UIEvent onEnd { get; }

    public UIEvent onAction { get; }

    /// <summary>The scale since the fingers touched the screen.</summary>
    public float scale { get; private set; }

    /// <summary>The change since the last move.</summary>
    public float delta { get; private set; }

    /// <summary>The positions of the fingers, in the host's space.</summary>
    public Vector2 p1 { get; private set; }

    public Vector2 p2 { get; private set; }

    public void Enable(bool value)
    {
        if (host == null)
            return;

        // A running gesture is dropped here without raising onEnd.
        _started = _touchBegan = false;
        UITimers.Remove(Follow);
        if (value)
            host.TouchBegan.Add(Watch);
        else
            host.TouchBegan.Remove(Watch);
    }

    public void Dispose()
    {
        // Must come before host is cleared, because Enable does nothing without a host.
        Enable(false);
        host = null;
    }

    private void Watch() => UITimers.AddFrame(Follow);

    /// <summary>Follows the gesture from the first finger on the host to the last.</summary>
    private void Follow()
    {
        var down = Input.Touches.Where(touch => touch.Phase != Engine.Window.TouchPhase.Ended).ToArray();
        // There is no return here, because after the last finger is lifted the code below still
        // has to call End.
        if (down.Length == 0 || host is not { IsDisposed: false })
            UITimers.Remove(Follow);
        if (host is not { IsDisposed: false } shown)
            return;

        // A lifted, added or exchanged finger ends the gesture. If two fingers are down after
        // that, they start a new pair in the same frame.
        if (_touchBegan && (down.Length != 2 || down[0].Id != _touches[0] || down[1].Id != _touches[1]))
            End();
        if (down.Length != 2)
            return;

        var (first, second) = (shown.FromScreen(down[0].Position), shown.FromScreen(down[1].Position));
        var distance = Vector2.Distance(first, second);
        if (!_touchBegan)
        {
            _touchBegan = true;
            (_touches[0], _touches[1]) = (down[0].Id, down[1].Id);
            _startDistance = distance;
            return;
        }

        if (p1 != first || p2 != second)
            Move(first, second, distance);
    }

    private void Move(Vector2 first, Vector2 second, float distance)
    {
        (p1, p2) = (first, second);
        if (!_started)
        {
            // Small changes do not yet count as a pinch, and a start distance of 0 is refused
            // because it is the divisor below.
            if (MathF.Abs(distance - _startDistance) <= UIInput.ScrollDistance || _startDistance <= 0)
                return;

            _started = true;
            // 1 stands for the start distance, so the first delta holds the whole change since the
            // touch.
            scale = _lastScale = 1;
            onBegin.Raise();
        }

        // With a start distance of 100, moves to 120 and then 150 give deltas of 0.2 and 0.3, and
        // scales of 1.2 and 1.5.
        var now = distance / _startDistance;
        delta = now - _lastScale;
        _lastScale = now;
        scale += delta;
        onAction.Raise();
    }

    /// <summary>
    /// Raises onEnd only after an onBegin; a pair that never passed the threshold ends silently.
    /// </summary>
    private void End()
    {
        _touchBegan = false;
        if (!_started)
            return;

        _started = false;
        onEnd.Raise();
    }
}
