/*
 * Plays one strike of the hero as a timed row of phases: Anime moves him towards his target,
 * AnimeOver stops him, and from NextOver on another strike may follow. Update advances the phases,
 * while the figure's StrikeBeat event independently creates the blow that does the damage.
 * OnReached turns the first foe touched into one hit. DidEnter changes the hero's time scale and
 * WillExit restores it, so both must run for each strike.
 */
using Engine.Figures;
using Game.Battle.Bullets;
using Game.Battle.Foes;
using Game.Core;
using Game.UI;

namespace Game.Battle.Heroes;

/// <summary>A plain strike. One after the other makes a combo.</summary>
public sealed class HeroAttack : HeroBaseAttack
{
    private Phase phase;
    private float elapsed;
    private float speed;
    private double strikeRate;
    private MeleeBullet? blow;

    /// <summary>
    /// The order matters: Update goes on to the next value by adding 1, and the checks for a
    /// following strike compare with NextOver.
    /// </summary>
    private enum Phase
    {
        None,
        Anime,
        AnimeOver,

        /// <summary>The next strike may cut this one short.</summary>
        NextOver,
        Drop,
        Over,
    }

    public override string stateType => nameof(HeroAttack);

    public override CheckNextStateType checkNextStateType => CheckNextStateType.Unvalid;

    public override bool canEnterNextAttack => phase >= Phase.NextOver;

    /// <summary>
    /// The strike's own factor multiplies the base rate: 1.5 on a base of 2 gives 3.
    /// </summary>
    public override double attackRate => strikeRate * base.attackRate;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        // These states are refused while the strike is young; IsValidNextState lifts the ban
        // later.
        unvalidNextStates.UnionWith([nameof(HeroAttack), HeroBack, HeroCharge, HeroCharge2]);
    }

    /// <summary>
    /// From NextOver on, any state may follow. During AnimeOver, HeroBack may as well; everything
    /// else is left to the base rules.
    /// </summary>
    public override bool IsValidNextState(State? next) =>
        phase >= Phase.NextOver || phase == Phase.AnimeOver && next?.stateType == HeroBack || base.IsValidNextState(next);

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        speed = 1 + hero.attackSpeed;
        hero.timeScaleRate = speed;
        findMoveTarget();
        hero.reloadAtkAniName();
        var special = skinIns.config.skinOther;
        Sound = special?.sound.GetValueOrDefault(hero.atkAniIndex);
        // The daodi rate wins over the skin's rate for this strike; without either, the factor is
        // 1.
        strikeRate = hero.daodiAtkAni
            ? hero.daodiAtkRate
            : special?.anime.GetValueOrDefault(hero.atkAniIndex)?.attackRate ?? 1;
        Enter(Phase.Anime);
        hero.triggerAtkStart(moveTargetFoe);
        playAttackSound();
        hero.chargeObj?.prepareEndCharge();
    }

    public override void Update(float dt)
    {
        base.Update(speed * dt);
        if (phase is Phase.None or Phase.Over)
            return;

        // Time runs faster with attack speed: at attackSpeed 0.5 the speed is 1.5, so a phase of
        // 0.3 seconds lasts 0.2.
        elapsed += speed * dt;
        if (elapsed >= PhaseLength)
            Enter(phase + 1);
    }

    public override void WillExit(State? next, bool disposed)
    {
        hero.chargeObj?.endCharge(false);
        hero.timeScaleRate = 1;
        EndBlow();
        // With None, Update does nothing more until the next DidEnter.
        phase = Phase.None;
        hero.triggerAtkStop();
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name != StrikeBeat)
            return;

        // An animation may have several beats; each ends the previous blow before it makes a new
        // one.
        EndBlow();
        blow = hero.createMeleeBullet(hero.currentAttackDelay, DamageType.MultipleOnce, isNormal: true);
        if (blow != null)
            blow.pushAction += OnBlowGone;
        if (track.Animation.StartsWith("skillground", StringComparison.Ordinal))
            CrackGround();
    }

    /// <summary>One strike hurts one foe: the one that it was meant for.</summary>
    protected override void OnReached(Unit unit)
    {
        if (unit is not Foe reached)
            return;

        // The intended target takes the damage if it can be hit, even when another foe was touched
        // first. Ending the blow keeps it from hurting a second foe.
        triggerDamageWithTarget(moveTargetFoe is { assailable: true } target ? target : reached);
        EndBlow();
    }

    /// <summary>
    /// Starts a phase and sets its length. If playAtkAnime returns 1.0, with aniDelay 0.4 and
    /// overDelay 0.3, the phases Anime, AnimeOver and NextOver last 0.4, 0.3 and the remaining 0.3
    /// seconds.
    /// </summary>
    private void Enter(Phase next)
    {
        phase = next;
        elapsed = 0;
        switch (next)
        {
            case Phase.Anime:
                StartMoving();
                hero.currentAttackDelay = hero.playAtkAnime();
                Take(hero.aniDelay);
                break;

            case Phase.AnimeOver:
                StopMoving();
                Take(hero.overDelay);
                // Without a second phase the next strike is allowed at once, not one update later.
                if (PhaseLength <= 0)
                    Enter(Phase.NextOver);
                break;

            case Phase.NextOver:
                PhaseLength = hero.currentAttackDelay;
                break;

            case Phase.Drop:
                Enter(Phase.Over);
                break;

            case Phase.Over:
                machine.TryEnter(HeroHold);
                break;
        }
    }

    private void Take(float seconds)
    {
        // What a phase uses is taken off currentAttackDelay, so that NextOver gets only the rest.
        PhaseLength = seconds;
        hero.currentAttackDelay -= seconds;
    }

    private void EndBlow()
    {
        blow?.deleteDirty();
        blow = null;
    }

    private void OnBlowGone(Unit unit)
    {
        // A blow that went by itself is forgotten, so EndBlow does not delete it again. The
        // comparison keeps an older blow from clearing a newer one.
        if (unit == blow)
            blow = null;
    }

    private void CrackGround()
    {
        if (SkeletonAnimation_Init.getSkeletonAnimation("eft_skill_3") is not { } crack)
            return;

        hero.parent!.addChild(crack);
        crack.zLayer = SortingLayer.UnitEffect;
        crack.zOrder = 0;
        crack.enableSort = false;
        // The crack lies 1.2 units ahead of him: at scaleX -1 it is shifted to the left and
        // mirrored.
        crack.xy = hero.xy + new System.Numerics.Vector2(1.2f * hero.scaleX, 0);
        crack.scaleX = hero.scaleX;
        crack.state.EventReached += Shake;
        crack.runRemoveActionByAnimationAsINode("skill3");

        void Shake(Skeleton figure, AnimationTrack track, AnimationEvent happened)
        {
            // The shake waits for the crack's own beat, not for the hero's.
            if (happened.Name != StrikeBeat)
                return;

            INodeAction.runDeadWeakShakeAction2(battleNode);
            Engine.Device.Vibrate();
        }
    }
}
