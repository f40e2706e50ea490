namespace Engine;

/// <summary>The times of the current frame, and the clocks of the whole program.</summary>
public static class Time
{
    /// <summary>Length of one physics step. Timings and distances of the game are whole numbers of these.</summary>
    public const float FixedStep = 1 / 60f;

    /// <summary>A frame advances the game by at most this, in seconds, so that a hitch doesn't make a battle jump.</summary>
    private const float LongestFrame = 0.1f;

    private static readonly TimeSpan Launch = MachineClock.Now;
    private static FrameClock? frameClock;
    private static ShiftedClock? shiftedClock;
    private static float scale = 1;
    private static double stepsOwed;
    private static double secondsAhead;

    /// <summary>Seconds by which the game advances in this frame: 0 while paused, twice the real time at double speed.</summary>
    public static float Delta { get; private set; }

    /// <summary>Real seconds since the last frame, however long it took.</summary>
    public static float UnscaledDelta { get; private set; }

    /// <summary>Speed of the game: 0 paused, 1 normal, 2 double. A change counts from the next frame.</summary>
    public static float Scale
    {
        get => scale;
        set => scale = float.IsFinite(value) ? Math.Max(0, value) : 1;
    }

    public static long FrameCount { get; private set; }

    /// <summary>Real seconds since the program began, including the time while it is minimised or the machine sleeps.</summary>
    public static double SinceStart => frameClock?.Seconds ?? (MachineClock.Now - Launch).TotalSeconds + secondsAhead;

    public static bool FramesDriveTheClock => frameClock != null;

    /// <summary>The only source of date and time for game and server.</summary>
    public static TimeProvider Clock => frameClock ?? shiftedClock ?? TimeProvider.System;

    /// <summary>From now on each frame advances every clock by the same step: captures and tests play hours in minutes, always alike.</summary>
    public static void LetFramesDriveTheClock(DateTimeOffset start, TimeZoneInfo? zone = null) =>
        frameClock = new FrameClock(start, zone ?? TimeZoneInfo.Utc);

    /// <summary>Sets the date. Time goes on as before: with the frames, or with the machine's clock.</summary>
    public static void SetDate(DateTimeOffset date) => MoveClock(date - Clock.GetUtcNow());

    /// <summary>Moves the program's clock forward or back, as a player may do with his machine's.</summary>
    public static void MoveClock(TimeSpan by)
    {
        if (frameClock != null)
            frameClock.Move(by);
        else
            shiftedClock = new ShiftedClock(by + (shiftedClock?.Shift ?? TimeSpan.Zero));
    }

    /// <summary>Moves <see cref="SinceStart"/> on by a frame that was played ahead of the machine's clock. The date stays.</summary>
    internal static void PassAhead(double seconds) => secondsAhead += seconds;

    internal static void BeginFrame(double realSeconds)
    {
        frameClock?.Advance(realSeconds);
        FrameCount++;
        // Small variations around the display's rate would give 0, 1 or 2 physics steps in turn, which the player sees as stutter.
        if (Math.Abs(realSeconds - FixedStep) < FixedStep * 0.1)
            realSeconds = FixedStep;
        UnscaledDelta = (float)realSeconds;
        Delta = Math.Min(UnscaledDelta, LongestFrame) * scale;
        stepsOwed += Delta / (double)FixedStep;
    }

    /// <summary>Called in a loop: true once for each physics step of this frame.</summary>
    internal static bool TakeFixedStep()
    {
        if (stepsOwed < 0.999)
            return false;

        stepsOwed--;
        return true;
    }

    internal static void Reset()
    {
        frameClock = null;
        shiftedClock = null;
        scale = 1;
        stepsOwed = secondsAhead = 0;
        Delta = UnscaledDelta = 0;
        FrameCount = 0;
    }

    private sealed class ShiftedClock(TimeSpan shift) : TimeProvider
    {
        public TimeSpan Shift => shift;

        public override DateTimeOffset GetUtcNow() => System.GetUtcNow() + shift;
    }
}
