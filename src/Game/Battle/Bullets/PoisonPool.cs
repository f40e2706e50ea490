namespace Game.Battle;

/// <summary>The phases of a pool of poison, for bullets of either side: it opens, stays, fades, and ends its bullet.</summary>
internal sealed class PoisonPool(Bullet bullet)
{
    /// <summary>The radius for which the pool's figure is drawn, in metres.</summary>
    private const float DrawnRadius = 3.6f;

    private const float FadeTime = 0.5f;

    private float passed;
    private float length;

    public PoisonBulletStatus Status { get; private set; }

    /// <summary>Sets how often the pool hurts, and scales its figure to its collider.</summary>
    public void Prepare(DamageObject damage)
    {
        damage.damageFrequency = bullet.bulletConfig.interval;
        bullet.sa?.scale = bullet.radius / DrawnRadius;
    }

    public void Open() => Enter(PoisonBulletStatus.Appear);

    public void Update(float dt)
    {
        if (Status is PoisonBulletStatus.None or PoisonBulletStatus.Over)
            return;

        passed += dt;
        if (Status == PoisonBulletStatus.Disappear)
            bullet.sa?.setAlpha(Math.Max(0, 1 - passed / length));
        if (passed >= length)
            Enter(Status + 1);
    }

    public void Stop() => Status = PoisonBulletStatus.None;

    private void Enter(PoisonBulletStatus status)
    {
        (Status, passed) = (status, 0);
        switch (status)
        {
            case PoisonBulletStatus.Appear:
                bullet.sa?.setAlpha(1);
                length = bullet.playAnime("appear", false);
                break;

            case PoisonBulletStatus.Stay:
                bullet.playAnime("hold", true);
                length = bullet.bulletConfig.time - length - FadeTime;
                break;

            case PoisonBulletStatus.Disappear:
                length = FadeTime;
                break;

            case PoisonBulletStatus.Over:
                bullet.deleteDirty();
                break;
        }
    }
}
