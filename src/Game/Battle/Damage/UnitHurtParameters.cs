namespace Game.Battle;

/// <summary>
/// One hit, or one healing. Who deals it fills in what it is and calls <see cref="hurt"/>; on its way to the target's health all who
/// have a say in it read and change it.
/// </summary>
public partial class UnitHurtParameters : HurtParameters, IMayBeCritical
{
    public UnitHurtParameters(int type = IC.NotFound) : base(type) { }

    /// <param name="ts">All its types; none is a normal hit.</param>
    public UnitHurtParameters(IReadOnlyList<int> ts) => SetTypes(ts);

    /// <summary>Who deals it, if anybody does.</summary>
    public HealthUnit? sourceUnit { get; set; }

    /// <summary>Who receives it. Set before <see cref="hurt"/>.</summary>
    public HealthUnit targetUnit { get; set; } = null!;

    /// <summary>What brought it there, such as a bullet.</summary>
    public Unit? currentUnit { get; set; }

    /// <summary>The shot that it comes from.</summary>
    public BulletInstanceData? bulletInstanceData { get; set; }

    /// <summary>What the configuration says, for skills that go by that.</summary>
    public double baseChange { get; set; }

    /// <summary>Below 0 it is damage, above 0 healing.</summary>
    public double change { get; set; }

    /// <summary>Multiplies <see cref="change"/>.</summary>
    public double rate { get; set; } = 1;

    /// <summary>A rate besides those of the source's properties. Set by its <c>calExtraDamageRateByHurtParametersAction</c>.</summary>
    public double extraRate { get; set; }

    /// <summary>Multiplies the damage by itself: 0.2 makes it 1.2 times as much.</summary>
    public double independentExtraRate { get; set; }

    /// <summary>Whether the properties of the source raise it.</summary>
    public bool needSourceUnitRate { get; set; } = true;

    /// <summary>Without it, the hit is never a critical one.</summary>
    public CritData? critData { get; set; }

    /// <summary>Neither dodge nor invincibility, critical hits or skills change it.</summary>
    public bool force { get; set; }

    public bool triggerText { get; set; } = true;

    public bool triggerSound { get; set; } = true;

    public bool triggerEffect { get; set; } = true;

    /// <summary>Whether the skills of the source may do more to the target.</summary>
    public bool triggerNegative { get; set; } = true;

    /// <summary>What goes on hurting the target, by name.</summary>
    public Dictionary<string, UnitDotCreateObject>? dots { get; set; }

    /// <summary>So many layers of a lasting damage stand behind it.</summary>
    public int dotLayer { get; set; }

    /// <summary>Marks that the target gets when the draw against <see cref="signRate"/> hits.</summary>
    public int signCount { get; set; }

    public float signRate { get; set; }

    /// <summary>So many seconds a foe is held in place.</summary>
    public float lockTime { get; set; }

    public int tsCount { get; set; }

    /// <summary>The id of the book, ability, blessing or buff that it comes from.</summary>
    public int bookSource { get; set; }

    /// <summary>Whatever its maker wants to know it by.</summary>
    public string? tag { get; set; }

    public bool isDodging { get; private set; }

    /// <summary>One of <see cref="BaseEffectType"/>, when the target dodged.</summary>
    public string? dodgeType { get; private set; }

    public bool isBackDamage { get; private set; }

    /// <summary>Before the draw for a critical hit.</summary>
    public double realBaseAttack { get; set; }

    /// <summary>As it arrives; 0 when the target avoids it.</summary>
    public double realAttack { get; set; }

    /// <summary>What the target's health changes by.</summary>
    public double realChange { get; set; }

    /// <summary>A shield took the whole hit.</summary>
    public bool isBlock { get; set; }

    /// <summary>The <see cref="realChange"/> before others had their say.</summary>
    public double originRealChange { get; private set; }

    /// <summary>Multiplies <see cref="realChange"/> at the very end, by the rules of the stage.</summary>
    public double finalRealChangeRate { get; set; }

    public bool isHeal => realChange > 0;

    public bool isHurt => realChange < 0;

    public bool isDamage => Mathd.isZero(realChange);

    public HealthUnitIns? sourceIns => sourceUnit?.healthIns;

    public HealthUnitIns targetIns => targetUnit.healthIns;

    public override void clear()
    {
        dots = null;
        attackRate = 1;
        finalRealChangeRate = 1;
    }

    /// <summary>Lets it happen.</summary>
    public virtual void hurt()
    {
        rate = FinalRate();
        var hurts = change < 0;
        if (hurts)
            sourceUnit?.hurtStartEvent.Tell(this);

        targetUnit.hurt(this);

        sourceUnit?.damage(this);
        if (hurts)
        {
            sourceUnit?.hurtStopEvent.Tell(this);
            sourceUnit?.hurtFinalStopEvent.Tell(this);
        }

        if (signCount >= 1 && FloatConvert.toCCRandom01(1) < signRate)
            targetUnit.addSign(signCount);
        if (lockTime > 0 && targetUnit is Foe { group: UnitGroup.Foe } foe)
            foe.enterLockState(Math.Max(lockTime, foe.lockTime));
    }

    /// <summary>Works out <see cref="realChange"/>. The target asks for it when the hit arrives.</summary>
    public void calRealChange()
    {
        if (sourceUnit != null)
            isBackDamage = targetUnit.isBackToTarget(sourceUnit);

        var attack = change * rate;
        if (change > 0)
        {
            realChange = attack;
            return;
        }

        realBaseAttack = attack;
        if (force)
        {
            realAttack = realChange = attack;
            return;
        }

        realAttack = Math.Min(0, WithCritical()) * targetUnit.damageRecieve;
        if (critical)
            sourceUnit?.hurtAddCriticalAction.Tell(this);
        realChange = originRealChange = realAttack;
        sourceUnit?.calRealChangeFinshByHurtParametersAction.Tell(this);

        if (targetUnit.invincible)
        {
            targetUnit.triggerInvincibleDefense();
            realAttack = realChange = 0;
        }
        else if (!damageSource)
        {
            TryDodge();
        }
    }

    public void changeBaseAttack(double d) => realBaseAttack += d;

    public void changeAttack(double d) => realAttack += d;

    public void changeReal(double d) => realChange += d;

    public void changeRealByChange(double mul) => realChange += change * mul;

    public string realAttackString() => ObjectConvert.toMPNString(realAttack);

    public string realChangeString() => ObjectConvert.toMPNString(realChange);

    /// <summary>
    /// The rates of one kind add up, and what they come to multiplies the other kind: a bonus of 0.5 and an independent one of 0.5
    /// make 2.25 times the damage.
    /// </summary>
    private double FinalRate()
    {
        var (added, independent) = (0.0, 0.0);
        if (sourceUnit != null && needSourceUnitRate)
        {
            added = sourceUnit.getDamageRate(this);
            independent = sourceUnit.getIndependentDamageRate(this);
            if (dot)
            {
                added += sourceUnit.dotDamageRate;
                independent += sourceUnit.independentDotDamageRate;
            }

            if (targetUnit is Foe foe)
                added += foe.isBoss ? sourceUnit.attackToBossDamageRate : sourceUnit.attackToFoeDamageRate;

            extraRate = 0;
            sourceUnit.calExtraDamageRateByHurtParametersAction?.Invoke(this);
            added += extraRate;
            independent += independentExtraRate;
        }

        added += bulletInstanceData?.finalFgDamageRate ?? 0;
        return (1 + independent) * (rate * (1 + added)) * (1 - targetUnit.damageReduce);
    }

    private double WithCritical()
    {
        var attack = realBaseAttack;
        if (sourceUnit?.beforeTriggerCriticalAction is { } before)
        {
            before.Tell(this);
            attack = realBaseAttack;
        }

        if (critData != null && critData.critChance >= FloatConvert.toCCRandom01(1))
        {
            addHurtType(UnitHurtType.Critical);
            // Smoke and other hits without a rate of their own have only what skills add, which can be less than plain damage.
            attack *= Math.Max(1, critData.critDamageRate) * (1 + critData.critMulRate) * (1 + critData.independentCritMulRate);
        }

        sourceUnit?.afterTriggerCriticalAction.Tell(this);
        return attack;
    }

    private void TryDodge()
    {
        var dodge = targetIns.triggerDodging();
        isDodging = dodge != null;
        if (dodge == null)
            return;

        dodgeType = dodge.type;
        targetUnit.triggerDodge(this, dodge);
        realAttack = realChange = 0;
    }
}
