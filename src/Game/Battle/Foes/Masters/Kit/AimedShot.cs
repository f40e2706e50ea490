namespace Game.Battle;

/// <summary>
/// The straight shots of a series, one at a time. The way to the target is marked during the wind-up, and the shot flies along
/// it.
/// </summary>
public sealed class AimedShot(FoeAttack attack)
{
    private Vector2 _atkStartPos;
    private Vector2 _atkTargetPos;

    private Foe Enemy => attack.enemy;

    /// <param name="length">Length of the wind-up animation that has just begun, in seconds.</param>
    /// <param name="strike">Index of the strike.</param>
    /// <returns>Seconds until the strike.</returns>
    public float Aim(float length, StrikeTimes times, int strike)
    {
        var time = Capped(times.prepareTimes.AtOrLast(strike));
        Enemy.timeScaleRate = length / time;
        _atkStartPos = Enemy.footCenter;
        var way = (attack.attackTarget ?? Enemy).footCenter - _atkStartPos;
        _atkTargetPos = _atkStartPos + (way.Length() > 1e-5f ? Vector2.Normalize(way) : Vector2.Zero) * attack.attackRange;
        Enemy.resetDirection(_atkTargetPos);
        attack.warningObject.targetVec = _atkTargetPos;
        attack.warningObject.showWarning(Capped(times.warningTimes.AtOrLast(strike)), attack.attackRange);
        return time;
    }

    /// <param name="shortBy">How far before the end of the mark the shot stops.</param>
    public Bullet? Fire(AttackShots shots, BulletConfig con, float shortBy)
    {
        var way = new LocusData
        {
            speed = con.speed,
            radian = Vector2Convert.radian(_atkStartPos, _atkTargetPos),
            targetRange = Vector2.Distance(_atkStartPos, _atkTargetPos) - shortBy,
        };
        return shots.Fly(con, shots.Hand, way, static shot => shot.damageType = DamageType.Multiple);
    }

    private float Capped(float time) => attack.canAtkNow ? Math.Min(time, attack.hitflyWarningTime) : time;
}

/// <summary>Seconds for each strike of a series. The last entry of a list serves all further strikes.</summary>
public sealed class StrikeTimes(Dictionary<string, object?>? parameters)
{
    public List<float> prepareTimes { get; } = parameters.floatListValue("prepareTimes");

    public List<float> warningTimes { get; } = parameters.floatListValue("warningTimes");

    /// <summary>0 for as long as the animation takes.</summary>
    public List<float> atkTimes { get; } = parameters.floatListValue("atkTimes");

    /// <param name="strikes">The number of entries that each list needs.</param>
    /// <param name="needsWindUp">Whether each wind-up has to take some time.</param>
    public void StateLimits(AttackLimits limits, int strikes = 1, bool needsWindUp = true)
    {
        limits.Holds(prepareTimes, Math.Max(strikes, 1));
        limits.Holds(warningTimes, Math.Max(strikes, 1));
        limits.Holds(atkTimes, Math.Max(strikes, 1));
        limits.That(!needsWindUp || prepareTimes.TrueForAll(static time => time > 0), "prepareTimes must be above 0");
    }
}
