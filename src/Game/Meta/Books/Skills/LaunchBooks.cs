namespace Game.Battle;

/// <summary>Every third launch knocks some foes off the field instead of into the air.</summary>
public sealed class BookSkill1 : BookSkill
{
    private const int Every = 3;

    private int count;

    public override void prepareEnterHitflyByHeroSkill(HeroSkillObjectByHitfly hitfly)
    {
        if (Counted(ref count, Every))
            (hitfly.hitout, hitfly.hitoutCount) = (true, bookData.finalCount);
    }
}

/// <summary>Launched foes are stunned when they land.</summary>
public class BookSkill4 : BookSkill
{
    public override void enemyTriggerHitflyStart(Unit enemy) => (enemy as Foe)?.StunOnLanding(bookData.finalTime);
}

public sealed class BookSkill117 : BookSkill4;

/// <summary>Foes that the hero launches from a warning area are stunned when they land.</summary>
public sealed class BookSkill118 : BookWarningSkill
{
    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps)
    {
        // The foes are already in the air here, and the stun begins when they land.
        if (isEffect)
            ps.hitflyEnemys.ForEach(foe => foe.StunOnLanding(bookData.finalTime));
    }
}

/// <summary>A foe who lands after a launch stuns all others.</summary>
public sealed class BookSkill28 : BookSkill
{
    public override void enemyTriggerHitflyFallDown(Unit enemy)
    {
        foreach (var other in unitMgr.activeEnemies().OfType<Foe>().Where(foe => foe != enemy).ToList())
            other.enterStunState(bookData.finalTime);
    }
}

/// <summary>At full health, the hero's launches may keep foes on the ground for longer.</summary>
public sealed class BookSkill51 : BookSkill
{
    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps)
    {
        if (ps.hitflyEnemys.Count > 0 && AtFullHealth && Chance(bookData.finalRate))
            ps.hitflyEnemys.ForEach(foe => foe.extraDaodiTime = bookData.finalTime);
    }
}

/// <summary>In a warning area, the hero's launches do more damage and keep foes on the ground for longer.</summary>
public sealed class BookSkill54() : BookWarningPropertySkill(BattleProperty.HitFlyDamage)
{
    public override void addEffect()
    {
        base.addEffect();
        hero.hitflyAnimeCount++;
    }

    public override void removeEffect()
    {
        base.removeEffect();
        hero.hitflyAnimeCount--;
    }

    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps)
    {
        if (isEffect)
            ps.hitflyEnemys.ForEach(foe => foe.extraDaodiTime = BookConfig.aTime);
    }
}

/// <summary>A hit on a foe who lies on the ground may keep him there for longer, once for each launch.</summary>
public sealed class BookSkill49 : BookSkill
{
    private readonly HashSet<Unit> enemys = [];

    public override void enemyTriggerHitflyStart(Unit enemy) => enemys.Add(enemy);

    public override void enemyTriggerHitflyStop(Unit enemy) => enemys.Remove(enemy);

    public override void enableUpdate(float dt) => enemys.RemoveWhere(static enemy => !enemy.active);

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.targetUnit is not Foe { isDaodi: true } foe || !enemys.Contains(foe) || !Chance(bookData.finalRate))
            return;

        (foe.stateMachine.currentState as FoeHitFly)?.Prolong(BookConfig.aTime);
        enemys.Remove(foe);
    }
}

/// <summary>A foe who gets up after a launch is slowed for a while. Bosses are not.</summary>
public sealed class BookSkill5 : BookSkill
{
    private readonly List<UnitSpeedObject> objs = [];

    public override void enemyTriggerHitflyStop(Unit enemy)
    {
        if (enemy is not Foe { isBoss: false } foe)
            return;

        var slow = objs.Find(known => !known.deleteLater && known.unit == foe);
        if (slow == null)
        {
            objs.Add(slow = new UnitSpeedObject());
            slow.start(foe);
            foe.addBuff(slow);
        }

        slow.start(BookConfig.aTime, bookData.finalRate);
    }

    public override void update(float dt)
    {
        base.update(dt);
        foreach (var slow in objs)
            slow.update(dt);
        objs.RemoveAll(static slow => slow.deleteLater);
    }

    public override void resetBeginEvent() => EndAll();

    public override void stop(bool dispose)
    {
        EndAll();
        base.stop(dispose);
    }

    private void EndAll()
    {
        foreach (var slow in objs.Where(static slow => !slow.deleteLater))
            slow.stop();
        objs.Clear();
    }
}

/// <summary>A launch may kill some of the launched foes at once, but no boss.</summary>
public class BookSkill145 : BookSkill
{
    public override void triggerEnemyHitflyAction(ESkillEffectParameters ps)
    {
        if (!HearsCue || ps.hitflyEnemys.Count == 0 || !Chance(bookData.finalRate))
            return;

        foreach (var foe in ps.hitflyEnemys.Where(static foe => !foe.isBoss).Take(Math.Max(BookConfig.aCount, 1)))
        {
            var blow = getHurtParameters();
            (blow.targetUnit, blow.change) = (foe, -foe.healthIns.currentHealth);
            blow.addHurtSource(UnitHurtSource.Seckill);
            blow.hurt();
        }
    }
}

public sealed class BookSkill166 : BookSkill145
{
    protected override bool? Condition => InWarningArea;
}

/// <summary>Once armed, the hero's next attack on a foe who lies on the ground becomes a series of stronger hits.</summary>
public sealed class BookSkill35 : BookSkillByESkillCount
{
    private bool canTrigger;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.atkStartEvent += atkStartEvent);
    }

    public override void triggerEffect(EquipmentSkill? skill) => canTrigger = true;

    private void atkStartEvent(Foe? enemy)
    {
        if (hero.daodiAtkAni)
        {
            if (enemy is not { isDaodi: true })
                hero.removeDaodiAtk();
        }
        else if (canTrigger && enemy is { isDaodi: true, canTriggerDaodiAtk: true })
        {
            canTrigger = false;
            hero.triggerDaodiAtk(enemy.remainCanTriggerDaodiAtkDelay, bookData.finalRate);
        }
    }
}
