/*
 * Throws all hoops in one strike and then keeps the foe waiting until one can be caught.
 * runAtkAction replaces the usual strike with the routine ThrowAndCatch, which plays the throw,
 * the wait and the catch. The hoops themselves come from the trigger event, and the catch from an
 * animation event. Shots.Out links these steps, as both the wait and the catch look there for
 * hoops.
 */
namespace Game.Battle;

/// <summary>
/// The stall keeper throws hoops that spiral outwards, every second one the other way round, and waits to catch them.
/// </summary>
public sealed class Foe91Attack2 : FoeAttack
{
    private const float recoverRange = 4;
    private const float LongestFlight = 10;

    /// <summary>
    /// Opens canMix for the time between throw and catch, and for no other phase.
    /// </summary>
    private bool isWaiting;
    private bool hadAddCooldownIndex;

    public new Foe91Attack2Config config => (Foe91Attack2Config)base.config;

    public override bool canMix => isWaiting;

    public override int atkRangeType => FoeRangeType.circle;

    protected override bool KeepsFacing => false;

    /// <summary>
    /// MinBy keeps the first of equal distances, so Reverse lets the later hoop in Shots.Out win a
    /// tie.
    /// </summary>
    private Foe91CircleBullet? NearestToCatch => Shots.Out.OfType<Foe91CircleBullet>()
        .Where(hoop => hoop.recoverable && DistanceTo(hoop) <= recoverRange).Reverse().MinBy(DistanceTo);

    public override void DidEnter(State? previous)
    {
        (isWaiting, hadAddCooldownIndex) = (false, false);
        base.DidEnter(previous);
    }

    public override void runPrepareAction()
    {
        BeginFirmWindUp();
        var oneLoop = enemy.playHoldAnime();
        // The cap applies to the wind-up alone, and waitingTime comes on top of it. With
        // prepareTime 0, a loop of 1.2 seconds and waitingTime 0.5, the clock gets Capped(1.2) +
        // 0.5, or just Capped(1.2) if canAtkNow is set.
        Clock.Start(Capped(config.prepareTime > 0 ? config.prepareTime : oneLoop) + (canAtkNow ? 0 : Math.Max(config.waitingTime, 0)));
        runWarningAction();
    }

    public override void runAtkAction()
    {
        resetHurtId();
        LeavePhase();
        Perform(ThrowAndCatch());
    }

    public override void eventAtkTrigger()
    {
        // However many triggers one attack gets, the cooldown index moves on once.
        if (!hadAddCooldownIndex)
            enemyData.addCooldownIndex();
        hadAddCooldownIndex = true;
        FoeAttackAtkObject_TriggerAttackEvent();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        foreach (var (index, con) in config.bulletConfig.Index())
        {
            // Even indexes get the negated speed: speeds 3, 3, 3 become -3, 3, -3. The config's
            // limits tie circleRange to the number of bullets, which the plain index relies on.
            // Hoops start at angle 0 if the hand is to the right of the foe, otherwise at half a
            // turn.
            var way = new LocusData
            {
                speed = index % 2 == 1 ? con!.speed : -con!.speed,
                targetRange = config.circleRange[index],
                radian = Shots.Hand.X > enemy.footCenter.X ? 0 : MathF.PI,
                moveTime = con.duration,
            };
            Shots.Fly(con, Shots.Hand, way, hoop => (hoop.attackRate, hoop.duration) = (con.attackRate, con.duration));
        }

        if (config.bulletConfig.Count > 1)
            warningObject.hideWarning();
        return true;
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name == "event.bullet.withdraw")
            NearestToCatch?.enterOver();
    }

    private IEnumerable<AttackStep> ThrowAndCatch()
    {
        // The flag is on for the throw and the catch, and off during the wait between them.
        enemy.disableHitFlyByState = true;
        yield return Play("atk4-1");

        (isWaiting, enemy.disableHitFlyByState) = (true, false);
        enemy.playAnime("atk4-2", true);
        // The wait ends when no shot is left, when a recoverable hoop is within recoverRange, or
        // after LongestFlight.
        yield return AttackStep.Until(() => !Shots.Out.Any() || NearestToCatch != null, LongestFlight);

        isWaiting = false;
        // With no shot left there is nothing to catch, and the attack ends without the last
        // animation.
        if (Shots.Out.Any())
        {
            enemy.disableHitFlyByState = true;
            yield return Play("atk4-3");
        }

        status = FoeAttackStatus.Over;
    }

    private float DistanceTo(Bullet hoop) => Vector2.Distance(hoop.footCenter, enemy.footCenter);
}
