namespace Game.Meta;

/// <summary>Fires bursts of shots, with a pause before each.</summary>
public abstract class AbilitySkillByMore : AbilitySkill
{
    private readonly PhaseClock wait = new();

    protected Volley Burst { get; } = new();

    /// <summary>Seconds before the next burst.</summary>
    protected abstract float Delay { get; }

    /// <returns>The number of shots in the burst.</returns>
    public abstract int triggerEffectStart();

    /// <summary>Fires one shot.</summary>
    public abstract void triggerEffect();

    public void triggerEffectPrepare() => (wait.Elapsed, wait.Length) = (0, Delay);

    public override void BattleObject_waveStartEvent() => wait.Elapsed = 0;

    public override void enableUpdate(float dt)
    {
        if (Burst.IsDue(dt))
        {
            triggerEffect();
            Burst.Count();
            if (!Burst.IsRunning)
                triggerEffectPrepare();
        }
        else if (!Burst.IsRunning && wait.Passed(dt))
        {
            TapticEngine.Haptic(HapticTypes.LightImpact);
            Burst.Start(triggerEffectStart(), Config.interval);
        }
    }
}

/// <summary>Every few seconds, swords fall on the weakest foe. The abilities 1001 to 1010 change this volley.</summary>
public sealed class AbilitySkill1 : AbilitySkillByMore
{
    private static readonly IgnoreObject Anybody = new(ignoreCanBeFind: true, ignoreCanBeAttack: true);

    private Foe? targetUnit;
    private float startRadian;
    private float radian;

    protected override float Delay => (float)hero.getProperty(BattleProperty.ljTime);

    public override int triggerEffectStart()
    {
        hero.triggerLJAction?.Invoke();
        var count = Math.Max(1, (int)hero.getProperty(BattleProperty.ljCount));
        (targetUnit, startRadian, radian) = (null, RandomSync.CCRANDOM_MINUS1_1 * MathF.PI, MathF.Tau / count);
        return count;
    }

    public override void triggerEffect()
    {
        triggerBulletEvent();
        hero.triggerCreateLJAction?.Invoke();
    }

    public override void addUnitHurtType(IHurtParameters parameters)
    {
        base.addUnitHurtType(parameters);
        parameters.addHurtType(UnitHurtType.LJ);
    }

    protected override void Begin()
    {
        ValuesChanged();
        Scope.Listen(hero, it => it.ljHurtUnitAction += extraCount =>
        {
            for (; extraCount > 0; extraCount--)
                triggerBulletEvent();
        });
        triggerEffectPrepare();
    }

    protected override void ValuesChanged()
    {
        HoldBase(BattleProperty.ljTime, Config.aTime);
        HoldBase(BattleProperty.ljCount, Config.aCount);
        HoldBase(BattleProperty.ljDamageRate, abilityData.finalRate);
    }

    private void triggerBulletEvent()
    {
        if (targetUnit is not { active: true })
            targetUnit = hero.findMinHealthTarget(Anybody);

        var place = hero.footCenter + new Vector2(MathF.Cos(startRadian + radian * Burst.Fired), 0);
        var sword = createBulletInstance(Config.bullet!, place, hero.getProperty(BattleProperty.ljDamageRate));
        sword.targetUnit = targetUnit;
        unitMgr.createHeroBullet(sword);
    }
}

public sealed class AbilitySkill1001() : AbilityCountSkill(BattleProperty.ljCount);

/// <summary>A sword that hits may call further swords.</summary>
public sealed class AbilitySkill1002 : AbilitySkill
{
    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (ps.lj && getCCRandom01() < Config.aRate)
            hero.ljHurtUnitAction?.Invoke(abilityData.finalCount);
    }
}

public sealed class AbilitySkill1003() : AbilityPropertySkill(BattleProperty.ljDamageRate);

public sealed class AbilitySkill1004() : AbilityPropertySkill(BattleProperty.ljTime)
{
    public override double propertyValue => abilityData.finalTime;
}

/// <summary>Counts the regular swords of each volley, without those that are added.</summary>
public abstract class AbilitySkillBySword : AbilitySkill
{
    private int curLJCount;

    /// <param name="number">The sword's number in the volley, from 1.</param>
    protected abstract void AfterSword(int number);

    protected override void Begin() => Scope.Listen(hero, it =>
    {
        it.triggerLJAction += () => curLJCount = 0;
        it.triggerCreateLJAction += () => AfterSword(++curLJCount);
    });
}

/// <summary>From the "acount"-th sword of a volley on, each calls further swords.</summary>
public sealed class AbilitySkill1005 : AbilitySkillBySword
{
    protected override void AfterSword(int number)
    {
        if (number >= Config.aCount)
            hero.ljHurtUnitAction?.Invoke(abilityData.finalCount);
    }
}

/// <summary>Swords do more damage after each of the first "acount" swords of a volley.</summary>
public sealed class AbilitySkill1006 : AbilitySkillBySword
{
    protected override void AfterSword(int number) =>
        setProperty(BattleProperty.ljDamageRate, number <= Config.aCount ? abilityData.finalRate : 0);
}

/// <summary>At low health, a volley may have more swords. Here "ahealthRate" is in percent, not a share.</summary>
public sealed class AbilitySkill1007 : AbilitySkill
{
    protected override void Begin() => Scope.Listen(hero, it => it.triggerLJAction += () =>
    {
        if (HealthFraction * 100 <= Config.aHealthRate && getCCRandom01() < Config.aRate)
            hero.ljHurtUnitAction?.Invoke(abilityData.finalCount);
    });
}

public sealed class AbilitySkill1008() : AbilityPropertySkill(BattleProperty.ljDamageRate);

public sealed class AbilitySkill1009() : AbilityCountSkill(BattleProperty.ljCount);

public sealed class AbilitySkill1010() : AbilityPropertySkill(BattleProperty.ljDamageRate);
