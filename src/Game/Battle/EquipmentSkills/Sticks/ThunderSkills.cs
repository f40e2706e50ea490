namespace Game.Battle;

/// <summary>First skill of the thunder staff: one bolt, which finds its own place.</summary>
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

/// <summary>Third skill of the thunder staff: the bolts of the weapon's ability get this skill's rate in addition.</summary>
public sealed class EquipmentSkill440503 : JingleiSkill1
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.triggerJLAbilityBulletEvent += shot => updateAttackRate(shot));
    }
}
