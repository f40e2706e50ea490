namespace Game.Battle;

/// <summary>After a few dodges with one kind of weapon, the next strike is critical and does more.</summary>
public class EquipmentCapNextCritByDodgeCount : EquipmentCap
{
    private readonly EveryNth dodges = new();
    private bool _needTriggerEffect;

    /// <summary>No weapon is of this kind: a subclass names one.</summary>
    public virtual int weaponCategory => IC.NotFound;

    public virtual float actualMulByNextCrit => cap.actualMul;

    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) =>
        _needTriggerEffect |= hero.hasWeapon(weaponCategory) && dodges.Reaches(cap.actualCount);

    public override void beforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (ps.IsStrikeOnFoe)
            triggerEffectByBeforeTriggerCriticalAction(ps);
    }

    public virtual void triggerEffectByBeforeTriggerCriticalAction(UnitHurtParameters ps)
    {
        if (_needTriggerEffect)
            ps.updateCrit(1, actualMulByNextCrit);
        _needTriggerEffect = false;
    }
}
