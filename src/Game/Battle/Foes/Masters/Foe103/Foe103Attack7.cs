/*
 * Runs two things side by side: the sequence LeapAndStamp, which leaps and then puts down rows of
 * seals on a timetable, and the status phases, which show the foe walking, waiting or striking.
 * The sequence moves status from None to Prepare after the leap, and from Stay to StayOver when a
 * row falls. The phases return to Stay while hasRowsLeft is set, and otherwise end the attack.
 */
namespace Game.Battle;

/// <summary>The hermit stamps row after row of seals towards the hero, and keeps his distance meanwhile.</summary>
public sealed class Foe103Attack7 : FoeBombAttack
{
    private const float MoveRange = 7;
    private const float ShortestLeap = 3;
    private const float FastestLeap = 40;

    private Vector2 targetPos;
    private float _moveSpeed;
    private bool hasRowsLeft;
    private FoeRelativeType moveStatus;

    public new Foe103Attack7Config config => (Foe103Attack7Config)base.config;

    protected override bool MovesByTime => true;

    public override void prepare() => Perform(LeapAndStamp());

    /// <summary>This moves the foe only during the leap, not during its strikes.</summary>
    public override void FoeMoveObject_UpdateStay(float dt)
    {
        // Status stays None until LeapAndStamp sets Prepare, so None means that the leap is still
        // on.
        if (status == FoeAttackStatus.None)
            enemy.updateLinearVelocity(_moveSpeed, targetPos, fixAngle: false);
    }

    /// <summary>Holds up the seal until the next row is due.</summary>
    public override void runAtkAction()
    {
        enemy.disableHitFlyByState = true;
        enemy.timeScaleRate = 1;
        Show(FoeRelativeType.None);
    }

    public override void updateStayAction(float dt)
    {
        // This ends the attack with a last strike if the final row came while the foe wasn't in
        // Stay.
        if (!hasRowsLeft)
            status = FoeAttackStatus.StayOver;
        else if (KeepDistance(moveStatus, MoveRange) is var next && next != moveStatus)
            Show(next);
    }

    public override void runStayOverAction()
    {
        enemy.removeLinearVelocity();
        Clock.Start(Play("atk1"));
    }

    public override void updateStayOverAction(float dt)
    {
        if (Clock.Passed(dt))
            status = hasRowsLeft ? FoeAttackStatus.Stay : FoeAttackStatus.Over;
    }

    /// <summary>
    /// The animation's trigger only advances the cooldown; the seals come from LeapAndStamp.
    /// </summary>
    public override void eventAtkTrigger() => enemyData.addCooldownIndex();

    private IEnumerable<AttackStep> LeapAndStamp()
    {
        hasRowsLeft = true;
        yield return Leap();
        enemy.resetDirection();
        status = FoeAttackStatus.Prepare;
        for (var row = 0; row < config.startTime.Count; row++)
        {
            // Start times are absolute, waits are differences: 1, 2.5 and 3 give waits of 1, 1.5
            // and 0.5. Before the first row, ElementAtOrDefault(-1) yields 0.
            yield return config.startTime[row] - config.startTime.ElementAtOrDefault(row - 1);
            createBullet(config.bulletConfig.Cycled(row)!, config.ranges.Cycled(row));
            // A row that falls during the wind-up or a running strike doesn't start another
            // strike.
            if (status == FoeAttackStatus.Stay)
                status = FoeAttackStatus.StayOver;
        }

        hasRowsLeft = false;
    }

    /// <summary>Leaps to the foe's side of the target, or to the other one when the field ends there.</summary>
    /// <returns>Seconds that the leap takes.</returns>
    private float Leap()
    {
        var side = new Vector2(Shots.Side * MoveRange, 0);
        targetPos = enemy.getMovePosition(Shots.TargetFoot + side);
        // If getMovePosition gives back another point than the one asked for, by 0.00001 or more,
        // this side has no room.
        if (Vector2.DistanceSquared(targetPos, Shots.TargetFoot + side) >= 1e-10f)
            targetPos = enemy.getMovePosition(Shots.TargetFoot - side);
        var way = targetPos - enemy.footCenter;
        // A way of 10 in 0.2 seconds would need a speed of 50 and is held to 40.
        _moveSpeed = Math.Min(way.Length() / config.moveTime, FastestLeap);
        if (way.Length() < ShortestLeap)
            return 0;

        enemy.resetDirection();
        // A way in the direction the foe faces is a dash, any other a leap backwards.
        return enemy.direction * way.X > 0 ? enemy.playDashAnime() : enemy.playBackAnime();
    }

    private void Show(FoeRelativeType doing)
    {
        moveStatus = doing;
        if (doing == FoeRelativeType.None)
            enemy.playAnime("atkprehold1", true);
        else
            enemy.playWalkAnime();
    }

    private void createBullet(BulletConfig con, float range)
    {
        var begin = Shots.TargetFoot + config.pos.getRandomOne() * new Vector2(Shots.Side, 1);
        var direction = begin.X < Shots.TargetFoot.X ? 1 : -1;
        // Seals lie edge to edge from begin towards the target. A range of 10 with a width of 3
        // gives 3 seals, centred 1.5, 4.5 and 7.5 from begin.
        for (var i = 0; i < MathF.Round(range / con.size.X); i++)
        {
            var place = begin + new Vector2(con.size.X * (i + 0.5f) * direction, 0);
            Shots.Put(con, place, data => (data.targetUnit, data.direction) = (attackTarget, direction));
        }
    }
}
