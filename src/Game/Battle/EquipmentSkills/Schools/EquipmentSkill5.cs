namespace Game.Battle;

/// <summary>Second skill of swords: its one or two bullets, at the hero's feet.</summary>
public class EquipmentSkill5 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        if (SkillConfig.bulletConfig is { } first)
            hero.createBullet(createBulletInstance(first, hero.footCenter));
        if (SkillConfig.bullet1Config is { } second)
            hero.createBullet(createBulletInstance(second, hero.footCenter));
    }
}
