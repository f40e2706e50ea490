/*
 * Drives the whole attack from one routine, Hide, which prepare starts: rage, walk to a flower,
 * sit and hop, fall. While the foe sits, SitAndHop lends control to the normal phases by setting
 * the status to Prepare, and takes it back when the status reaches StayOver. _targetUnit is the
 * seat shared by these steps, and its loss ends each wait early. _startPos is kept up to date so
 * that Fall knows where the ground is.
 */
namespace Game.Battle;

/// <summary>
/// The squire makes his buds bloom, hides in one flower after the other, and lets all flowers strike from there. When the flower
/// in which he sits is destroyed, he falls down.
/// </summary>
public sealed class Foe33Attack3 : FoeAttack
{
    private const float SitTime = 2, RestTime = 4;
    private const float FallTime = 17 / 30f;
    private const float LongestWalk = 6;

    private Foe? _targetUnit;
    private bool isRaging;

    /// <summary>Where the squire last stood on the ground, or the foot of the flower to which he hops.</summary>
    private Vector2 _startPos;

    /// <summary>The flowers do the damage, not this attack.</summary>
    public override bool IsHarmful => false;

    /// <summary>
    /// True both when no seat has been chosen and when the chosen flower is no longer active.
    /// </summary>
    private bool SeatIsGone => _targetUnit is not { active: true };

    public override void prepare() => Perform(Hide());

    public override void WillExit(State? next, bool disposed)
    {
        // Needed when the attack is cut short in a flower, where Fall has not yet restored the
        // layer. The seat is forgotten too, so the next run searches afresh.
        if (!disposed)
            sa?.zLayer = SortingLayer.Unit;
        (_targetUnit, isRaging) = (null, false);
        base.WillExit(next, disposed);
    }

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        foreach (var flower in enemy.avatarFoes.Array.Where(static flower => flower.active))
            flower.enterAttackState(FoeAttackType.Normal, flower.ins.getAttackByMoveConfig(battleObject.battleIndex));
    }

    /// <summary>
    /// Left empty because SitAndHop waits for this phase and decides itself what follows.
    /// </summary>
    public override void runStayOverAction() { }

    public override void eventAtkTrigger()
    {
        // isRaging is true only during "atk1", so that animation's trigger raises the stage with
        // no single flower named; later triggers only advance the cooldown.
        if (isRaging)
            enemy.triggerIncreaseAvatarStage(null);
        else
            enemyData.addCooldownIndex();
    }

    public override void FoeMoveObject_UpdateStay(float dt) { }

    private IEnumerable<AttackStep> Hide()
    {
        yield return Play("angry");
        (enemy.disableHitFlyByState, isRaging) = (true, true);
        resetHurtId();
        yield return Play("atk1");
        isRaging = false;

        enemy.playWalkAnime();
        // The condition also picks a new seat if the old one is lost on the way. The wait ends on
        // arrival, with no flower left, or after 6 seconds, when he takes the seat from wherever
        // he stands.
        yield return AttackStep.Until(() => !HasSeat()
            || Vector2Convert.similar(enemy.footCenter, _targetUnit!.footCenter), LongestWalk, WalkToSeat);
        if (!SeatIsGone)
        {
            yield return AttackStep.Of(SitAndHop());
            yield return AttackStep.Of(Fall());
        }

        status = FoeAttackStatus.Over;
    }

    private bool HasSeat() => (_targetUnit = SeatIsGone ? enemy.findNearestAvatar(null) : _targetUnit) != null;

    private void WalkToSeat(float dt)
    {
        if (SeatIsGone)
            return;

        var way = _targetUnit!.footCenter - enemy.footCenter;
        enemy.resetDirection(_targetUnit.footCenter);
        // The last step covers just the remaining way, so he can't overshoot: at speed 5 and dt
        // 0.1 a step is 0.5, and a way of 0.3 is taken whole. A zero way is never normalized.
        enemy.footCenter += way.Length() > config.speed * dt ? Vector2.Normalize(way) * config.speed * dt : way;
    }

    private IEnumerable<AttackStep> SitAndHop()
    {
        HideByState(true);
        // If the seat is lost during the first jump, this is where Fall brings him down.
        _startPos = enemy.footCenter;
        TakeOff(0);
        sa?.zLayer = SortingLayer.GroundEffect;
        // hops is true at first, to get him into the first flower, and later only when there is
        // another flower to go to.
        for (var hops = true; !SeatIsGone;)
        {
            if (hops)
            {
                yield return enemy.playJump1Anime();
                if (SeatIsGone)
                    yield break;

                enemy.triggerIncreaseAvatarStage(_targetUnit);
                // The ground point moves to the flower's foot while the figure sits higher up, so
                // a later fall ends below this flower.
                enemy.groundCenter = _startPos = _targetUnit!.footCenter;
                enemy.footCenter = _targetUnit.getFootXY(enemy.parentNode, Vector2.Zero);
                yield return Sit(enemy.playJump2Anime());
                enemy.playHoldAnime();
            }

            enemy.resetDirection();
            yield return Sit(SitTime);
            if (SeatIsGone)
                yield break;

            status = FoeAttackStatus.Prepare;
            // There is no time limit: only the end of the strike or the loss of the seat goes on
            // from here.
            yield return AttackStep.Until(() => SeatIsGone || status == FoeAttackStatus.StayOver, float.MaxValue);
            enemy.playHoldAnime();
            yield return Sit(RestTime);
            LeavePhase();
            // With no other flower next is null, and he stays for another round without a jump.
            var next = SeatIsGone ? null : enemy.avatarFoes.Array.Where(flower => flower != _targetUnit).ToList().getRandomOne();
            if (hops = next != null)
            {
                // Takes back the stage given on landing, and must run before _targetUnit changes.
                enemy.triggerDecreaseAvatarStage(_targetUnit);
                _targetUnit = next;
            }
        }
    }

    private AttackStep Sit(float seconds) => AttackStep.Until(() => SeatIsGone, seconds);

    private IEnumerable<AttackStep> Fall()
    {
        LeavePhase();
        foreach (var flower in enemy.avatarFoes.ToArray)
            flower.enterLeaveState();
        var (from, elapsed) = (enemy.footCenter, 0f);
        // The drop takes 17 / 30, about 0.57 seconds. Math.Min holds him on the ground if "fall1"
        // lasts longer.
        yield return AttackStep.During(
            Play("fall1"), dt => enemy.footCenter = Vector2.Lerp(from, _startPos, Math.Min((elapsed += dt) / FallTime, 1)));
        Land();
        sa?.zLayer = SortingLayer.Unit;
        HideByState(false);
        yield return Play("fall2");
    }
}
