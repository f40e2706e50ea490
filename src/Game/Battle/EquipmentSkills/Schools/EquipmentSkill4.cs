namespace Game.Battle;

/// <summary>Sword, first skill: cuts that fly straight ahead.</summary>
public class EquipmentSkill4 : EquipmentSkillByMore
{
    public override void triggerEffect()
    {
        var shot = ShotAt(hero.footCenter);
        var radian = hero.scaleX * _scale > 0 ? 0 : MathF.PI;
        shot.locus = new LocusData { speed = shot.config.speed, radian = radian, deleteType = BulletDeleteType.moveRange };
        hero.createBullet(shot);
    }
}
