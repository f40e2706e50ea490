namespace Game.Battle;

/// <summary>
/// Harmless itself; it carries something to a place, usually the <c>dropout</c> of its row, whose ground it marks first.
/// </summary>
public abstract class CarrierBullet : PhasedFoeBullet<CarrierStatus>
{
    public override UnitLayer originLayer => UnitLayer.ControlBody;

    public override Vector2 fixtureOffset => new(0, -size.Y / 2);

    protected override bool playsAtOnce => true;

    protected override CarrierStatus FirstPhase => CarrierStatus.Parabola;

    /// <summary>Seconds for which the ground is marked before the dropout is released.</summary>
    protected virtual float FuseTime => bulletConfig.warningTime;

    /// <summary>A factor on the rate of the dropout's data row.</summary>
    protected virtual double DropoutRate => instanceData.attackRate;

    protected override DamageType DamageType => DamageType.None;

    protected override FixAngleType Turning => FixAngleType.None;

    public void createBullet()
    {
        if (bulletConfig.dropout is not { } dropout)
            return;

        var shot = new BulletInstanceData(dropout, instanceData.sourceUnit, node.xy)
        {
            attackRate = dropout.attackRate * DropoutRate,
            dots = instanceData.dots,
        };
        if (sourceUnitGroup == UnitGroup.Foe)
            unitMgr.createFoeBullet(shot);
        else if (sourceUnitGroup == UnitGroup.Hero)
            unitMgr.createHeroBullet(shot);
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        Disarm();
    }

    protected override void EnterPhase(CarrierStatus phase)
    {
        removeSkillByTag(Tag.Locus);
        switch (phase)
        {
            case CarrierStatus.Parabola: Throw(); break;
            case CarrierStatus.Stay: Settle(); break;
            case CarrierStatus.Over:
                warningObject.hideWarning();
                Deliver();
                deleteDirty();
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        if (status == CarrierStatus.Stay)
            GoOn(dt, CarrierStatus.Over);
    }

    protected virtual void Throw() => startLocus(nameof(Parabola2Locus));

    /// <summary>Lies on the ground, sorted among the fighters, until the warning is over.</summary>
    protected virtual void Settle()
    {
        sa?.zLayer = SortingLayer.Unit;
        sa?.zOrder = 0;
        SortFigure();
        WarnAt(footCenter - new Vector2(0, 2 * size.Y));
    }

    protected virtual void Deliver() => createBullet();

    protected void WarnAt(Vector2 place)
    {
        Clock.Start(FuseTime);
        warningObject.followVec = place;
        warningObject.showWarning(Clock.Length, bulletConfig.dropout?.size.X ?? 0, UnitWarningFollowType.Position);
    }
}

public enum CarrierStatus
{
    None,

    /// <summary>The bullet is thrown.</summary>
    Parabola,

    /// <summary>The bullet makes a short hop after the throw.</summary>
    Parabola2,

    /// <summary>The ground is marked.</summary>
    Stay,

    Over,
}
