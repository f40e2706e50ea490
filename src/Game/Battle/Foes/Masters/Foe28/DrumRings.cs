namespace Game.Battle;

/// <summary>
/// The rings that an attack of the drummer has begun. Each goes on during the next drum rolls, but all end with the attack.
/// </summary>
public sealed class DrumRings(FoeAttack attack)
{
    private readonly List<Foe28Attack2Object> _objs = [];

    private Foe Enemy => attack.enemy;

    /// <summary>Winds up a drum roll, and marks its ring.</summary>
    /// <param name="roll">Index of the roll.</param>
    /// <param name="range">The width of the marked circle, for <see cref="FoeRangeType.hollowPart"/>.</param>
    /// <returns>Seconds until the roll.</returns>
    public float WindUp(DrumRingsConfig rings, int roll, int rangeType, float range = 0)
    {
        Enemy.removeLinearVelocity();
        Enemy.isCounter = true;
        if (attack.config.ignoreHitfly)
            Enemy.disableHitFlyByState = true;

        var ring = new Foe28Attack2Object(attack, RingBlow.Of(rings.ranges.AtOrLast(roll, [])));
        ring.start(rings.warningTimes.AtOrLast(roll), rangeType, range);
        _objs.Add(ring);

        var time = rings.prepareTimes.AtOrLast(roll);
        if (roll > 0)
            return time;

        var length = Enemy.playAnime(rings.prepareNames[0], false);
        time = Math.Min(time > 0 ? time : length, attack.canAtkNow ? attack.hitflyWarningTime : float.MaxValue);
        Enemy.timeScaleRate = length > 0 && time > 0 ? length / time : 1;
        return time;
    }

    public void Update(float dt)
    {
        for (var i = _objs.Count - 1; i >= 0; i--)
        {
            _objs[i].update(dt);
            if (!_objs[i].IsOver)
                continue;

            _objs[i].stop();
            _objs.RemoveAt(i);
        }
    }

    public void Clear()
    {
        _objs.ForEach(static ring => ring.stop());
        _objs.Clear();
    }
}
