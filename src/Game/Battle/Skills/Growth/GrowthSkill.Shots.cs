namespace Game.Battle;

/// <summary>The shots that books, abilities and buffs have in common.</summary>
public partial class GrowthSkill
{
    private const float ChainFlightTime = 0.25f;

    /// <summary>The foe nearest to the hero, except this one.</summary>
    protected Unit? NearestOther(Unit unit, float range)
    {
        (Unit? Foe, float Distance) best = (null, float.MaxValue);
        foreach (var other in unitMgr.activeEnemies())
        {
            var distance = Vector2.Distance(hero.bodyCenter, other.bodyCenter);
            if (other != unit && distance <= range && distance < best.Distance)
                best = (other, distance);
        }

        return best.Foe;
    }

    /// <summary>Creates chain lightning: a fast bullet that leaps from foe to foe. The caller fires it.</summary>
    /// <param name="count">The number of hits.</param>
    protected BulletInstanceData MakeChain(BulletConfig bullet, Foe target, int count, float range, double damageRate)
    {
        var way = target.bodyCenter - hero.bodyCenter;
        var chain = createBulletInstance(bullet, hero.bodyCenter, damageRate);
        chain.locus = new LocusData
        {
            speed = bullet.speed,
            radian = MathF.Atan2(way.Y, way.X),
            deleteType = BulletDeleteType.moveRange,
            calSpeedByMoveTime = true,
            moveTime = ChainFlightTime,
            targetVec = target.bodyCenter,
            targetUnit = NearestOther(target, range) ?? target,
        };
        (chain.impactSa, chain.impactAni) = ("eft_skill_21", "skill2");
        chain.addHurtSource(UnitHurtSource.SDL);
        chain.catapult = new BulletCatapultData
        {
            count = count,
            range = range,
            needRecordContactUnit = true,
            needClearRecordContactUnit = true,
            needAddRemainCount = true,
        };
        chain.catapult.contactUnits.Add(target);
        return chain;
    }

    /// <summary>Fires a straight shot from the hero's hand, forwards or backwards.</summary>
    protected void ShootAhead(BulletConfig bullet, double damageRate, DamageType damageType, bool backwards = false)
    {
        var shot = createBulletInstance(bullet, heroNode.getShootPos(heroNode.parent!), damageRate);
        ShotAlong(shot, hero.scaleX > 0 != backwards ? 0 : MathF.PI);
        (shot.count, shot.damageType) = (bullet.count, damageType);
        hero.createBullet(shot);
    }
}
