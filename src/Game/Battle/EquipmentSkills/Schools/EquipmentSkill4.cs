namespace Game.Battle;

/// <summary>Sword, first skill: cuts that fly straight ahead.</summary>
public class EquipmentSkill4 : EquipmentSkillByMore
{
    public override void triggerEffect() => hero.createBullet(ShotFrom(hero.footCenter, RadianOf(Forward)));
}
