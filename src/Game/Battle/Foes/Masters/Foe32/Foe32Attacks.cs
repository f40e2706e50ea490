/*
 * Runs two attacks that repeat wind-up and strike once for each entry of warningTimes, with
 * _atkIndex picking the matching entry of the other lists. prepare sets the index to 0,
 * runPrepareAction and runAtkAction read it, and runStayOverAction moves it on and sends the
 * status back to Prepare until the entries are used up. The index must therefore change only
 * between strikes, or the mark and the blow would disagree.
 */
namespace Game.Battle;

/// <summary>The florist lunges several times with her pole. Each lunge has its own length, time and width of mark.</summary>
public sealed class Foe32Attack1 : FoeFixedAttack
{
    private int _atkIndex;
    private Vector2 _targetPos;

    public new Foe32Attack1Config config => (Foe32Attack1Config)base.config;

    /// <summary>
    /// Grows with the current lunge, so the mark, the aim point and the reach of the strike change
    /// with _atkIndex.
    /// </summary>
    public override float attackRange => base.attackRange + Way;

    /// <summary>
    /// After the last lunge the index equals the number of entries; AtOrLast still gives a length
    /// then.
    /// </summary>
    private float Way => config.moveDistance.AtOrLast(_atkIndex);

    public override void prepare()
    {
        _atkIndex = 0;
        base.prepare();
    }

    public override void runPrepareAction()
    {
        WindUpFor(config.warningTimes[_atkIndex], $"atkpre{_atkIndex + 1}");
        // The end point is fixed at wind-up, before the foe moves, because attackRange is measured
        // from where he stands now.
        _targetPos = enemy.footCenter + new Vector2(enemy.direction * attackRange, 0);
        warningObject.barHeight = config.warningHeights[_atkIndex];
        WarnAhead(Clock.Length, attackRange);
    }

    public override void runAtkAction()
    {
        // Must come before the test below, which reads moveTime. A time of 0 places the foe at the
        // end at once, so FoeMoveObject_UpdateStay never divides by 0.
        _moveObject!.StopAfter(config.moveTimes[_atkIndex]);
        if (_moveObject.moveTime > 0)
            atkMoveStart();
        else
            enemy.footCenter = enemy.getMovePosition(enemy.footCenter + new Vector2(enemy.direction * Way, 0));
        base.runAtkAction();
    }

    public override void playAttackAnime() => Clock.Start(enemy.playAnime($"atk{_atkIndex + 1}", false));

    public override void FoeMoveObject_UpdateStay(float dt) =>
        enemy.updateLinearVelocity(Way / _moveObject!.moveTime, _targetPos, fixAngle: false);

    public override void runStayOverAction() =>
        status = ++_atkIndex < config.warningTimes.Count ? FoeAttackStatus.Prepare : FoeAttackStatus.Over;

    /// <summary>
    /// Only the first wind-up is capped; later ones keep their configured time.
    /// </summary>
    protected override float Capped(float time) => _atkIndex == 0 ? base.Capped(time) : time;
}

/// <summary>The florist sends out rings of petals, one after the other. All after the first share the second animation.</summary>
public sealed class Foe32Attack2 : FoeFixedAttack
{
    private const int FirstPose = 6, Poses = 2;
    private const float DrawnWidth = 8;

    private int _atkIndex;

    public new Foe32Attack2Config config => (Foe32Attack2Config)base.config;

    private RingBlow Ring => RingBlow.Of(config.ranges[_atkIndex]);

    /// <summary>
    /// Gives 6 for the first ring and 7 for each later one, however many there are.
    /// </summary>
    private int Pose => FirstPose + Math.Min(_atkIndex, Poses - 1);

    public override void prepare()
    {
        _atkIndex = 0;
        base.prepare();
    }

    public override void runPrepareAction()
    {
        WindUpFor(config.warningTimes[_atkIndex], $"atkpre{Pose}");
        Ring.Warn(warningObject, Clock.Length);
    }

    public override void playAttackAnime() => Clock.Start(enemy.playAnime($"atk{Pose}", false));

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        // The effect is scaled to the ring: an outer width of 12 gives 12 / 8 = 1.5.
        FoeEffects.PlayOnce(
            "foe_petal_ring", "skill1", enemy, enemy.parentNode, enemy.footCenter, SortingLayer.GroundEffect, Ring.Outer / DrawnWidth);
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() => StrikeIf(target => Ring.Reaches(enemy, target));

    public override void runStayOverAction()
    {
        var isLast = _atkIndex + 1 >= config.warningTimes.Count;
        // The index stays on the last ring when the attack ends, since Ring and Pose would
        // otherwise read past the list.
        _atkIndex += isLast ? 0 : 1;
        status = isLast ? FoeAttackStatus.Over : FoeAttackStatus.Prepare;
    }

    protected override float Capped(float time) => _atkIndex == 0 ? base.Capped(time) : time;
}
