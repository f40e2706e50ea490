namespace Game.Battle;

/// <summary>How it fights at close quarters: its strikes, whom it touches, and its stance against the strikes of others.</summary>
public partial class HealthUnit
{
    private const string MixDisplay = Tag.MixDisplay;

    private bool _isCounter;

    /// <summary>A strike of the unit did damage to another one.</summary>
    public Action<Unit>? triggerTargetDamageActionByMeleeBullet { get; set; }

    /// <summary>Those of the other side that touch it now.</summary>
    public HashSet<Unit> contactUnits { get; private set; } = null!;

    /// <summary>The group whose touches count, one of <see cref="UnitGroup"/>.</summary>
    public virtual int contactUnitGroup => UnitGroup.Max;

    /// <summary>The unit turns strikes back.</summary>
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

    /// <summary>All who want it to: <see cref="isCounter"/> is one of them.</summary>
    public BoolObject isCounterObject { get; private set; } = null!;

    /// <summary>Makes a bullet of its own side. None from kinds that don't shoot.</summary>
    public virtual Bullet? createBullet(BulletInstanceData data) => null;

    /// <summary>A strike: a box that hurts wherever the figure's own hit boxes go.</summary>
    /// <param name="duration">Seconds.</param>
    /// <param name="boxSa">The figure whose boxes they are; its own when there is none.</param>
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

    /// <summary>Lets its figure flinch while it goes on with what it does.</summary>
    public virtual void triggerHurtMixSkill() => triggerSkillInterval(nameof(UnitHurtMixSkill), MixDisplay);

    private void stopBullet() => triggerTargetDamageActionByMeleeBullet = null;

    private void startContact() => contactUnits = [];

    private void stopContact()
    {
        foreach (var unit in contactUnits)
            unit.pushAction -= Unit_PushAction;
        contactUnits.Clear();
    }

    /// <summary>One that leaves the field while it touches never ends the contact.</summary>
    private void Unit_PushAction(Unit unit) => endContact(unit);
}
