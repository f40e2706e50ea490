namespace Engine;

/// <summary>Which time something runs on. Figures, tweens and sequences belong to exactly one.</summary>
public enum Clock
{
    /// <summary>The battle's: stands while the game is paused and runs double at double speed.</summary>
    Game,

    /// <summary>The player's: screens move on while the battle stands.</summary>
    Real,
}

public static class ClockExtensions
{
    /// <summary>Seconds that this clock moved on in the current frame.</summary>
    public static float Delta(this Clock clock) => clock == Clock.Game ? Time.Delta : Time.UnscaledDelta;
}
