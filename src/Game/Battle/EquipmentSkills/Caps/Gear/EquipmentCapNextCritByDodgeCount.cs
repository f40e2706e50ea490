namespace Game.Battle;

/// <summary>After a few dodges with one kind of weapon, the next strike is critical and does more damage.</summary>
public class EquipmentCapNextCritByDodgeCount : EquipmentCap
{
    private readonly EveryNth dodges = new();
    private bool _needTriggerEffect;

    /// <summary>One of <see cref="WeaponCategory"/>. The default fits no weapon; subclasses name one.</summary>
    public virtual int weaponCategory => IC.NotFound;

    public virtual float actualMulByNextCrit => cap.actualMul;

    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) =>
        _needTriggerEffect |= hero.hasWeapon(weaponCategory) && dodges.Reaches(cap.actualCount);

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsNormalAttackOnFoe)
            triggerEffectByBeforeTriggerCriticalAction(ps);
    }

    public virtual void triggerEffectByBeforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (_needTriggerEffect)
            ps.updateCrit(1, actualMulByNextCrit);
        _needTriggerEffect = false;
    }
}
