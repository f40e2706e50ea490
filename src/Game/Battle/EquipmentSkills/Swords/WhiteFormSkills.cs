namespace Game.Battle;

/// <summary>Fires one bullet under the nearest foe.</summary>
public sealed class EquipmentSkill25007() : EquipmentSkillByShot(delay: 0.5f)
{
    protected override BulletInstanceData Shot()
    {
        var shot = ShotAt(hero.findNearestTarget(HiddenToo)?.groundCenter ?? hero.groundCenter);
        shot.ani = "skill1";
        return shot;
    }
}

/// <summary>Gives the hero the FQY form, which ends at the latest when the weapon is taken off.</summary>
public sealed class EquipmentSkill25008 : EquipmentSkillStarting<EquipmentSkillAbility25008>
{
    public override void stop(bool dispose)
    {
        if (!dispose)
            hero.removeSkillByTag(skillAbilityClassName);
        base.stop(dispose);
    }
}

/// <summary>Bursts the signs on every foe, with more damage in the FQY form.</summary>
public sealed class EquipmentSkill25009 : EquipmentSkill6
{
    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        updateAttackRateByRate(
            parameters, damageRate, SkillConfig.attackRate * (hero.isFQY ? 1 + skillIns.instance.finalRate : 1));
}

/// <summary>The FQY form: the hero wears another skin, dodges more, and every normal attack is critical.</summary>
public sealed class EquipmentSkillAbility25008 : EquipmentSkillAbilityPropertyByDuration
{
    private const int Skin = 900000;

    private SkinIns? skinIns;

    public override string propertyType => BattleProperty.Dodge;

    public override float propertyValue => SkillConfig.rate;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        hero.addForm(HeroForm.FQY);
        skinIns = battleObject.hero.addSkin(SkinDataHandler.Instance.configRoot.getConfig(Skin), -1, SkinPriority.Skin);
    }

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttack)
            ps.updateCrit(1, skillIns.instance.finalMul);
    }

    public override void stop(bool dispose)
    {
        battleObject.hero?.removeSkin(skinIns, dispose);
        skinIns = null;
        hero.removeForm(HeroForm.FQY);
        base.stop(dispose);
    }
}
