/*
 * Runs a dig with a strike of its own, followed by an ordinary lunge. Burrow hides the foe and
 * starts Roam as a second routine, which moves it while Burrow waits out digTime. Burrow then
 * stops Roam, surfaces, and sets status to Prepare, which leads to the lunge's wind-up. Both
 * strikes arrive through the same trigger event, and isSurfacing tells them apart.
 */
namespace Game.Battle;

/// <summary>A marked circle follows the lady of the mud while she digs to and fro. She comes out within it, and lunges.</summary>
public sealed class Foe90Attack5 : Foe90BaseDigAttack
{
    private const string Opposite = "opposite";

    /// <summary>
    /// True only while Dig.Surface runs, so that a trigger in that time strikes the marked circle
    /// and not the lunge's range.
    /// </summary>
    private bool isSurfacing;

    public new Foe90Attack5Config config => (Foe90Attack5Config)base.config;

    /// <summary>
    /// The lunge's own length counts as reach: speed 4 for 0.5 seconds adds 2.
    /// </summary>
    public override float attackRange => base.attackRange + config.speed * config.moveTime;

    protected override bool MovesByTime => true;

    protected override bool WindsUpAgain => true;

    private Vector2 PlaceAtRange => enemy.getAwayTargetPos(attackTarget ?? enemy, config.moveRange, resetDirection: false);

    public override void DidEnter(State? previous)
    {
        // Burrow clears the flag only once surfacing has ended, so an attack that was interrupted
        // before that relies on this reset.
        isSurfacing = false;
        base.DidEnter(previous);
    }

    public override void runPrepareAction()
    {
        enemy.resetDirection();
        base.runPrepareAction();
    }

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        FoeAttackAtkObject_TriggerAttackEvent();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() =>
        isSurfacing ? StrikeWithin(config.warningRange, FoeRangeType.circle) : StrikeWithin(config.range, config.rangeType);

    protected override IEnumerable<AttackStep> Burrow()
    {
        yield return GoUnder();
        warningObject.rangeType = FoeRangeType.circle;
        warningObject.showWarning(config.digTime, config.warningRange, UnitWarningFollowType.Unit);
        // Roam has no end of its own. The wait for digTime sets the length of the dig, and Stop
        // cuts off whatever leg is still under way.
        var way = Perform(Roam());
        yield return config.digTime;
        way.Stop();

        isSurfacing = true;
        yield return Dig.Surface();
        isSurfacing = false;
        warningObject.hideWarning();
        // The circle belonged to the dig only. The lunge's own type has to be back before Prepare
        // begins its wind-up.
        warningObject.rangeType = atkRangeType;
        status = FoeAttackStatus.Prepare;
    }

    /// <summary>Digs the configured legs, and then keeps the foe's distance until the time is up.</summary>
    private IEnumerable<AttackStep> Roam()
    {
        // A moveCount of 0 or less still gives one leg.
        for (var leg = 0; leg < Math.Max(config.moveCount, 1); leg++)
        {
            // The side is switched before PlaceAtRange is read, so that the leg ends on the new
            // side. A foe on the left goes right, then left again; one without a side yet goes
            // left first.
            if (config.moveType == Opposite)
                Battle.Foe90Attack4.TakeSide(enemy, left: enemy.relativeLocation != Battle.Foe90Attack4.Left);
            var end = PlaceAtRange;
            // Time is distance over speed, so 6 units at moveSpeed 3 take 2 seconds. The config's
            // limits demand a moveSpeed above zero.
            yield return Dig.Tunnel(end, Vector2.Distance(end, enemy.footCenter) / config.moveSpeed);
        }

        var (distance, doing, goal) = (new FoeRelativeDistance(enemy), FoeRelativeType.More, PlaceAtRange);
        yield return Dig.Steer(float.MaxValue, dt =>
        {
            // A new goal is taken only when the relation to the target changes. Between changes
            // the foe keeps heading for the old one, and with None it stays where it is.
            var next = distance.Next(doing, attackTarget ?? enemy, config.moveRange, stays: false);
            if (next != doing)
                distance.AimAway(goal = PlaceAtRange);
            if ((doing = next) != FoeRelativeType.None)
                Approach(goal, config.moveSpeed * dt);
        });
    }
}
