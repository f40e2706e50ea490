/*
 * Moves the foe in lurches, each ending beside the target, and then chooses an attack. The routine
 * runs Lurches, which waits in LookOut for a near target and lets Lurch set _targetPos and
 * _moveSpeed; FoeMoveObject_UpdateStay reads both to drive the body. Either the last lurch or the
 * clock in Update ends the move through runOverAction.
 */
namespace Game.Battle;

/// <summary>
/// The drinker doesn't walk: he lurches to one side of the hero or the other until his time is up. Nothing can aim at him while
/// he moves.
/// </summary>
public sealed class Foe70Move : FoeBaseMove
{
    private const float SearchInterval = 1;
    private const float FastestLurch = 40;

    private readonly AttackRoutine routine = new();
    private Vector2 _targetPos;
    private float _moveSpeed;
    private float _currentMoveTime;

    public Foe70MoveConfig moveConfig => (Foe70MoveConfig)config;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    public override bool needMoveObject => true;

    private bool TargetIsNear => target != null && Vector2.Distance(target.bodyCenter, enemy.bodyCenter) < moveConfig.findRange;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _currentMoveTime = 0;
        _moveObject!.StopAfter(moveConfig.moveTime);
        routine.Start(AttackStep.Of(Lurches()));
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        routine.Update(dt);
        // The routine may have just ended the move itself, so IsRunning keeps runOverAction from
        // being called twice. Time without a target isn't counted.
        if (routine.IsRunning && target != null && (_currentMoveTime += dt) >= moveConfig.moveTime)
            runOverAction();
    }

    public override void WillExit(State? next, bool disposed)
    {
        routine.Stop();
        enemy.timeScaleRate = 1;
        base.WillExit(next, disposed);
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(_moveSpeed, _targetPos, fixAngle: false);

    public void runOverAction()
    {
        routine.Stop();
        findTarget();
        ChooseAttack();
    }

    private IEnumerable<AttackStep> Lurches()
    {
        // At least one lurch is made, even for a count of 0. A count of 2.5 gives three, as 0, 1
        // and 2 are below it.
        for (var made = 0; made == 0 || made < moveConfig.moveCount.Cycled(enemyData.moveCount); made++)
        {
            // Ends only with a target in range, so target can't be null in the lurch below.
            yield return AttackStep.Of(LookOut());
            canBeFind = canBeAttackByNormal = false;
            yield return Lurch(target!);
            canBeFind = canBeAttackByNormal = true;
            enemy.resetDirection();
            enemy.playHoldAnime();
        }

        yield return AttackStep.Of(LookOut());
        runOverAction();
    }

    /// <summary>Stands still until a target is near. The last one may have died.</summary>
    private IEnumerable<AttackStep> LookOut()
    {
        while (!TargetIsNear)
        {
            findTarget();
            enemy.removeLinearVelocity();
            enemy.playHoldAnime();
            // The wait also ends after SearchInterval without success; the loop then searches
            // again, perhaps finding another target.
            yield return AttackStep.Until(() => TargetIsNear, SearchInterval);
        }
    }

    /// <returns>Seconds that it takes.</returns>
    private float Lurch(HealthUnit beside)
    {
        var offset = new Vector2(FloatConvert.toCCRandom01(1) > 0.5f ? moveConfig.distance : -moveConfig.distance, 0);
        _targetPos = enemy.getMovePosition(beside.footCenter + offset);
        // If getMovePosition shifts the place, the hero's other side is taken instead, without a
        // second check.
        if (Vector2.DistanceSquared(_targetPos, beside.footCenter + offset) >= 1e-10f)
            _targetPos = enemy.getMovePosition(beside.footCenter - offset);
        // The lurch is timed to last moveTime: 6 units in 0.5 seconds need a speed of 12. For 30
        // units it would be 60, so the cap of 40 applies.
        _moveSpeed = Math.Min(Vector2.Distance(enemy.footCenter, _targetPos) / moveConfig.moveTime, FastestLurch);
        enemy.resetDirection(beside.xy);
        // He faces the hero, so a goal in front of him gets the dash and one behind him the
        // backward animation.
        return enemy.direction * (_targetPos.X - enemy.footCenter.X) > 0 ? enemy.playDashAnime() : enemy.playBackAnime();
    }
}
