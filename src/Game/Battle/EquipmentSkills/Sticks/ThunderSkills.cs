namespace Game.Battle;

/// <summary>Thunder staff, first skill: one bolt that finds its place by itself.</summary>
public sealed class EquipmentSkill440501 : JingleiSkill
{
    public override float extraEffectDelay => 1;

    public override void triggerNormalEffect()
    {
        var shot = ShotAt(Vector2.Zero);
        finalAttackRate += shot.attackRate;
        hero.createBullet(shot);
    }
}

public sealed class EquipmentSkill440502 : JingleiSkill1;

/// <summary>Thunder staff, third skill: the bolts of the weapon's ability take its rate as well.</summary>
public sealed class EquipmentSkill440503 : JingleiSkill1
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.triggerJLAbilityBulletEvent += shot => updateAttackRate(shot));
    }
}
