/*
 * Carries a hero's strike from entry to exit: it moves him, deals the damage and raises the
 * attack's events. While Moving is set, Update steps him towards moveTargetFoe, or lunges forward
 * without one. A subclass can pick that target with findMoveTarget, sets PhaseLength, and calls
 * triggerDamageWithTarget or changeHealthWithTarget for whom he hits. DidEnter resets what is kept
 * for one strike and subscribes to the figure and the hero; WillExit undoes the subscriptions, so
 * an override of either must call the base.
 */
using Engine.Figures;
using Game.App;
using Game.Battle.Bullets;
using Game.Battle.EquipmentSkills;
using Game.Battle.Foes;
using Game.Meta.Weapons;
using Game.UI;

namespace Game.Battle.Heroes;

/// <summary>What the hero's strikes have in common: he closes in on his target, and whom he hits is hurt and pushed.</summary>
public abstract class HeroBaseAttack : HeroBaseState
{
    protected const string StrikeBeat = "event.atk.trigger";
    private const string MoveStart = "atk.move.start";
    private const string MoveStop = "atk.move.stop";

    /// <summary>He stands a little before his target, so that both are seen.</summary>
    private const float InFront = 0.1f;

    private const float LungeAtNobody = 6;

    // What strikes count as that follow something special; books ask for these numbers.
    private const int AfterCharge = 1001;
    private const int AfterCharge2 = 1002;
    private const int AfterStepBack = 1003;

    /// <summary>
    /// The animation state now subscribed to, kept because the node's sa may already be another
    /// figure when the handler has to come off.
    /// </summary>
    private Skeleton? heard;

    /// <summary>Seconds that he has moved.</summary>
    private float moved;

    /// <summary>
    /// Set by the first foe hurt through triggerDamageWithSource, so that a strike through three
    /// foes raises the hero's attack events once.
    /// </summary>
    private bool hasTriggerAttackEvent;
    private bool hasAttackRepulse;

    /// <summary>Whom he closes in on.</summary>
    public Foe? moveTargetFoe { get; private set; }

    public EquipmentSkill? currentESkill { get; protected set; }

    public override string sourceStateType => Attack;

    public override bool canMix => false;

    public override bool stopHurtAnime => true;

    /// <summary>Whether the player's next tap is heard already.</summary>
    public virtual bool canEnterNextAttack => true;

    /// <summary>Multiplies the hero's attack.</summary>
    public virtual double attackRate => hero.curWeaponData?.weapon?.config.attackRate ?? 1;

    public virtual float moveRate => 1;

    /// <summary>Whether he closes in now.</summary>
    protected bool Moving { get; private set; }

    /// <summary>The sound of this very strike.</summary>
    protected SkinSoundConfig? Sound { get; set; }

    /// <summary>Seconds that the current phase lasts.</summary>
    protected float PhaseLength { get; set; }

    public override void DidEnter(State? previous)
    {
        hero.heroNode.changeSaEvent += ListenAnew;
        // The event tells only of later figures, so the present one has to be hooked here.
        ListenAnew();
        hasTriggerAttackEvent = hasAttackRepulse = false;
        currentESkill = hero.currentESkill;
        hero.triggerTargetDamageActionByMeleeBullet += OnReached;
        stopHurtMixAnime();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (Moving)
            updateMove(moveRate * dt * hero.moveRate);
    }

    public override void WillExit(State? next, bool disposed)
    {
        hero.triggerTargetDamageActionByMeleeBullet -= OnReached;
        hero.heroNode.changeSaEvent -= ListenAnew;
        StopListening();
        StopMoving();
        moveTargetFoe = null;
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == MoveStart)
            StartMoving();
        else if (happened.Name == MoveStop)
            StopMoving();
    }

    /// <summary>His strike touches somebody.</summary>
    protected virtual void OnReached(Unit unit) { }

    protected void StartMoving()
    {
        // A second start during a move keeps the time already counted; only a start after a stop
        // begins at 0.
        if (!Moving)
            moved = 0;
        Moving = true;
    }

    protected void StopMoving() => Moving = false;

    /// <summary>The next one before him, unless it is too far away.</summary>
    protected void findMoveTarget()
    {
        // A shadow gets no target, so updateMove takes the lunge at nobody.
        if (hero.isShadow)
            return;

        moveTargetFoe = hero.findFrontTargetByFaceDirection(IgnoreObject.Default);
        // Only the horizontal distance counts: with a range of 3, a foe 3 away is kept and one 3.1
        // away is dropped.
        if (moveTargetFoe != null && MathF.Abs(moveTargetFoe.node.x - hero.node.x) > hero.heroConfig.basic.attackRange)
            moveTargetFoe = null;
    }

    protected void playAttackSound()
    {
        GameSoundManager.playSFX("HeroAttack");
        if (Sound != null)
        {
            GameSoundManager.playSFX(Sound.sound);
        }
        else if (hero.weaponType == WeaponCategory.Sword)
        {
            GameSoundManager.playSFX("HeroAttackOverlayBySword");
        }
        else if (hero.weaponType == WeaponCategory.Blade)
        {
            GameSoundManager.playSFX("HeroAttackOverlayByKnife");
            GameSoundManager.playSFX("HeroAttackOverlayThickness");
        }
    }

    /// <summary>One strike at one foe. If that one still flies, it is thrown up once more.</summary>
    protected void triggerDamageWithTarget(Foe? target)
    {
        if (target == null)
            return;

        // The order matters: checkAgainHitfly is asked only for a hero who is neither a shadow nor
        // isAIOnlyAtk, and a yes ends the strike on this foe without repulse or attack events.
        if (!hero.isShadow && !hero.isAIOnlyAtk && target.checkAgainHitfly())
        {
            hero.triggerEnemyHitflyAction?.Invoke(new ESkillEffectParameters { enemy = target, hitflyEnemys = [target] });
            changeHealthWithTarget(target, HitflyRate, 0, 0, UnitHurtType.Hitfly, hero.weaponSource);
            if (hero.hitflyAnimeCount > 0)
                ShowLanding(target);
            return;
        }

        // The first match wins: with hasBack and hasChargeAttack both set, the strike counts as
        // 1003. The choice has to come before the damage, because reading ins.realAttack clears
        // both charge flags.
        var (source, id) = ins switch
        {
            { isRage: true } => (UnitHurtSource.Rage, 0),
            { hasBack: true } => (UnitHurtSource.Book, AfterStepBack),
            { hasChargeAttack: true } => (UnitHurtSource.Book, AfterCharge),
            { hasCharge2Attack: true } => (UnitHurtSource.Book, AfterCharge2),
            _ => (UnitHurtSource.Normal, 0),
        };
        triggerDamageWithSource(target, source, id);
    }

    protected virtual void triggerDamageWithSource(Foe target, int source, int sourceParam)
    {
        // prepareTriggerAttack comes before the health changes and triggerAttack after it, each
        // for the first foe only.
        if (!hasTriggerAttackEvent)
            hero.prepareTriggerAttack(target, attackRate, source, sourceParam);
        changeHealthWithTarget(target, attackRate, source, sourceParam, UnitHurtType.Normal, hero.weaponSource);
        // Only the first foe is pushed. The sign of scaleX gives the side: -1 with a strength of 2
        // and a phase of 0.3 seconds makes -0.6.
        if (!hasAttackRepulse)
        {
            hasAttackRepulse = true;
            var isStatic = moveTargetFoe is { foeConfig.isStatic: true };
            target.triggerRepulseSkill(isStatic ? 0 : hero.scaleX * (skinIns.config.melee?.AttackStrength ?? 0) * PhaseLength);
        }

        if (hasTriggerAttackEvent)
            return;

        // Set before the calls below, so that a strike they set off in this state does not raise
        // them again.
        hasTriggerAttackEvent = true;
        hero.triggerOnAttack(target);
        hero.triggerAttack(target, attackRate, source, sourceParam);
    }

    /// <param name="source">One of <see cref="UnitHurtSource"/>.</param>
    protected virtual UnitHurtParameters changeHealthWithTarget(
        HealthUnit target, double attackRate, int source, int sourceId = 0, int hurtType = -1, int weaponSource = 0)
    {
        var hit = getHurtParameters(hurtType);
        // Damage is a negative change: an attack of 20 at a rate of 1.5 gives -30. The getter of
        // realAttack also spends the saved-up charge, so it is read once per hit.
        hit.change = -(ins.realAttack * attackRate);
        hit.addHurtSource(source);
        hit.addHurtSource(UnitHurtSource.Normal);
        if (weaponSource != 0)
            hit.addHurtSource(weaponSource);
        hit.sourceParam = sourceId;
        hit.targetUnit = target;
        hit.hurt();
        return hit;
    }

    protected virtual UnitHurtParameters getHurtParameters(int hurtType = -1)
    {
        var hit = new UnitHurtParameters(hurtType) { sourceUnit = hero };
        hit.addCrit(hero.finalCritChance, hero.critDamageRate);
        if (hero.chargeObj is { inCharge: true })
            hit.addHurtType(UnitHurtType.Charge);
        return hit;
    }

    protected double HitflyRate => hero.curWeaponData?.hitflyDamageRate ?? 1;

    /// <summary>The ground cracks where a foe comes down.</summary>
    protected void ShowLanding(Foe target)
    {
        if (SkeletonAnimation_Init.getSkeletonAnimation("eft_skill_46") is not { } crack)
            return;

        hero.parent!.addChild(crack);
        crack.zLayer = Core.SortingLayer.GroundEffect;
        crack.zOrder = 0;
        crack.enableSort = false;
        crack.xy = target.groundCenter;
        crack.runRemoveActionByAnimationAsINode("skill");
    }

    private void updateMove(float dt)
    {
        if (skinIns.config.melee is not { } melee)
            return;

        // Forward push per second before AttackStrength: 1.536 * 6 = 9.216 at nobody, 1 at a foe
        // who can be assailed, 0 at a static one.
        var push = ins.stepbackRate * LungeAtNobody;
        if (moveTargetFoe is { assailable: true } target)
        {
            CloseInOn(target, melee.MoveSpeed * dt);
            push = target.foeConfig.isStatic ? 0 : 1;
        }

        moved += dt;
        var time = Math.Min(dt, PhaseLength - moved);
        hero.movePosition(new(hero.node.x + push * time * hero.scaleX * melee.AttackStrength, hero.footCenter.Y));
    }

    private void CloseInOn(Foe target, float step)
    {
        var (own, aim) = (hero.footCenter, target.groundCenter);
        var apart = hero.moveGap + hero.size.X / 2 + (target.isDaodi ? 0 : target.size.X / 2);
        // Aims at the edge on his own side: from 0 to a foe at 5, with a gap of 0.2 and both 1
        // wide, apart is 1.2 and he goes to 3.8. Nearer than that he keeps his X and only lines up
        // in Y.
        if (MathF.Abs(own.X - aim.X) > apart)
            aim.X += own.X > aim.X ? apart : -apart;
        else
            aim.X = own.X;
        aim.Y -= InFront;
        var way = aim - own;
        var length = way.Length();
        // Skips a division by about zero when he has arrived. The smaller of length and step
        // prevents overshooting: 2 away with a step of 0.5, he goes a quarter of the way.
        if (length > 1e-5f)
            hero.movePosition(own + way * (Math.Min(length, step) / length));
    }

    private void ListenAnew()
    {
        // Unhooks first, as a second subscription to the same state would handle each event twice.
        StopListening();
        heard = hero.heroNode.sa?.state;
        if (heard != null)
            heard.EventReached += OnAnimationEvent;
    }

    private void StopListening()
    {
        if (heard != null)
            heard.EventReached -= OnAnimationEvent;
        heard = null;
    }
}
