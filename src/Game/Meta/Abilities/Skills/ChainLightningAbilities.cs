namespace Game.Meta;

/// <summary>Chain lightning. The number of hits is the hero's property "sdlCount".</summary>
public abstract class AbilitySDLSkill : AbilitySkill
{
    /// <param name="foe">The first target; null aims at the nearest foe.</param>
    /// <returns>Whether it was fired.</returns>
    public bool triggerEffect(Foe? foe)
    {
        var count = (int)hero.getProperty(BattleProperty.sdlCount);
        if (count < 1 || (foe is { active: true } ? foe : hero.findNearestTarget()) is not { } target)
            return false;

        var chain = MakeChain(Config.bullet!, target, count, Config.aRange, abilityData.finalRate * hero.sdlDamageRate);
        chain.catapult!.needAddRemainCount = false;
        chain.catapult.singleUnitCount = (int)MathF.Ceiling(Config.aRate1 * count);
        chain.catapult.unitCounts[target] = 1;
        hero.createSDLBullet(chain);
        return true;
    }
}

/// <summary>Fires chain lightning after a number of normal attacks. The abilities 4001 to 4012 build on it.</summary>
public sealed class AbilitySkill4 : AbilitySDLSkill
{
    private int currentCount;

    public override void heroOnAttackEvent(Foe foe)
    {
        if (Counted(ref currentCount, (int)hero.getProperty(BattleProperty.sdlTriggerCount)))
            triggerEffect(foe);
    }

    protected override void Begin()
    {
        HoldBase(BattleProperty.sdlTriggerCount, Config.aCount);
        HoldBase(BattleProperty.sdlCount, Config.aCount1);
        HoldBase(BattleProperty.sdlDamageRate, 1); // abilities use it as a factor; books add it to 1
    }
}

/// <summary>Fires chain lightning at the first attack of each wave.</summary>
public sealed class AbilitySkill4001 : AbilitySDLSkill
{
    private bool canAttack = true;

    public override void BattleObject_waveStartEvent() => canAttack = true;

    public override void heroOnAttackEvent(Foe foe) => canAttack = canAttack && !triggerEffect(foe);
}

/// <summary>May fire chain lightning half a second after an event. Ignores further events until then.</summary>
public abstract class AbilityLateSDLSkill : AbilitySDLSkill
{
    private const float Delay = 0.5f;

    private float? left;
    private Foe? target;

    public override void enableUpdate(float dt)
    {
        if (!((left -= dt) <= 0))
            return;

        triggerEffect(target); // before the wait ends, so that its own bullet doesn't trigger it again
        (left, target) = (null, null);
    }

    protected void MayFollow(Foe? foe)
    {
        if (left == null && getCCRandom01() < abilityData.finalRate)
            (left, target) = (Delay, foe);
    }
}

/// <summary>Chain lightning may be followed by another one.</summary>
public sealed class AbilitySkill4005 : AbilityLateSDLSkill
{
    protected override void Begin() =>
        Scope.Listen(hero, it => it.createSDLBulletAction += bullet => MayFollow(bullet?.instanceData?.locus?.targetUnit as Foe));
}

/// <summary>Any attack may be followed by chain lightning.</summary>
public sealed class AbilitySkill4011 : AbilityLateSDLSkill
{
    public override void heroOnAttackEvent(Foe foe) => MayFollow(foe);
}

/// <summary>Chain lightning does more damage if it has at least "acount" hits.</summary>
public sealed class AbilitySkill4006 : AbilitySaSkill
{
    protected override void Begin()
    {
        Scope.Listen<HealthUnit>(hero, it => it.changePropertyEvent += (property, _, _) =>
        {
            if (property == BattleProperty.sdlCount)
                checkSdlCount();
        });
        checkSdlCount();
    }

    protected override void ValuesChanged() => checkSdlCount();

    private void checkSdlCount() =>
        setProperty(BattleProperty.sdlDamageRate, hero.getProperty(BattleProperty.sdlCount) >= Config.aCount ? abilityData.finalRate : 0);
}

public sealed class AbilitySkill4002() : AbilityCountSkill(BattleProperty.sdlTriggerCount);

public sealed class AbilitySkill4003() : AbilityCountSkill(BattleProperty.sdlCount);

public sealed class AbilitySkill4004() : AbilityPropertySkill(BattleProperty.sdlDamageRate);

public sealed class AbilitySkill4007() : AbilityPropertySkill(BattleProperty.sdlDamageRate);

public sealed class AbilitySkill4008() : AbilityCountSkill(BattleProperty.sdlCount);

public sealed class AbilitySkill4009() : AbilityCountSkill(BattleProperty.sdlTriggerCount);

public sealed class AbilitySkill4010() : AbilityCountSkill(BattleProperty.sdlCount);

public sealed class AbilitySkill4012() : AbilityPropertySkill(BattleProperty.sdlDamageRate);
