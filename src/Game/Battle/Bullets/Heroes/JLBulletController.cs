namespace Game.Battle;

/// <summary>
/// The timer of a volley of thunder: after a wait, one strike at every interval. Its owner creates the bullets.
/// </summary>
public class JLBulletController
{
    public event Action<JLBulletController, Unit>? needCreateBulletEvent;

    public required BattleObject battleObject { get; init; }

    public required BulletConfig bulletConfig { get; init; }

    public int skillOrder { get; init; }

    public double attackRate { get; init; }

    public int bulletCount { get; init; }

    /// <summary>Seconds before the first strike.</summary>
    public float prepareTime { get; init; }

    public int currentCount { get; private set; }

    public bool deleteLater { get; set; }

    /// <summary>Seconds between two strikes.</summary>
    public virtual float interval => 0.5f;

    private PhaseClock Clock { get; } = new();

    public virtual void start() => (deleteLater, currentCount, Clock.Elapsed, Clock.Length) = (false, 0, 0, prepareTime);

    public void update(float dt)
    {
        if (deleteLater || !Clock.Passed(dt))
            return;

        triggerEffect();
        (Clock.Elapsed, Clock.Length) = (0, interval);
        if (++currentCount >= bulletCount)
            stop();
    }

    public void stop() => deleteLater = true;

    public virtual void triggerEffect() { }

    public void createBullet(Unit unit) => needCreateBulletEvent?.Invoke(this, unit);
}
