namespace Game.Core;

public delegate void DelayObjectUpdate();

/// <summary>Calls again and again after a delay. Until one is set, it only counts the time.</summary>
public class DelayObject
{
    /// <summary>All the time that it ran.</summary>
    public float totalDelay { get; set; }

    /// <summary>The time since the last call.</summary>
    public float currentDelay { get; set; }

    public float delay { get; set; } = float.MaxValue;

    public bool paused { get; set; }

    /// <summary>When false, it calls on every update once the delay is over.</summary>
    public bool reset { get; set; } = true;

    public DelayObjectUpdate onUpdateCall { get; set; } = static () => { };

    public virtual void update(float dt)
    {
        if (paused)
            return;

        totalDelay += dt;
        currentDelay += dt;
        if (delay > currentDelay)
            return;

        if (reset)
            currentDelay = 0;
        onUpdateCall();
    }
}
