namespace Engine;

/// <summary>The clock of captures and tests: it advances only at the start of a frame.</summary>
internal sealed class FrameClock(DateTimeOffset start, TimeZoneInfo zone) : TimeProvider
{
    private readonly Lock gate = new();
    private readonly PriorityQueue<ITimer, double> timers = new();
    private DateTimeOffset now = start;

    public double Seconds { get; private set; }

    public override TimeZoneInfo LocalTimeZone => zone;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => now.ToUniversalTime();

    public override long GetTimestamp() => (long)(Seconds * TimeSpan.TicksPerSecond);

    /// <summary>
    /// A timer for timeouts: it fires once, when its due time has passed on this clock or on the machine's. The machine's clock counts
    /// because this one stands still while a frame waits for an answer.
    /// </summary>
    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = base.CreateTimer(callback, state, dueTime, period);
        if (dueTime > TimeSpan.Zero)
        {
            lock (gate)
                timers.Enqueue(timer, Seconds + dueTime.TotalSeconds);
        }

        return timer;
    }

    public void Advance(double seconds)
    {
        Seconds += seconds;
        now += TimeSpan.FromSeconds(seconds);
        lock (gate)
        {
            while (timers.TryPeek(out var timer, out var due) && due <= Seconds)
            {
                timers.Dequeue();
                timer.Change(TimeSpan.Zero, Timeout.InfiniteTimeSpan); // does nothing to one that was disposed
            }
        }
    }

    public void Move(TimeSpan by) => now += by;
}
