namespace Game.Battle;

/// <summary>
/// One hit, or one healing. The attacker fills in its values and calls <see cref="hurt"/>. Before it reaches the target's health,
/// the units and their skills can read and change it.
/// </summary>
public partial class UnitHurtParameters : HurtParameters, IMayBeCritical
{
    public UnitHurtParameters(UnitHurtType type = UnitHurtType.Normal) : base(type) { }

    /// <param name="ts">All its types; an empty list is a normal hit.</param>
    public UnitHurtParameters(IReadOnlyList<UnitHurtType> ts) : this(ts.Count == 0 ? UnitHurtType.Normal : ts[0])
    {
        foreach (var type in ts)
            addHurtType(type);
    }

    /// <summary>The attacker, if there is one.</summary>
    public HealthUnit? sourceUnit { get; set; }

    /// <summary>The target. Set it before <see cref="hurt"/>.</summary>
    public HealthUnit targetUnit { get; set; } = null!;

    /// <summary>The unit that made the hit, such as a bullet.</summary>
    public Unit? currentUnit { get; set; }

    /// <summary>The shot that made the hit.</summary>
    public BulletInstanceData? bulletInstanceData { get; set; }

    /// <summary>The damage without rates, for skills that calculate with it.</summary>
    public double baseChange { get; set; }

    /// <summary>Negative for damage, positive for healing.</summary>
    public double change { get; set; }

    /// <summary>A factor on <see cref="change"/>.</summary>
    public double rate { get; set; } = 1;

    /// <summary>
    /// A bonus in addition to the attacker's properties. Its <c>calExtraDamageRateByHurtParametersAction</c> sets it.
    /// </summary>
    public double extraRate { get; set; }

    /// <summary>A separate bonus, which is multiplied with the others: 0.2 means 20 % more.</summary>
    public double independentExtraRate { get; set; }

    /// <summary>Whether the attacker's properties raise the damage.</summary>
    public bool needSourceUnitRate { get; set; } = true;

    /// <summary>The critical chance and damage; null if the hit can never be critical.</summary>
    public CritData? critData { get; set; }

    /// <summary>Whether the hit cannot be changed by dodging, invincibility, critical hits or skills.</summary>
    public bool force { get; set; }

    public bool triggerText { get; set; } = true;

    public bool triggerSound { get; set; } = true;

    public bool triggerEffect { get; set; } = true;

    /// <summary>Whether the attacker's skills may leave negative effects on the target.</summary>
    public bool triggerNegative { get; set; } = true;

    /// <summary>The damage over time that the hit leaves, by name.</summary>
    public Dictionary<string, UnitDotCreateObject>? dots { get; set; }

    /// <summary>The number of layers, if this is a hit of damage over time.</summary>
    public int dotLayer { get; set; }

    /// <summary>The number of signs that the target gets, with the chance <see cref="signRate"/>.</summary>
    public int signCount { get; set; }

    public float signRate { get; set; }

    /// <summary>Seconds for which a foe is locked.</summary>
    public float lockTime { get; set; }

    public int tsCount { get; set; }

    /// <summary>The id of the book, ability, blessing or buff that caused the hit.</summary>
    public int bookSource { get; set; }

    /// <summary>A name by which the creator recognises the hit.</summary>
    public string? tag { get; set; }

    public bool isDodging { get; private set; }

    /// <summary>What let the target dodge: one of <see cref="BaseEffectType"/>.</summary>
    public string? dodgeType { get; private set; }

    public bool isBackDamage { get; private set; }

    /// <summary>The damage before the draw for a critical hit.</summary>
    public double realBaseAttack { get; set; }

    /// <summary>The damage after it; 0 if the target avoids the hit.</summary>
    public double realAttack { get; set; }

    /// <summary>The change of the target's health.</summary>
    public double realChange { get; set; }

    /// <summary>Whether a shield took the whole hit.</summary>
    public bool isBlock { get; set; }

    /// <summary>The value of <see cref="realChange"/> before skills changed it.</summary>
    public double originRealChange { get; private set; }

    /// <summary>A factor on <see cref="realChange"/> at the very end, from the rules of the stage.</summary>
    public double finalRealChangeRate { get; set; }

    public bool isHeal => realChange > 0;

    public bool isHurt => realChange < 0;

    public bool isDamage => Mathd.isZero(realChange);

    public HealthUnitIns targetIns => targetUnit.healthIns;

    public override void clear()
    {
        dots = null;
        attackRate = 1;
        finalRealChangeRate = 1;
    }

    /// <summary>Applies the hit.</summary>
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

    /// <summary>Calculates <see cref="realChange"/>. Called by the target when the hit arrives.</summary>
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
    /// Bonuses of the same kind are added; the sums of both kinds are multiplied. A bonus of 0.5 and an independent one of 0.5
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
            // Hits without critical damage of their own, such as smoke, have only the bonuses of skills, which can be below 1.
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
