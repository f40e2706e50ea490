namespace Game.Battle;

/// <summary>Second skill of blades: one great blow on the foe in front.</summary>
public class EquipmentSkill8 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        var shot = ShotAt(hero.findFrontTargetByFaceDirection(AnyFoe)?.footCenter ?? hero.footCenter);
        (shot.dots, shot.dotSource) = (weaponDots, DotSource.Skill);
        hero.createBullet(shot);
    }
}
