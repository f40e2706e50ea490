namespace Game.Battle;

/// <summary>Gives the hero the LongHun form. Each firing has a tag of its own, so that their dodge bonuses add up.</summary>
public sealed class EquipmentSkill440303 : EquipmentSkillStarting<EquipmentSkillAbility440303>
{
    private int _index;

    public override string skillAbilityTag => $"{skillAbilityClassName}{_index}";

    public override void triggerSkillAbility()
    {
        base.triggerSkillAbility();
        _index++;
    }
}

/// <summary>
/// The LongHun form: after the beat of its opening animation the hero dodges more and every normal attack is critical.
/// </summary>
public sealed class EquipmentSkillAbility440303 : EquipmentSkillAbilityPropertyByDuration
{
    private SkeletonAnimation sa = null!;
    private SkeletonAnimation sa1 = null!;

    public override string propertyType => BattleProperty.Dodge;

    public override float propertyValue => (float)skillIns.instance.finalRate;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        sa = KeepHiddenFigure("eft_skill_116", SortingLayer.UnitEffect, () =>
            skillStatus = EquipmentSkillAbilityByDurationStatus.Stay);
        PlayOnce(sa, "skill1", hero.footCenter);
        sa1 = KeepFigure("eft_skill_117", SortingLayer.UnitEffect);
        sa1.setAnimation("skill1", true);
        sa1.visible = false;
        hero.addForm(HeroForm.LongHun);
        Scope.Defer(() => hero.removeForm(HeroForm.LongHun));
    }

    public override void runPrepare() { }

    public override void runStay()
    {
        base.runStay();
        sa1.visible = true;
    }

    public override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        sa.xy = sa1.xy = hero.footCenter;
    }

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (skillStatus == EquipmentSkillAbilityByDurationStatus.Stay && (ps.normal || ps.normalSource))
            ps.updateCrit(1, skillIns.instance.finalMul);
    }
}
