namespace Game.Battle;

/// <summary>Marks where it will land, is thrown when the warning is over, and goes off as it lands.</summary>
public sealed class Foe17Bullet : CarrierBullet
{
    public override bool IsPending => status == CarrierStatus.Stay;

    protected override bool playsAtOnce => false;

    protected override CarrierStatus FirstPhase => CarrierStatus.Stay;

    protected override double DropoutRate => 1;

    public override void arriveTarget()
    {
        base.arriveTarget();
        if (active && status == CarrierStatus.Parabola)
            status = CarrierStatus.Over;
    }

    protected override void Settle()
    {
        visible = false;
        WarnAt(instanceData.locus?.targetVec ?? footCenter);
    }

    protected override void UpdatePhase(float dt)
    {
        if (status == CarrierStatus.Stay)
            GoOn(dt, CarrierStatus.Parabola);
    }

    protected override void Throw()
    {
        visible = true;
        base.Throw();
    }
}

/// <summary>Stays where it is put, and goes off there.</summary>
public sealed class Foe64Bullet : CarrierBullet
{
    protected override CarrierStatus FirstPhase => CarrierStatus.Stay;

    protected override double DropoutRate => 1;
}

/// <summary>A seed: where it lands, the foe with the row's <c>enemyId</c> grows.</summary>
public sealed class Foe10BloomBullet : CarrierBullet
{
    public override void arriveTarget()
    {
        base.arriveTarget();
        if (active && status == CarrierStatus.Parabola)
            status = CarrierStatus.Over;
    }

    /// <summary>
    /// Grows the flower, unless the foe who threw the seed has fallen: the flower must be removed together with him.
    /// </summary>
    public void createFlower()
    {
        if (instanceData.sourceUnit is Foe { active: true } sower && sower.foeConfigRoot?.getConfig(bulletConfig.enemyId) is { } flower)
            sower.createFoe(flower, bodyCenter, avatar: true, FoeAvatarHealthType.HealthRemove);
    }

    protected override void Deliver() => createFlower();
}
