/*
 * Queues a volley on arming and whenever the cooldown passes, while the base class fires the queue
 * shot by shot.
 */
namespace Game.Battle;

/// <summary>Shots come up around the foe's feet, again and again.</summary>
public sealed class FoeCounter2Skill : FoeBaseVolleySkill
{
    private readonly PhaseClock cooldown = new();
    private float startRadian;
    private float radian;

    public FoeCounter2Config config => enemyData.foeConfig.counter2!;

    protected override float Interval => config.interval;

    protected override void OnArmed() => Queue();

    protected override void UpdateQueue(float dt)
    {
        if (Armed && cooldown.Passed(dt))
            Queue();
    }

    /// <summary>
    /// currentCount falls with each shot, which moves the angle on. Only the cosine is used, so
    /// shots land within 1 to either side of the feet.
    /// </summary>
    protected override void Fire(HealthUnit target) =>
        Shoot(config.bulletConfig, enemy.footCenter + new Vector2(MathF.Cos(startRadian + radian * currentCount), 0), target);

    private void Queue()
    {
        currentCount += config.count;
        startRadian = FloatConvert.toCCRandomMINUS11(MathF.PI);
        // Four queued shots give quarter turns.
        radian = MathF.Tau / Math.Max(currentCount, 1);
        cooldown.Start(config.cooldown);
    }
}
