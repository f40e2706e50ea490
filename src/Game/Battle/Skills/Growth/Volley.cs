namespace Game.Battle;

/// <summary>The timer of a series of shots: the first in the next frame, then one at every interval.</summary>
public sealed class Volley
{
    private float untilNext;
    private float interval;
    private int count;

    /// <summary>The number of shots so far.</summary>
    public int Fired { get; private set; }

    public bool IsRunning => Fired < count;

    /// <summary>Starts a series of at least one shot.</summary>
    public void Start(int shots, float secondsBetween) => (count, interval, Fired, untilNext) = (Math.Max(1, shots), secondsBetween, 0, 0);

    public void Cancel() => count = 0;

    /// <summary>
    /// Whether a shot is due. After firing it, call <see cref="Count"/>; otherwise it is due again after another interval.
    /// </summary>
    public bool IsDue(float dt)
    {
        if (!IsRunning || (untilNext -= dt) > 0)
            return false;

        untilNext = interval;
        return true;
    }

    public void Count() => Fired++;
}
