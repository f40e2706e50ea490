namespace Game.Battle;

/// <summary>Fires one bullet, which finds its own place.</summary>
public sealed class EquipmentSkill440401 : EquipmentSkillByShot
{
    protected override BulletInstanceData Shot() => ShotAt(Vector2.Zero);
}

/// <summary>Fires one bullet under the nearest foe, or ahead of the hero if there is none.</summary>
public sealed class EquipmentSkill440402 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        if (SkillConfig.bulletConfig != null)
            hero.createBullet(ShotAt(hero.findNearestTarget()?.groundCenter ?? hero.footCenter + new Vector2(3 * Facing, 0)));
    }
}

/// <summary>
/// The third skill of sticks. Its shots know whether the hero stands in a danger mark, or stood in one at the strike.
/// </summary>
public sealed class EquipmentSkill440403 : EquipmentSkill12
{
    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1)
    {
        var shot = base.createBulletInstance(con, pos, damageRate);
        shot.sourceUnitInWarning = sourceUnitInWarning || battleObject.inWarningArea(hero);
        return shot;
    }
}

/// <summary>For a while, each attack replaces the bullet that the hero holds with a new one.</summary>
public sealed class EquipmentSkillAbility440401 : EquipmentSkillAbilityByDuration
{
    private FTHJBullet? _bullet;

    public override void atkStartEvent(Foe? foe)
    {
        if (_bullet is { activeSelf: true })
            _bullet.Disappear();
        _bullet = hero.createBullet(ShotAt(Vector2.Zero)) as FTHJBullet;
    }
}
