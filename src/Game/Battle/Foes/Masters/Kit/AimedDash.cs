namespace Game.Battle;

/// <summary>
/// The dashes of a series, one at a time. The mark of each follows a place beside the target, and the foe dashes there. The hit
/// comes when both the strike's animation event and the end of the dash have come.
/// </summary>
/// <param name="guarded">While the foe winds up the strike with this animation number, nothing can aim at it.</param>
public sealed class AimedDash(FoeAttack attack, int guarded)
{
    private const float FollowSpeed = 8;

    private Vector2 _offset;
    private Vector2 _targetPos;
    private bool _canTriggerAtk;

    /// <summary>The velocity of the current dash.</summary>
    public Vector2 Velocity { get; private set; }

    private Foe Enemy => attack.enemy;

    /// <summary>Winds up a strike, and marks its ground.</summary>
    /// <param name="strike">Index of the strike.</param>
    /// <returns>Seconds until the dash.</returns>
    public float WindUp(AimedDashConfig dashes, int strike)
    {
        _canTriggerAtk = false;
        attack.canBeFind = attack.canBeAttackByNormal = dashes.atkIndexes[strike] != guarded;
        _offset = OffsetOf(dashes, strike);
        var length = Enemy.playAnime($"atkpre{dashes.atkIndexes[strike]}", false);
        var (warning, aim, time) = attack.canAtkNow
            ? (attack.hitflyWarningTime, 0, attack.hitflyWarningTime)
            : (dashes.warningTimes[strike], dashes.aimTimes[strike], dashes.prepareTimes[strike]);
        if (time <= 0)
            time = length;
        Enemy.timeScaleRate = length > 0 ? length / time : 1;
        AimAt(getTargetPos());
        attack.warningObject.showWarning(warning, dashes.ranges[strike], UnitWarningFollowType.Position, aim);
        return time;
    }

    /// <summary>Moves the mark after the target. Called in each frame of the wind-up.</summary>
    public void Follow(float dt)
    {
        if (attack.warningObject.status == UnitWarningStatus.Prepare)
            AimAt(Towards(_targetPos, getTargetPos(), FollowSpeed * dt));
    }

    /// <summary>
    /// Plays the strike's animation and its effect on the ground. The animation event "atk.move.start" begins the dash.
    /// </summary>
    /// <returns>Seconds until the next wind-up may begin.</returns>
    public float Strike(AimedDashConfig dashes, int strike)
    {
        attack.canBeFind = attack.canBeAttackByNormal = true;
        Velocity = (_targetPos - Enemy.footCenter) / attack.config.moveTime;
        var length = Enemy.playAnime($"atk{dashes.atkIndexes[strike]}", false);
        if (dashes.eftIndexes[strike] is > 0 and var effect)
        {
            Enemy.node.PutFigure("eft_skill_67", Vector2.Zero, SortingLayer.GroundEffect)
                ?.runRemoveActionByAnimationAsINode($"skill{effect}");
        }

        return strike + 1 < dashes.Count ? Math.Min(dashes.interval, length) : length;
    }

    /// <summary>Called with the strike's animation event: from now on, the hit is due.</summary>
    public void Beat(AimedDashConfig dashes, int strike)
    {
        _canTriggerAtk = true;
        if (dashes.eftIndexes[strike] > 0)
            INodeAction.runDeadWeakShakeAction(Enemy.battleNode);
    }

    /// <returns>Whether the hit comes now. That happens once for each strike.</returns>
    public bool TakeHit(FoeAttackMoveObject move)
    {
        if (!_canTriggerAtk || move.baseStatus is not (FoeAttackMoveStatus.None or FoeAttackMoveStatus.Over))
            return false;

        _canTriggerAtk = false;
        return true;
    }

    private static Vector2 Towards(Vector2 from, Vector2 to, float step) =>
        Vector2.Distance(from, to) <= step ? to : from + Vector2.Normalize(to - from) * step;

    private Vector2 getTargetPos() => attack.attackTarget is { } target
        ? Towards(Enemy.footCenter, Enemy.getMovePosition(target.footCenter + _offset), attack.config.moveTime * attack.config.speed)
        : Enemy.footCenter;

    private Vector2 OffsetOf(AimedDashConfig dashes, int strike)
    {
        if (dashes.pos.Count > 0)
            return dashes.pos.getRandomOne();
        if (attack.attackTarget is not { } target)
            return Vector2.Zero;

        var offset = dashes.offset.ElementAtOrDefault(strike);
        if (offset.LengthSquared() < 1e-10f)
            offset = new Vector2((Enemy.size.X + target.size.X) / 2, 0);
        return Enemy.footCenter.X > target.footCenter.X ? offset : offset with { X = -offset.X };
    }

    private void AimAt(Vector2 place)
    {
        attack.warningObject.followVec = _targetPos = place;
        Enemy.resetDirection(place);
    }
}
