namespace Game.Battle;

/// <summary>For a while the hero's dodge has a minimum and his normal attacks do more damage.</summary>
public class EquipmentSkillAbility130401 : EquipmentSkillAbilityByDuration
{
    private SkeletonAnimation sa = null!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        HoldProperty(BattleProperty.MinDodge, SkillConfig.rate);
        HoldProperty(BattleProperty.NormalDamageRate, skillIns.instance.finalMul);
        sa = KeepFigure("eft_skill_57", SortingLayer.UnitEffect);
        sa.setAnimation("skill1", true);
    }

    public override void update(float dt)
    {
        base.update(dt);
        sa.xy = hero.groundCenter;
    }
}

public sealed class EquipmentSkillAbility130402 : EquipmentSkillAbility130401;

public sealed class EquipmentSkillAbility130403 : EquipmentSkillAbility130401;
