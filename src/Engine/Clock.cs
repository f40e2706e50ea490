namespace Engine;

/// <summary>The two clocks. A figure, tween or sequence runs on one of them.</summary>
public enum Clock
{
    /// <summary>The battle's clock: stands still while the game is paused and runs twice as fast at double speed.</summary>
    Game,

    /// <summary>Real time, for screens: they move on while the battle is paused.</summary>
    Real,
}

public static class ClockExtensions
{
    /// <summary>Seconds by which this clock advanced in the current frame.</summary>
    public static float Delta(this Clock clock) => clock == Clock.Game ? Time.Delta : Time.UnscaledDelta;
}
