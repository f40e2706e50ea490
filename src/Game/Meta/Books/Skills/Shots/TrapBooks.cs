namespace Game.Battle;

/// <summary>Drops a row of traps at the hero's feet when it is triggered, then cools down.</summary>
public abstract class BookTrapSkill : BookSkill
{
    private int trapsLeft;

    /// <summary>Seconds until the next trap, or until the skill can be triggered again.</summary>
    private float delay;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        delay = BookConfig.aTime;
    }

    public override void update(float dt)
    {
        base.update(dt);
        if ((delay -= dt) <= 0 && trapsLeft > 0)
            Drop();
    }

    protected void SetOff()
    {
        if (delay > 0 || trapsLeft > 0)
            return;

        trapsLeft = Math.Max(BookConfig.aCount1, 1);
        Drop();
    }

    private void Drop()
    {
        var trap = createBulletInstance(BookConfig.bullet!, hero.groundCenter, bookData.finalAttackRate);
        trap.scale = BookConfig.aScale;
        unitMgr.createHeroBullet(trap);
        delay = --trapsLeft > 0 ? BookConfig.interval : BookConfig.aTime;
    }
}

public sealed class BookSkill43 : BookTrapSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.heroBackStartEvent += SetOff);
    }
}

public sealed class BookSkill65 : BookTrapSkill
{
    public override void skill2EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps) => SetOff();
}
