namespace Game.Battle;

/// <summary>Third skill of blades: a wave of blades around the nearest foe.</summary>
public class EquipmentSkill9 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        var foe = hero.findNearestTarget();
        var shot = ShotAt(foe?.footCenter ?? hero.footCenter);
        (shot.targetUnit, shot.dots, shot.dotSource) = (foe, weaponDots, DotSource.Skill);
        hero.createBullet(shot);
        GameSoundManager.playSFX("Julangdaofa");
    }
}
