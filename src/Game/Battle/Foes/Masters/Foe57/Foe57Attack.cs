/*
 * Draws a number of rings and their order, then repeats wind-up and strike until the count is used
 * up. After that a step sequence warns of each ring and plays its blow. While a ring is set, the
 * animation events strike through it instead of the normal hit, and moves are blocked.
 */
namespace Game.Battle;

/// <summary>
/// The bell founder strikes, and then his bell rings: it hurts whoever stands on a ring around him, but not inside its hole.
/// </summary>
public class Foe57Attack : FoeAttack
{
    private int _extraCount;
    private List<int> _seqs = [];

    public new Foe57AttackConfig config => (Foe57AttackConfig)base.config;

    protected override bool KeepsFacing => false;

    /// <summary>The ring that is being struck.</summary>
    protected RingBlow? Ringing { get; private set; }

    public override void DidEnter(State? previous)
    {
        // A ring left by an interrupted run would turn the next normal strikes into ring blows.
        Ringing = null;
        base.DidEnter(previous);
    }

    public override void prepare()
    {
        _extraCount = config.extra.counts.getRandomOne();
        _seqs = config.extra.seq.getRandomOne()!;
        base.prepare();
    }

    public override void runAtkAction()
    {
        base.runAtkAction();
        // With rings to come, the configured time replaces the usual length of the last strike.
        if (_extraCount > 0 && attackCountOver)
            Clock.Start(config.extra.atkTime);
    }

    public override void runStayOverAction()
    {
        if (attackCountOver)
            Perform(Ring());
        else
            status = FoeAttackStatus.Prepare;
    }

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        if (Ringing is { } ring)
        {
            GameSoundManager.playSFX("Jinzhongzhaobeida", 1);
            enemy.parentNode.PutFigure("eft_skill_70", enemy.footCenter, SortingLayer.GroundEffect)
                ?.runRemoveActionByAnimationAsINode(ring.Inner > 0 ? "skill" : "skill2");
        }
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        if (Ringing is not { } ring)
            return base.FoeAttackAtkObject_TriggerAttackEvent();

        return StrikeIf(target => ring.Reaches(enemy, target));
    }

    public override void atkMoveStart()
    {
        if (Ringing == null) // during the ring he must not move: the ground is marked around him
            base.atkMoveStart();
    }

    private IEnumerable<AttackStep> Ring()
    {
        var extra = config.extra;
        for (var index = 0; index < _extraCount; index++)
        {
            // The drawn order picks the range, so an order of 2, 0 rings the third range first.
            var ring = RingBlow.Of(extra.ranges[_seqs[index]]);
            enemy.removeLinearVelocity();
            ring.Warn(warningObject, extra.warningTime);
            yield return Play(extra.prepareName ?? "", extra.prepareTime);

            Ringing = ring;
            resetHurtId();
            enemy.disableHitFlyByState = true;
            var length = Play(extra.atkName ?? "");
            // With three rings, the first two last interval seconds and the third lasts its whole
            // animation.
            yield return index < _extraCount - 1 ? extra.interval : length;
            Ringing = null;
        }

        status = FoeAttackStatus.Over;
    }
}
