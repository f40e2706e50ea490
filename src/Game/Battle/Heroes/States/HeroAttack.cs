/*
 * Runs one normal strike, from its animation to the damage. The base class calls PlayStrike on
 * entry, and the animation's strike beat then creates a melee bullet, the blow. When that bullet
 * touches a foe, OnReached deals the damage and removes the bullet, so one blow hurts once. The
 * fields blow and struck also tell IsLanding whether the next strike still has to wait.
 */
namespace Game.Battle;

/// <summary>A normal strike. Several in a row make a combo.</summary>
public sealed class HeroAttack : HeroBaseAttack
{
    /// <summary>A blow reaches nobody before the second frame after it.</summary>
    private const int FramesToLand = 2;

    private float curAttackSpeed;
    private double strikeRate;
    private MeleeBullet? blow;

    /// <summary>The frame in which the blow began; null before it.</summary>
    private long? struck;

    public override string stateType => nameof(HeroAttack);

    public override bool canEnterNextAttack => CurrentPhase >= Phase.NextOver;

    public override double attackRate => strikeRate * base.attackRate;

    /// <summary>With few frames a second, the time for a quick strike is over before its blow has reached anybody.</summary>
    protected override bool IsLanding =>
        CurrentPhase == Phase.AnimeOver && (struck == null || blow != null && Time.FrameCount - struck < FramesToLand);

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        unvalidNextStates.UnionWith([nameof(HeroAttack), HeroBack]);
    }

    /// <summary>
    /// Init forbids stepping back during a strike; this lifts the ban once the animation phase is
    /// over, before NextOver opens the way to other states.
    /// </summary>
    public override bool IsValidNextState(State? next) =>
        CurrentPhase == Phase.AnimeOver && next?.stateType == HeroBack || base.IsValidNextState(next);

    public override void DidEnter(State? previous)
    {
        // Set before the base call, which already starts the animation. An attackSpeed of 0.5
        // gives 1.5, and Update scales its time alike, so a phase of 0.6 s lasts 0.4 s.
        hero.timeScaleRate = curAttackSpeed = 1 + hero.attackSpeed;
        base.DidEnter(previous);
    }

    public override void Update(float dt) => base.Update(curAttackSpeed * dt);

    public override void WillExit(State? next, bool disposed)
    {
        hero.timeScaleRate = 1;
        EndBlow();
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name != StrikeBeat)
            return;

        // An animation can have several beats; the earlier blow must go before its reference is
        // overwritten.
        EndBlow();
        blow = hero.createMeleeBullet(hero.currentAttackDelay, DamageType.MultipleOnce, isNormal: true);
        blow?.pushAction += OnBlowGone;
        struck = Time.FrameCount;
        if (track.Animation.StartsWith("skillground", StringComparison.Ordinal))
            CrackGround();
    }

    /// <summary>A strike hurts only the foe at whom it was aimed.</summary>
    protected override void OnReached(Unit unit)
    {
        if (unit is not Foe reached)
            return;

        // Falls back to the touched foe when there is no aimed one or he can't be attacked.
        triggerDamageWithTarget(moveTargetFoe is { assailable: true } target ? target : reached);
        EndBlow();
    }

    protected override float PlayStrike()
    {
        struck = null;
        hero.triggerAtkStart(moveTargetFoe);
        // Multiplied by the weapon's rate in attackRate: 1.5 here and 2 there make 3. Strikes
        // without an entry count as 1.
        strikeRate = hero.daodiAtkAni
            ? hero.daodiAtkRate
            : skinIns.config.skinOther?.anime.GetValueOrDefault(hero.atkAniIndex)?.attackRate ?? 1;
        return hero.playAtkAnime();
    }

    protected override void OnStarted() => hero.triggerAtkStartSucc(moveTargetFoe);

    protected override void OnOver() => hero.triggerAtkStop();

    private void EndBlow()
    {
        blow?.deleteDirty();
        blow = null;
    }

    private void OnBlowGone(Unit unit)
    {
        // A bullet that was already replaced must not clear the current one.
        if (unit == blow)
            blow = null;
    }

    private void CrackGround()
    {
        // Puts the crack 1.2 in front of the hero, on the side given by the sign of scaleX.
        if (hero.AddEffect("eft_skill_3", SortingLayer.GroundEffect, hero.xy with { X = hero.xy.X + 1.2f * hero.scaleX }) is not { } crack)
            return;

        var field = battleNode; // the hero may have been replaced when the ground cracks
        crack.scaleX = hero.scaleX;
        crack.state.EventReached += Shake;
        crack.runRemoveActionByAnimationAsINode("skill3");

        void Shake(Skeleton figure, AnimationTrack track, AnimationEvent happened)
        {
            if (happened.Name != StrikeBeat)
                return;

            INodeAction.runDeadWeakShakeAction2(field);
            TapticEngine.TriggerLight();
        }
    }
}
