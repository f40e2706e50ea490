namespace Game.Battle;

/// <summary>Chain lightning: a fast bullet that leaps from foe to foe.</summary>
public abstract class BookSDLSkill : BookSkill
{
    private const float FlightTime = 0.25f;

    /// <param name="foe">None aims at the nearest.</param>
    /// <param name="count">Hits of the chain.</param>
    public void triggerEffect(Foe? foe, int count)
    {
        if (count <= 0 || (foe ?? hero.findNearestTarget()) is not { } target)
            return;

        hero.createBullet(MakeChain(target, count, BookConfig.aRate * (1 + hero.sdlDamageRate)));
    }

    /// <summary>The foe nearest to the hero, other than this one and within the book's range.</summary>
    public Unit? getCatapultUnit(Unit unit)
    {
        (Unit? Foe, float Distance) best = (null, float.MaxValue);
        foreach (var other in unitMgr.activeEnemies())
        {
            var distance = Vector2.Distance(hero.bodyCenter, other.bodyCenter);
            if (other != unit && distance <= BookConfig.aRange && distance < best.Distance)
                best = (other, distance);
        }

        return best.Foe;
    }

    protected BulletInstanceData MakeChain(Foe target, int count, double damageRate)
    {
        var way = target.bodyCenter - hero.bodyCenter;
        var chain = createBulletInstance(BookConfig.bullet!, hero.bodyCenter, damageRate);
        chain.locus = new LocusData
        {
            speed = chain.config.speed,
            radian = MathF.Atan2(way.Y, way.X),
            deleteType = BulletDeleteType.moveRange,
            calSpeedByMoveTime = true,
            moveTime = FlightTime,
            targetVec = target.bodyCenter,
            targetUnit = getCatapultUnit(target) ?? target,
        };
        (chain.impactSa, chain.impactAni) = ("eft_skill_21", "skill2");
        chain.addHurtSource(UnitHurtSource.SDL);
        chain.catapult = new BulletCatapultData
        {
            count = count,
            range = BookConfig.aRange,
            needRecordContactUnit = true,
            needClearRecordContactUnit = true,
            needAddRemainCount = true,
        };
        chain.catapult.contactUnits.Add(target);
        return chain;
    }
}
