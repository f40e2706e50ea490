namespace Game.Battle;

/// <summary>First skill of swords: cuts that fly straight ahead.</summary>
public class EquipmentSkill4 : EquipmentSkillByMore
{
    public override void triggerEffect() => hero.createBullet(ShotFrom(hero.footCenter, RadianOf(Forward)));
}
