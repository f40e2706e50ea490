namespace Engine;

/// <summary>The clock of captures and tests: it moves only when a frame begins.</summary>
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
    /// For timeouts, which ring once and keep their first due time. One rings when that much has passed on this clock, or on the
    /// machine's: a frame that waits for an answer moves no clock.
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
