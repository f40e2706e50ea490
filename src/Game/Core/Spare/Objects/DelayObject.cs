namespace Game.Core;

public delegate void DelayObjectUpdate();

/// <summary>Calls an action repeatedly after a delay. Until an action is set, it only counts the time.</summary>
public class DelayObject
{
    /// <summary>Seconds since the start.</summary>
    public float totalDelay { get; set; }

    /// <summary>Seconds since the last call.</summary>
    public float currentDelay { get; set; }

    public float delay { get; set; } = float.MaxValue;

    public bool paused { get; set; }

    /// <summary>If false, the action is called in every update once the delay is over.</summary>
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
