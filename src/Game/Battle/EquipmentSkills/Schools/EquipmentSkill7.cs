namespace Game.Battle;

/// <summary>First skill of blades: blows on the foe in front, which leave the weapon's wounds.</summary>
public class EquipmentSkill7 : EquipmentSkillByMore
{
    public override void triggerEffect()
    {
        var shot = ShotAt(hero.findFrontTargetByFaceDirection(AnyFoe)?.footCenter ?? hero.footCenter);
        shot.dots = weaponDots;
        if (_currentTriggerCount == 1)
            shot.dotSource = DotSource.Skill;
        shot.name = equipmentIns.instance.low ? "eft_skill_28" : "eft_skill_11";
        hero.createBullet(shot);
    }
}
