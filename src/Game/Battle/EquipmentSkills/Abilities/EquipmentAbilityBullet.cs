namespace Game.Battle;

/// <summary>An ability that fires a volley of its bullet at a point.</summary>
public class EquipmentAbilityBullet : EquipmentAbility
{
    private readonly PhaseClock clock = new() { Length = 0.5f };
    private int _currentCount;
    private Vector2 _targetVec;

    public EquipmentAbilityBulletStatus abilityStatus { get; private set; }

    /// <summary>Adds bullets to a running volley; its remaining bullets fly to the new point too.</summary>
    public virtual void triggerSkill3Bullet(int count, Vector2 targetVec)
    {
        if (abilityStatus != EquipmentAbilityBulletStatus.Stay)
            clock.Elapsed = clock.Length;
        abilityStatus = EquipmentAbilityBulletStatus.Stay;
        _currentCount += count;
        _targetVec = targetVec;
        triggerEffectDisplay();
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (abilityStatus != EquipmentAbilityBulletStatus.Stay || !clock.Passed(dt))
            return;

        clock.Elapsed = 0;
        var shot = createBulletInstance(ability.config.bulletConfig!, _targetVec);
        shot.addHurtType(UnitHurtType.FistSkill);
        hero.createBullet(shot);
        if (--_currentCount <= 0)
            abilityStatus = EquipmentAbilityBulletStatus.None;
    }
}

public enum EquipmentAbilityBulletStatus
{
    None = 0,
    Stay = 1,
}
