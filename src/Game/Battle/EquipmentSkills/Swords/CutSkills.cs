namespace Game.Battle;

/// <summary>Fires its bullet at the hero's feet, on the layer that collides with the hero instead of the foes.</summary>
public sealed class EquipmentSkill23004 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        unitMgr.createHeroOtherBullet(ShotAt(hero.footCenter));
    }
}

/// <summary>Fires one cut to each side.</summary>
public sealed class EquipmentSkill23007 : EquipmentSkillByOnce
{
    public override void triggerEffect()
    {
        base.triggerEffect();
        createBullet(0);
        createBullet(MathF.PI);
    }

    public void createBullet(float radian) => hero.createBullet(ShotFrom(hero.footCenter, radian));
}

/// <summary>A series of cuts, each further ahead of the place where the hero stood.</summary>
public sealed class EquipmentSkill23010 : EquipmentSkillByMore
{
    private Vector2 _beginXY;
    private Vector2 _offsetXY;

    public override void triggerEffectStart()
    {
        base.triggerEffectStart();
        (_beginXY, _offsetXY) = (hero.groundCenter + new Vector2(2 * Facing, 0), new Vector2(1.5f * Facing, 0));
    }

    public override void triggerEffect() => unitMgr.createHeroBullet(ShotAt(_beginXY + _offsetXY * _currentTriggerCount));
}
