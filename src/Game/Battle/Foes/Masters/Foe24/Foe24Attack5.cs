/*
 * Draws places around the target, moves the foe to a random one and puts a kite on each of the
 * rest. A KiteDive then carries the foe's own strike: it begins with the attack animation, is fed
 * the animation events, strikes on the trigger and plays the recovery. Only after that recovery
 * does the status become Over.
 */
namespace Game.Battle;

/// <summary>
/// Several places around the hero are marked. The kite flyer dives onto one of them, and his kites strike the others.
/// </summary>
public sealed class Foe24Attack5 : FoeBlinkAttack
{
    private const int KiteAnimes = 3;

    public new Foe24Attack5Config config => (Foe24Attack5Config)base.config;

    protected override int CountedBlinks => 2;

    private KiteDive Dive => field ??= new KiteDive(this);

    public override void WillExit(State? next, bool disposed)
    {
        Dive.End();
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        Dive.Follow(happened);
    }

    public override void runPrepareAction()
    {
        var places = config.pos.InDrawnOrder(config.seq).ConvertAll(offset => enemy.getMovePosition(Shots.TargetFoot + offset));
        // Taking the drawn place out of the list leaves the others for the kites: of 4 places, 3
        // get one.
        enemy.footCenter = places.getRandomOneByRemove();
        base.runPrepareAction();
        foreach (var place in places)
        {
            Shots.Put(config.bulletConfig!, place, kite =>
            {
                // The random index starts at 0, so adding 1 gives skill1_1 to skill1_3.
                kite.ani = $"skill1_{IntConvert.toCCRandomIndex(KiteAnimes) + 1}";
                kite.targetUnit = attackTarget;
            });
        }
    }

    public override void runAtkAction()
    {
        TakeOff(airXY.Y);
        BeginStrike();
    }

    public override void playAttackAnime() => Clock.Start(Dive.Begin());

    public override void eventAtkTrigger()
    {
        FoeAttackAtkObject_TriggerAttackEvent();
        warningObject.hideWarning();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() => Dive.Strike();

    public override void runStayOverAction() => Perform(Recover());

    private IEnumerable<AttackStep> Recover()
    {
        enemy.resetDirection();
        yield return Dive.Recover();
        enemy.playHoldAnime();
        status = FoeAttackStatus.Over;
    }
}
