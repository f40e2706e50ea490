namespace Game.Meta;

/// <summary>Normal hits heal the hero.</summary>
public sealed class AbilitySkill9006 : AbilitySkill
{
    private readonly LifeSteal steal = new();

    public override void BattleObject_waveStartEvent() => steal.BeginWave();

    public override void hurtUnitEvent(UnitHurtParameters ps)
    {
        if (steal.Count(hero, ps, Config.aCount, abilityData.finalRate, Config.aRate))
            triggerDialog();
    }
}

/// <summary>At low health, the hero takes less damage.</summary>
public sealed class AbilitySkill9007() : AbilityConditionSkill(BattleProperty.DamageReduce, "eft_skill_50")
{
    protected override bool? Condition => HealthFraction <= Config.aHealthRate;
}

public sealed class AbilitySkill9010() : AbilityPropertySkill(BattleProperty.HealthRate);

public sealed class AbilitySkill9014() : AbilityWarningPropertySkill(BattleProperty.DamageReduce, AbilitySkill9008.Aura);

public sealed class AbilitySkill9016() : AbilityPropertySkill(BattleProperty.HealthRate);

/// <summary>A golden bell protects the hero at the start, and again after each pause of "atime" seconds.</summary>
public sealed class AbilitySkill9015 : AbilitySaSkill
{
    private GoldenBell bell = null!;

    public override void enableUpdate(float dt)
    {
        bell.Update(dt);
        if (!bell.Stands && bell.Rested >= Config.aTime)
            bell.Lower(abilityData.finalTime);
    }

    protected override void Begin()
    {
        bell = new GoldenBell(this);
        bell.Lower(abilityData.finalTime);
        visible = false; // the first bell only sounds
    }
}

/// <summary>Instead of dying, the hero keeps a share of his health and gets a golden bell. Works "acount" times.</summary>
public sealed class AbilitySkill9022 : AbilitySaSkill
{
    private GoldenBell bell = null!;
    private int currentCount;

    public override void hurtBeforeAction(UnitHurtParameters ps)
    {
        var health = hero.healthIns;
        if (bell.Stands || currentCount >= Config.aCount || !ps.isHurt || ps.realChange + health.currentHealth > 0)
            return;

        ps.changeReal(abilityData.finalRate * health.maxHealth - ps.realChange - health.currentHealth);
        currentCount++;
        bell.Lower(abilityData.finalTime);
        Announce("长者祝福", 1);
    }

    public override void enableUpdate(float dt) => bell.Update(dt);

    protected override void Begin() => bell = new GoldenBell(this);
}
