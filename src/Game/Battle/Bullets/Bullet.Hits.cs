namespace Game.Battle;

/// <summary>Which units the bullet hits, and what a hit does.</summary>
public partial class Bullet : DamageObjectDelegate
{
    private const string UsualImpact = "impact1";

    /// <summary>Impacts are drawn smaller than they were made, so that a foe under many of them stays visible.</summary>
    private const float ImpactScale = 0.6f;

    /// <summary>Called after each hit that came from a touch.</summary>
    public Action<Bullet, Unit>? triggerTargetDamageAction { get; set; }

    /// <summary>How the bullet ended.</summary>
    public BulletImpactType impactType { get; set; }

    /// <summary>The number of hits so far, of which the first ones leave damage over time.</summary>
    public int dotCount { get; private set; }

    public override int ignoreHurtGroup => instanceData.sourceUnit?.ignoreHurtGroup ?? -1;

    /// <summary>Whether the bullet may hit its own side.</summary>
    public virtual bool ignoreCheckSourceUnitGroup => false;

    /// <summary>The name of the collider that the bullet hits; it ignores all others.</summary>
    public virtual string ignoreColliderName => instanceData.ignoreColliderName;

    /// <summary>Whether a touch that lasts counts as a new one at every second physics step.</summary>
    public virtual bool needPresolveContactToBegin => false;

    public virtual double instanceAttackRate => instanceData.attackRate;

    public override double baseAttack => instanceData.actualAttack > 0 ? instanceData.actualAttack : AttackerAttack;

    public override double attack => instanceData.actualAttack > 0
        ? bulletConfig.attackRate * instanceData.actualAttack
        : AttackerAttack * instanceAttackRate;

    /// <summary>Where the impact's figure appears: on the unit that was hit, else at the bullet.</summary>
    public virtual Vector2 impactPoint =>
        impactType == BulletImpactType.Contact && _impactPoint.LengthSquared() >= 1e-10f ? _impactPoint : bodyCenter;

    protected Vector2 _impactPoint { get; set; }

    /// <summary>Set at a beat of the figure: the next update makes the strike.</summary>
    protected bool _canTriggerHurt { get; set; }

    protected DamageObject _damageObject { get; private set; } = null!;

    private int needPresolveContactToBeginCount { get; set; }

    private double AttackerAttack =>
        ((instanceData.attackSourceUnit ?? instanceData.sourceUnit) as HealthUnit)?.healthIns.attack ?? 0;

    public void beginContactWithFoe(Contact2D contact) => beginContactByDamageObject(contact);

    public void beginContactWithNpc(Contact2D contact) => beginContactByDamageObject(contact);

    public void beginContactWithHero(Contact2D contact) => beginContactByDamageObject(contact);

    public void endContactWithFoe(Contact2D contact) => endContactByDamageObject(contact);

    public void endContactWithNpc(Contact2D contact) => endContactByDamageObject(contact);

    public void endContactWithHero(Contact2D contact) => endContactByDamageObject(contact);

    public void presolveContactWithFoe(Contact2D contact)
    {
        if (!needPresolveContactToBegin || ++needPresolveContactToBeginCount < 2)
            return;

        needPresolveContactToBeginCount = 0;
        beginContactByDamageObject(contact);
    }

    /// <summary>A bullet that hits only once ends when it touches the ground.</summary>
    public void beginContactWithRoom(Contact2D contact)
    {
        if (contact is { otherUnit: not null, otherColliderName: Lowercase.Bottom } && _damageObject.damageType == DamageType.Once)
            deleteDirty();
    }

    public virtual void beginContactWithEdge(Contact2D contact) => skillManager.beginContactWithEdge(contact);

    public virtual bool ignoreDamageContact(Contact2D contact) =>
        contact.otherColliderName != ignoreColliderName
        || !assailable
        || contact.otherUnit is not { } other
        || !ignoreCheckSourceUnitGroup && sourceUnitGroup == other.sourceUnitGroup
        || ignoreHurtGroup == other.group
        || !contact.ownCollider.Enabled
        || contact.otherCollider is not { Enabled: true };

    public virtual void beginContactByDamageObject(Contact2D contact)
    {
        if (!ignoreDamageContact(contact))
            _damageObject.beginContact(contact);
    }

    public virtual void endContactByDamageObject(Contact2D contact)
    {
        if (!ignoreDamageContact(contact))
            _damageObject.endContact(contact);
    }

    public virtual bool canUpdateDamage() => true;

    public virtual bool checkContact(Contact2D contact) => contact.otherUnit is { } other && checkContactUnit(other);

    public virtual bool checkContactUnit(Unit unit) =>
        unit.assailable
        && (unit is not HealthUnit living
            || living.canBeAttackObj.result && (!instanceData.isNormal || living.canBeAttackByNormalObj.result));

    public virtual void beginContactByOnce(Contact2D contact) => deleteDirty();

    public virtual void addDamageUnit(DamageUnitObject parameters) { }

    public virtual void removeDamageUnit(DamageUnitObject parameters) { }

    public virtual void updateMultipleTimes(float dt) { }

    public virtual void triggerTargetDamageByParameters(Unit unit, DamageUnitObject parameters) => HitAndTell(unit);

    public virtual void triggerTargetDamageByContact(Unit unit, Contact2D contact) => HitAndTell(unit);

    public virtual bool checkTriggerTargetDamage(Unit? unit) => unit is { active: true, activeSelf: true };

    /// <summary>Hits a unit, even one that the bullet does not touch.</summary>
    public virtual void triggerTargetDamage(Unit unit)
    {
        if (!checkTriggerTargetDamage(unit))
            return;

        _impactPoint = unit.bodyCenter;
        impactType = BulletImpactType.Contact;
        if (instanceData.damageMode == DamageMode.ByESkill)
            triggerTargetDamageByESkill(unit);
        else if (unit is HealthUnit)
            getHurtParameters(unit).hurt();
        triggerTargetDot(unit);
        triggerTargetSign(unit);
        triggerTargetStun(unit);
        triggerTargetLock(unit);
        triggerTargetDamageSucc(unit);
    }

    public virtual void triggerTargetDamageByESkill(Unit unit) { }

    public virtual void triggerTargetDamageSucc(Unit unit) { }

    public virtual UnitHurtParameters getHurtParameters(Unit unit)
    {
        var parameters = new UnitHurtParameters(instanceData.hurtTypes)
        {
            id = battleObject.getHurtId(),
            critData = instanceData.critData is { } crit ? crit with { } : null, // skills raise it for one hit, not for the shot
            baseChange = -baseAttack,
            change = -attack,
            bulletInstanceData = instanceData,
            dots = instanceData.dots,
            sourceUnit = instanceData.sourceUnit as HealthUnit,
            targetUnit = (unit as HealthUnit)!,
            currentUnit = this,
            bookSource = instanceData.bookSource,
            needSourceUnitRate = instanceData.needSourceUnitRate,
        };
        foreach (var source in instanceData.hurtSources)
            parameters.addHurtSource(source);
        return parameters;
    }

    /// <summary>Counts a hit. Once enough hits have left their damage over time, further ones leave none.</summary>
    public void triggerTargetDot(Unit unit)
    {
        if (++dotCount >= Math.Max(bulletConfig.dotCount, 1) + instanceData.dotCount)
            instanceData.dots = null;
    }

    public void triggerTargetSign(Unit unit)
    {
        if (instanceData.signCount < 1 || unit is not HealthUnit target)
            return;

        var hero = instanceData.sourceUnit as Hero;
        if (unit.group == UnitGroup.Foe && hero?.hasWeapon(WeaponCategory.Sword) == false
            || FloatConvert.toCCRandom01(1) >= instanceData.signRate)
            return;

        var count = instanceData.signCount;
        foreach (var extra in instanceData.extraSignObjs ?? [])
        {
            if (extra.rate > 0 && FloatConvert.toCCRandom01(1) < extra.rate)
                count += extra.count;
        }

        if (hero != null && instanceData.signSource == SignSource.EquipmentSkill)
            hero.addSignToUnit(target, count, SignSource.EquipmentSkill);
        else
            target.addSign(count, count);
    }

    public void triggerTargetStun(Unit unit)
    {
        if (instanceData.stunTime <= 0)
            return;

        if (unit is Hero { isStun: false, invincible: false } hero)
        {
            hero.enterStunState(instanceData.stunTime);
        }
        else if (unit is Foe { group: UnitGroup.Foe } foe)
        {
            foe.StunNowOrOnLanding(instanceData.stunTime);
        }
    }

    public void triggerTargetLock(Unit unit)
    {
        if (instanceData.lockTime <= 0 || instanceData.hurtLockCount > 0 && ++instanceData.curHurtCount < instanceData.hurtLockCount)
            return;

        instanceData.curHurtCount = 0;
        if (unit is Foe { group: UnitGroup.Foe } foe)
            foe.enterLockState(Math.Max(instanceData.lockTime, foe.lockTime));
    }

    public virtual bool checkCreateImpact() => !string.IsNullOrEmpty(instanceData.impactSa) && impactType != BulletImpactType.Normal;

    /// <summary>Shows the impact's figure, if the shot has one and the bullet met somebody.</summary>
    public virtual SkeletonAnimation? createImpact(Vector2 point)
    {
        if (!checkCreateImpact() || !battleObject.sparks.Ask(instanceData.impactSa!, point))
            return null;

        var impact = parentNode.PutFigure(instanceData.impactSa!, point, SortingLayer.Bullet, sorted: true, scale: ImpactScale);
        if (impact == null)
            return null;

        impact.runRemoveActionByAnimationAsINode(instanceData.impactAni ?? UsualImpact);
        return impact;
    }

    public virtual bool canTriggerHurt(Unit target) => target is { active: true, assailable: true };

    /// <summary>If a strike is due, hits the first unit that can be hit.</summary>
    public virtual void updateTriggerHurtByUnits()
    {
        if (!_canTriggerHurt)
            return;

        foreach (var touched in _damageObject.damageUnits.Array)
        {
            if (!canTriggerHurt(touched.unit))
                continue;

            triggerTargetDamageByParameters(touched.unit, touched);
            _canTriggerHurt = false;
            return;
        }
    }

    /// <summary>If a strike is due, hits all units that touch the bullet.</summary>
    public virtual void updateTriggerHurtByOnce()
    {
        if (!_canTriggerHurt)
            return;

        _canTriggerHurt = false;
        foreach (var touched in _damageObject.damageUnits.Array)
        {
            if (canTriggerHurt(touched.unit))
                triggerTargetDamageByParameters(touched.unit, touched);
        }
    }

    public bool inRange(Unit target, float range) => Vector2.Distance(footCenter, target.footCenter) < range;

    /// <param name="targetGroup">One of <see cref="UnitGroup"/>.</param>
    public IEnumerable<Unit> findRangeTarget(int targetGroup, float maxRange, float minRange = 0)
    {
        foreach (var unit in unitMgr.activeUnits(targetGroup))
        {
            if (unit.assailable && unit != this && inRange(unit, maxRange) && !inRange(unit, minRange))
                yield return unit;
        }
    }

    public HealthUnit? findRangeNearestTarget(int targetGroup, float maxRange = float.MaxValue, float minRange = 0) =>
        findRangeTarget(targetGroup, maxRange, minRange).MinBy(unit => Vector2.Distance(footCenter, unit.footCenter)) as HealthUnit;

    /// <summary>
    /// Whether a unit with its feet at this point stands at the bullet's height. Strikes on the ground reach no others.
    /// </summary>
    protected bool InBand(Vector2 foot) => MathF.Abs(foot.Y - footCenter.Y) <= size.Y / 2;

    /// <summary>For bullets that take a share of the target's maximum health instead of using the shooter's attack.</summary>
    protected UnitHurtParameters ByHealth(UnitHurtParameters parameters)
    {
        parameters.change = -instanceAttackRate * parameters.targetIns.maxHealth;
        return parameters;
    }

    private void HitAndTell(Unit unit)
    {
        triggerTargetDamage(unit);
        triggerTargetDamageAction?.Invoke(this, unit);
    }
}
