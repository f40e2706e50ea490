namespace Game.Battle;

/// <summary>A ring of blades flies outwards from the hero, and leaves the weapon's wounds.</summary>
public sealed class EquipmentSkill33013 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        var count = (int)SkillConfig.value;
        var first = getCCRandom01() * MathF.PI;
        for (var i = 0; i < count; i++)
        {
            var radian = first + MathF.Tau * i / count;
            var shot = ShotFrom(hero.bodyCenter + new Vector2(MathF.Cos(radian), MathF.Sin(radian)), radian);
            (shot.duration, shot.dots, shot.dotSource) = (shot.config.time, weaponDots, DotSource.Skill);
            hero.createBullet(shot);
        }
    }
}
