namespace Game.UI;

/// <summary>
/// A button to hold: it fills up, triggers, and repeats faster and faster until the finger leaves. A short tap triggers
/// once. It runs on real time.
/// </summary>
public sealed class LongPressGesture2 : IDisposable
{
    private readonly UIObject host;
    private readonly StatusObject<LongPressGesture2Status> statusObj = new();
    private float currentDelay;

    public LongPressGesture2(UIObject host)
    {
        this.host = host;
        statusObj.ignoreSameState = true;
        On(LongPressGesture2Status.Untouch, () => UITimers.Remove(Advance), null, () => UITimers.AddFrame(Advance));
        On(LongPressGesture2Status.Prepare, Prepare, Fill);
        On(LongPressGesture2Status.Stay, Trigger, Repeat, () => effectOverEvent?.Invoke());
        On(LongPressGesture2Status.StayOver, () => currentDelay = (1 - pressValue) * endTime, WindDown, () => endEvent?.Invoke());
        statusObj.status = LongPressGesture2Status.Untouch;
        host.TouchBegan.Add(Begin);
        host.TouchEnded.Add(End);
    }

    /// <summary>Gets true for a trigger by holding, false for a short tap.</summary>
    public event Action<bool>? clickEvent;

    /// <summary>Raised when a finger touches it.</summary>
    public event Action? startEvent;

    /// <summary>Gets the charge while it fills, up to 1.</summary>
    public event Action<float>? updatePrepareEvent;

    /// <summary>Raised when it begins to repeat.</summary>
    public event Action? effectBeginEvent;

    public event Action? effectOverEvent;

    /// <summary>Gets the charge while it empties, down to 0.</summary>
    public event Action<float>? updateStayOverEvent;

    /// <summary>Raised when it has emptied, and the next press can begin.</summary>
    public event Action? endEvent;

    /// <summary>Seconds until it triggers.</summary>
    public float triggerTime { get; set; } = 0.5f;

    /// <summary>Seconds between the first repeats.</summary>
    public float intervalTime { get; set; } = 0.1f;

    /// <summary>Seconds in which a full charge empties.</summary>
    public float endTime { get; set; } = 0.3f;

    /// <summary>The charge, 0 to 1. A short tap keeps it, so that the next press triggers sooner.</summary>
    public float pressValue { get; private set; }

    /// <summary>The speed of the repeats.</summary>
    public float rate { get; private set; }

    public bool inLongPress => statusObj.status != LongPressGesture2Status.Untouch;

    /// <summary>Ends a press at once, for example because the player can't pay any more.</summary>
    public void cancel()
    {
        if (!inLongPress)
            return;

        statusObj.status = LongPressGesture2Status.StayOver;
        statusObj.status = LongPressGesture2Status.Untouch;
    }

    public void Dispose()
    {
        host.TouchBegan.Remove(Begin);
        host.TouchEnded.Remove(End);
        UITimers.Remove(Advance);
    }

    private void On(LongPressGesture2Status status, Action enter, Action<float>? frame, Action? leave = null)
    {
        statusObj.statusActions[status] = enter;
        if (frame != null)
            statusObj.updateActions[status] = frame;
        if (leave != null)
            statusObj.leaveActions[status] = _ => leave();
    }

    private void Begin()
    {
        if (!inLongPress)
            statusObj.status = LongPressGesture2Status.Prepare;
    }

    private void End()
    {
        var before = statusObj.status;
        if (before is LongPressGesture2Status.Untouch or LongPressGesture2Status.StayOver)
            return; // the press was called off, or the finger came down while the last one wound down

        statusObj.status = LongPressGesture2Status.StayOver;
        if (before != LongPressGesture2Status.Prepare)
            return;

        statusObj.status = LongPressGesture2Status.Untouch;
        clickEvent?.Invoke(false);
    }

    private void Advance()
    {
        if (host.IsDisposed)
            Dispose();
        else
            statusObj.update(UITimers.Delta);
    }

    private void Prepare()
    {
        startEvent?.Invoke();
        currentDelay = pressValue * triggerTime;
    }

    private void Fill(float dt)
    {
        currentDelay += dt;
        pressValue = Math.Min(currentDelay / triggerTime, 1);
        updatePrepareEvent?.Invoke(pressValue);
        if (currentDelay >= triggerTime && statusObj.status == LongPressGesture2Status.Prepare)
            statusObj.status = LongPressGesture2Status.Stay;
    }

    private void Trigger()
    {
        currentDelay = 0;
        rate = 1;
        effectBeginEvent?.Invoke();
        clickEvent?.Invoke(true);
    }

    private void Repeat(float dt)
    {
        currentDelay += rate * dt;
        rate += dt;
        while (currentDelay >= intervalTime && statusObj.status == LongPressGesture2Status.Stay)
        {
            currentDelay -= intervalTime;
            clickEvent?.Invoke(true);
        }
    }

    private void WindDown(float dt)
    {
        currentDelay += dt;
        pressValue = Math.Max(1 - currentDelay / endTime, 0);
        updateStayOverEvent?.Invoke(pressValue);
        if (currentDelay >= endTime)
            statusObj.status = LongPressGesture2Status.Untouch;
    }
}

/// <summary>The phases of a press.</summary>
public enum LongPressGesture2Status
{
    Untouch = 1,

    /// <summary>Filling up.</summary>
    Prepare = 2,

    /// <summary>Triggered, and repeating.</summary>
    Stay = 3,

    /// <summary>The finger has left, and the charge empties.</summary>
    StayOver = 4,
}
