namespace Game.Battle;

/// <summary>
/// Flies along a path and hits a number of units. It may leap on from a unit that it hits: each leap is a bullet of its own.
/// </summary>
public class LineBullet : Bullet
{
    /// <summary>
    /// The chain whose earlier targets this bullet must not hit. The last bullet of a chain leaps no further, but it too starts
    /// inside the unit that was hit before.
    /// </summary>
    private BulletCatapultData? refused;

    /// <summary>The number of hits so far.</summary>
    public int currentCount { get; private set; }

    /// <summary>Added to the attack rate for the leaps that found no target.</summary>
    public double extraCatapultInstanceAttackRate { get; private set; }

    /// <summary>The class name of the path.</summary>
    public virtual string locus => nameof(LineLocus);

    public override double instanceAttackRate => instanceData.attackRate + extraCatapultInstanceAttackRate;

    public override bool checkContactUnit(Unit unit) =>
        !(refused is { } chain
            && (unit == chain.contactUnit || !chain.needClearRecordContactUnit && chain.contactUnits.Contains(unit)))
        && base.checkContactUnit(unit);

    public override void triggerTargetDamage(Unit unit)
    {
        createBulletByCatapult(unit); // first: what is left of an ending chain adds to this hit
        base.triggerTargetDamage(unit);
        if (instanceData.damageType == DamageType.Multiple)
            currentCount++;
        if (currentCount >= instanceData.count)
            deleteDirty();
    }

    /// <summary>Leaps on from a unit, or ends the chain.</summary>
    /// <param name="contact">Whether the unit was hit, so that the next bullet must not hit it.</param>
    public void createBulletByCatapult(Unit? unit, bool contact = true)
    {
        if (instanceData.catapult is not { } chain || config == null)
            return;

        if (chain.contactUnits.Count > 0)
        {
            foreach (var gone in chain.contactUnits.FindAll(static hit => !hit.active))
                chain.unitCounts.Remove(gone);
            chain.contactUnits.RemoveAll(static hit => !hit.active);
        }

        var target = getCatapultUnit(unit);
        if (target == null && chain is { needClearRecordContactUnit: true, contactUnits.Count: > 0 })
        {
            chain.contactUnits.Clear();
            target = getCatapultUnit(unit);
        }

        if (target == null)
        {
            var hits = unit == null ? 0 : chain.unitCounts.GetValueOrDefault(unit);
            extraCatapultInstanceAttackRate =
                chain.needAddRemainCount ? chain.count * 0.5 : Math.Min(chain.count, chain.singleUnitCount - hits);
            instanceData.catapult = refused = null;
            return;
        }

        if (unit != null && contact)
            Remember(chain, unit);
        Leap(chain, unit is { active: true } ? unit.bodyCenter : bodyCenter, target);
    }

    /// <summary>The next target of the chain: the nearest foe that it may hit.</summary>
    public Unit? getCatapultUnit(Unit? unit)
    {
        var chain = instanceData.catapult!;
        var (best, least) = ((Unit?)null, chain.range);
        foreach (var enemy in unitMgr.activeEnemies())
        {
            if (!enemy.active || enemy == unit || enemy is Foe { ins.isGroupCtrl: true }
                || chain.needRecordContactUnit
                && (chain.contactUnits.Contains(enemy) || chain.unitCounts.GetValueOrDefault(enemy) >= chain.singleUnitCount))
                continue;

            var distance = Vector2.Distance(bodyCenter, enemy.bodyCenter);
            if (distance < least || best == null && distance <= least)
                (best, least) = (enemy, distance);
        }

        return best;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        currentCount = 0;
        extraCatapultInstanceAttackRate = 0;
        _damageObject.damageType = instanceData.damageType;
        refused = instanceData.catapult;
        if (instanceData.catapult is { } chain)
        {
            chain.count--;
            chain.attackRate += chain.increaseAttackRate;
            if (Mathd.isZero(instanceData.actualAttack))
                instanceData.actualAttack = instanceData.originAttack * chain.attackRate;
            if (chain.count == 0)
                instanceData.catapult = null;
        }

        startLocus(locus);
        moveType = UnitMoveType.Position;
    }

    private static void Remember(BulletCatapultData chain, Unit unit)
    {
        chain.contactUnit = unit;
        if (!chain.needRecordContactUnit)
            return;

        if (!chain.contactUnits.Contains(unit))
            chain.contactUnits.Add(unit);
        chain.unitCounts[unit] = chain.unitCounts.GetValueOrDefault(unit) + 1;
    }

    private void Leap(BulletCatapultData chain, Vector2 from, Unit target)
    {
        if (instanceData.sourceUnit is not HealthUnit { deleteLater: false } shooter)
            return; // a likeness of the hero may leave before his shots have landed

        var way = target.bodyCenter - from;
        var path = new LocusData { radian = MathF.Atan2(way.Y, way.X), targetUnit = target, targetVec = target.bodyCenter };
        if (instanceData.locus is { } flown)
        {
            path.speed = flown.speed;
            path.moveRange = flown.moveRange;
            path.targetRange = flown.targetRange;
            path.deleteType = flown.deleteType;
            path.calSpeedByMoveTime = flown.calSpeedByMoveTime;
            path.moveTime = flown.moveTime;
        }

        shooter.createBullet(new BulletInstanceData(bulletConfig, shooter, from)
        {
            locus = path,
            catapult = chain.copy(),
            impactAni = instanceData.impactAni,
            attackRate = instanceData.attackRate,
            impactSa = instanceData.impactSa,
            scale = instanceData.scale,
            hurtSources = instanceData.hurtSources,
            hurtTypes = instanceData.hurtTypes,
            lockTime = instanceData.lockTime,
            actualAttack = instanceData.actualAttack,
            needSourceUnitRate = instanceData.needSourceUnitRate,
        });
    }
}
