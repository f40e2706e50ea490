namespace Game.Battle;

/// <summary>Melee combat: the unit's strikes, the units that it touches, and its counter stance.</summary>
public partial class HealthUnit
{
    private const string MixDisplay = Tag.MixDisplay;

    private bool _isCounter;

    /// <summary>Called when a melee strike has hit another unit.</summary>
    public Action<Unit>? triggerTargetDamageActionByMeleeBullet { get; set; }

    /// <summary>The opponents that touch the unit at the moment.</summary>
    public HashSet<Unit> contactUnits { get; private set; } = null!;

    /// <summary>The group of those opponents: one of <see cref="UnitGroup"/>.</summary>
    public virtual int contactUnitGroup => UnitGroup.Max;

    /// <summary>Whether the unit counters melee strikes.</summary>
    public bool isCounter
    {
        get => _isCounter;
        set
        {
            if (_isCounter == value)
                return;

            _isCounter = value;
            isCounterObject.result = value;
        }
    }

    /// <summary>True while any caller wants the unit to counter; <see cref="isCounter"/> is one of them.</summary>
    public BoolObject isCounterObject { get; private set; } = null!;

    /// <summary>Creates a bullet on the unit's side. Null for units that cannot shoot.</summary>
    public virtual Bullet? createBullet(BulletInstanceData data) => null;

    /// <summary>Creates a melee strike, which hurts wherever the figure's hit boxes go.</summary>
    /// <param name="duration">Duration in seconds.</param>
    /// <param name="boxSa">The figure with the hit boxes; null for the unit's own.</param>
    public MeleeBullet? createMeleeBullet(
        float duration = float.MaxValue,
        DamageType damageType = DamageType.MultipleOnce,
        bool isNormal = false,
        double damageRate = 1,
        SkeletonAnimation? boxSa = null) =>
        BulletDataHandler.Instance.configRoot.getConfig(0) is { } config
            ? createMeleeBullet(config, duration, damageType, isNormal, damageRate, boxSa)
            : null;

    public MeleeBullet? createMeleeBullet(
        BulletConfig con, float duration, DamageType damageType, bool isNormal, double damageRate, SkeletonAnimation? boxSa)
    {
        var data = new BulletInstanceData(con, this, Vector2.Zero)
        {
            duration = duration,
            damageType = damageType,
            isNormal = isNormal,
            attackRate = con.attackRate * damageRate,
            boxSa = boxSa ?? sa,
        };
        return createBullet(data) as MeleeBullet;
    }

    public void triggerTargetDamageByMeleeBullet(Unit unit) => triggerTargetDamageActionByMeleeBullet?.Invoke(unit);

    public void beginContact(Unit unit)
    {
        if (unit.assailable && unit.group == contactUnitGroup && contactUnits.Add(unit))
            unit.pushAction += Unit_PushAction;
    }

    public void endContact(Unit unit)
    {
        if (contactUnits.Remove(unit))
            unit.pushAction -= Unit_PushAction;
    }

    public virtual void startCounter()
    {
        isCounterObject = new BoolObject(false);
        _isCounter = false;
    }

    public virtual void stopCounter()
    {
        isCounterObject.clear();
        _isCounter = false;
    }

    public virtual void startSkill() => triggerHurtMixSkill();

    public virtual void stopSkill() => removeSkillByTag(MixDisplay);

    /// <summary>Lets the figure play hurt animations on top of its current one.</summary>
    public virtual void triggerHurtMixSkill() => triggerSkillInterval(nameof(UnitHurtMixSkill), MixDisplay);

    private void stopBullet() => triggerTargetDamageActionByMeleeBullet = null;

    private void startContact() => contactUnits = [];

    private void stopContact()
    {
        foreach (var unit in contactUnits)
            unit.pushAction -= Unit_PushAction;
        contactUnits.Clear();
    }

    /// <summary>Ends the contact with a unit that left the field, for which no event comes.</summary>
    private void Unit_PushAction(Unit unit) => endContact(unit);
}
