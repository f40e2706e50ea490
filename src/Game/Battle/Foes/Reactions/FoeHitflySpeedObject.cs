namespace Game.Battle;

/// <summary>The vertical speed in one half of a flight: up, slower and slower, or down, faster and faster.</summary>
public sealed class FoeHitflySpeedObject
{
    private readonly FoeHitflySpeedYStatus status;

    /// <param name="s">Height of the flight.</param>
    /// <param name="t">Seconds of this half.</param>
    public FoeHitflySpeedObject(float s, float t, FoeHitflySpeedYStatus status)
    {
        this.status = status;
        this.t = t;
        reset(s);
        clear();
    }

    public Action<FoeHitflySpeedObject>? stopMoveAction { get; set; }

    public Action<FoeHitflySpeedObject>? updateMoveAction { get; set; }

    public float s { get; private set; }

    public float t { get; }

    public float a { get; private set; }

    /// <summary>The highest speed.</summary>
    public float v1 { get; private set; }

    public float currentDelay { get; private set; }

    /// <summary>The current speed upwards.</summary>
    public float sy { get; private set; }

    public bool enable { get; private set; }

    /// <summary>The share of the time that is left.</summary>
    public float remainRate => Math.Clamp(1 - currentDelay / t, 0, 1);

    public void startMove() => enable = true;

    public void stopMove()
    {
        enable = false;
        stopMoveAction?.Invoke(this);
    }

    public void update(float dt)
    {
        if (!enable)
            return;

        currentDelay += dt;
        ReadSpeed();
        updateMoveAction?.Invoke(this);
        if (currentDelay >= t)
            stopMove();
    }

    public void stop() => stopMoveAction = null;

    public void clear()
    {
        enable = false;
        currentDelay = 0;
        ReadSpeed();
    }

    public void reset() => reset(s);

    public void reset(float s)
    {
        this.s = s;
        a = 2 * s / (t * t);
        v1 = a * t;
    }

    private void ReadSpeed() => sy = status switch
    {
        FoeHitflySpeedYStatus.Up => a * Math.Max(t - currentDelay, 0),
        FoeHitflySpeedYStatus.Down => -a * currentDelay,
        _ => 0,
    };
}
