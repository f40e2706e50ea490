namespace Game.Battle;

/// <summary>
/// A series under one foe. A copy of the hero never charges this skill: he fires it too, without signs, when the hero starts his
/// from a danger mark.
/// </summary>
public class EquipmentSkill25004 : EquipmentSkill22006
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        if (!hero.isNormal)
            Scope.Listen(battleObject.hero, it => it.eSkillStartEvent += eSkillAddEvent);
    }

    public override void heroOnAttackEvent(Foe foe)
    {
        if (hero.isNormal)
            base.heroOnAttackEvent(foe);
    }

    public override int getSignCountByCreateBulletInstance(BulletConfig con) =>
        hero.isNormal ? base.getSignCountByCreateBulletInstance(con) : 0;

    private void eSkillAddEvent(EquipmentSkill skill)
    {
        if (skill.skillOrder == skillOrder && battleObject.inWarningArea(skill.hero))
            skillStatus = EquipmentSkillByMoreStatus.Prepare;
    }
}

public sealed class EquipmentSkill25005 : EquipmentSkill25004;

/// <summary>
/// Bursts the signs on every foe. When the hero fires it from a danger mark, his copy bursts a share of the signs too, which stay
/// on the foes.
/// </summary>
public sealed class EquipmentSkill25006 : EquipmentSkill6
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        if (!hero.isNormal)
            Scope.Listen(battleObject.hero, it => it.eSkillStartEvent += JoinIn);
    }

    public override void heroOnAttackEvent(Foe foe)
    {
        if (hero.isNormal)
            base.heroOnAttackEvent(foe);
    }

    private void JoinIn(EquipmentSkill skill)
    {
        if (skill.skillOrder == skillOrder && battleObject.inWarningArea(skill.hero))
            triggerEffectByRate((float)skillIns.instance.finalRate, removeSign: false);
    }
}
