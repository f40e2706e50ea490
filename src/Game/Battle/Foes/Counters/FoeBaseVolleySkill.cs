namespace Game.Battle;

/// <summary>
/// Lets a foe shoot in answer to something. Subclasses add to <see cref="currentCount"/>; the shots leave one by one, while the
/// foe lives.
/// </summary>
public abstract class FoeBaseVolleySkill : FoeBaseWatchSkill
{
    private readonly PhaseClock timer = new();
    private bool firing;

    /// <summary>Shots that are still to come.</summary>
    public int currentCount { get; protected set; }

    /// <summary>Seconds between two shots.</summary>
    protected abstract float Interval { get; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        (currentCount, firing) = (0, false);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (!enemy.active)
            return;

        UpdateQueue(dt);
        if (firing && !timer.Passed(dt))
            return;

        if (!firing && currentCount > 0)
            OpenVolley();
        firing = currentCount > 0;
        if (!firing)
            return;

        if (enemy.targetUnit is { active: true } target)
            Fire(target);
        currentCount--;
        timer.Start(Interval);
    }

    protected virtual void UpdateQueue(float dt) { }

    /// <summary>Called before the first shot of a row.</summary>
    protected virtual void OpenVolley() { }

    protected abstract void Fire(HealthUnit target);

    /// <param name="complete">Sets further values of the shot.</param>
    protected void Shoot(
        BulletConfig? bullet, Vector2 pos, HealthUnit? target, double rate = 1, Action<BulletInstanceData>? complete = null)
    {
        if (bullet == null)
            return;

        var data = createBulletInstance(bullet, pos, rate);
        data.targetUnit = target;
        complete?.Invoke(data);
        enemy.createBullet(data);
    }
}
