namespace Game.Battle;

/// <summary>So many shots in a row: the first in the next frame, then one every interval.</summary>
public sealed class Volley
{
    private float untilNext;
    private float interval;
    private int count;

    /// <summary>Shots that are out.</summary>
    public int Fired { get; private set; }

    public bool IsRunning => Fired < count;

    /// <summary>At least one shot follows.</summary>
    public void Start(int shots, float secondsBetween) => (count, interval, Fired, untilNext) = (Math.Max(1, shots), secondsBetween, 0, 0);

    public void Cancel() => count = 0;

    /// <summary>Whether a shot is due. Whoever fires it calls <see cref="Count"/>; one that is left out waits for the next turn.</summary>
    public bool IsDue(float dt)
    {
        if (!IsRunning || (untilNext -= dt) > 0)
            return false;

        untilNext = interval;
        return true;
    }

    public void Count() => Fired++;
}
