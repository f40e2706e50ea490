namespace Game.Battle;

/// <summary>The base of the hero's strikes: he moves up to his target, and hurts and pushes the foes that he hits.</summary>
public abstract class HeroBaseAttack : HeroBaseState
{
    protected const string StrikeBeat = "event.atk.trigger";
    private const string MoveStart = "atk.move.start";
    private const string MoveStop = "atk.move.stop";

    /// <summary>The hero stands this much in front of his target in the drawing order, so that both are visible.</summary>
    private const float InFront = 0.1f;

    /// <summary>Additional distance to a boss, whose figure is wider than his body.</summary>
    private const float BossRoom = 0.35f;

    private const float LungeAtNobody = 6;

    // The source numbers of strikes after a special action. Books refer to them.
    private const int AfterCharge = 1001;
    private const int AfterCharge2 = 1002;
    private const int AfterStepBack = 1003;

    private Skeleton? heard;

    /// <summary>The sound of the current strike, if it has one of its own.</summary>
    private SkinSoundConfig? sound;

    /// <summary>Whether the hero is moving towards his target.</summary>
    private bool moving;

    /// <summary>Seconds for which he has moved.</summary>
    private float moved;

    private bool hasTriggerAttackEvent;
    private bool hasAttackRepulse;

    protected enum Phase
    {
        None,

        /// <summary>The hero moves up to his target and strikes.</summary>
        Anime,
        AnimeOver,

        /// <summary>Any other state may interrupt the strike.</summary>
        NextOver,
        Over,
    }

    /// <summary>The foe to whom the hero moves.</summary>
    public Foe? moveTargetFoe { get; private set; }

    public EquipmentSkill? currentESkill { get; protected set; }

    public override string sourceStateType => Attack;

    public override CheckNextStateType checkNextStateType => CheckNextStateType.Unvalid;

    public override bool canMix => false;

    public override bool stopHurtAnime => true;

    /// <summary>Whether the player's next tap is accepted already.</summary>
    public abstract bool canEnterNextAttack { get; }

    /// <summary>A factor on the hero's attack.</summary>
    public virtual double attackRate => hero.curWeaponData?.weapon?.config.attackRate ?? 1;

    public virtual float moveRate => 1;

    protected Phase CurrentPhase { get; private set; }

    /// <summary>Whether the next strike must wait for this one to land, at most until its animation ends.</summary>
    protected virtual bool IsLanding => false;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        unvalidNextStates.UnionWith([HeroCharge, HeroCharge2]);
    }

    public override bool IsValidNextState(State? next) => CurrentPhase >= Phase.NextOver || base.IsValidNextState(next);

    public override void DidEnter(State? previous)
    {
        hero.heroNode.changeSaEvent += ListenAnew;
        ListenAnew();
        hasTriggerAttackEvent = hasAttackRepulse = false;
        currentESkill = hero.currentESkill;
        hero.triggerTargetDamageActionByMeleeBullet += OnReached;
        stopHurtMixAnime();
        findMoveTarget();
        hero.reloadAtkAniName();
        sound = skinIns.config.skinOther?.sound.GetValueOrDefault(hero.atkAniIndex);
        playAttackSound();
        Enter(Phase.Anime);
        hero.chargeObject?.prepareEndCharge();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (moving)
            updateMove(moveRate * dt * hero.moveRate);
        if (CurrentPhase is not (Phase.None or Phase.Over) && Clock.Passed(dt)
            && !(IsLanding && Clock.Elapsed < Clock.Length + hero.currentAttackDelay))
        {
            Enter(CurrentPhase + 1);
        }
    }

    public override void WillExit(State? next, bool disposed)
    {
        hero.chargeObject?.endCharge(false);
        if (sound is { stopWhenExit: true })
            GameSoundManager.stopSFX(sound.sound);
        CurrentPhase = Phase.None;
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

    /// <returns>Length of the animation in seconds.</returns>
    protected abstract float PlayStrike();

    /// <summary>Called when the strike has begun and <see cref="Hero.currentAttackDelay"/> is set.</summary>
    protected virtual void OnStarted() { }

    /// <summary>Called when the strike has ended without an interruption.</summary>
    protected virtual void OnOver() { }

    /// <summary>Called when the strike touches a unit.</summary>
    protected virtual void OnReached(Unit unit) { }

    /// <summary>Picks the nearest foe in front of the hero, unless he is too far away.</summary>
    private void findMoveTarget()
    {
        if (hero.isShadow)
            return;

        moveTargetFoe = hero.findFrontTargetByFaceDirection(IgnoreObject.Default);
        if (moveTargetFoe != null && MathF.Abs(moveTargetFoe.node.x - hero.node.x) > hero.heroConfig.basic.attackRange)
            moveTargetFoe = null;
    }

    private void playAttackSound()
    {
        GameSoundManager.playSFX("HeroAttack");
        if (sound != null)
        {
            GameSoundManager.playSFX(sound.sound);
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

    /// <summary>Makes a strike hit one foe. If that foe is still in the air, he is thrown up once more.</summary>
    protected void triggerDamageWithTarget(Foe? target)
    {
        if (target == null)
            return;

        if (!hero.isShadow && !hero.isAIOnlyAtk && target.checkAgainHitfly())
        {
            hero.triggerEnemyHitflyAction?.Invoke(new ESkillEffectParameters { enemy = target, hitflyEnemys = [target] });
            changeHealthWithTarget(target, HitflyRate, UnitHurtSource.Normal, 0, UnitHurtType.Hitfly, hero.weaponSource);
            if (hero.hitflyAnimeCount > 0)
                ShowLanding(target);
            return;
        }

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

    protected virtual void triggerDamageWithSource(Foe target, UnitHurtSource source, int sourceParam)
    {
        if (!hasTriggerAttackEvent)
            hero.prepareTriggerAttack(target, attackRate, source, sourceParam);
        changeHealthWithTarget(target, attackRate, source, sourceParam, UnitHurtType.Normal, hero.weaponSource);
        if (!hasAttackRepulse)
        {
            hasAttackRepulse = true;
            var isStatic = moveTargetFoe is { foeConfig.isStatic: true };
            target.triggerRepulseSkill(isStatic ? 0 : hero.scaleX * (skinIns.config.melee?.AttackStrength ?? 0) * Clock.Length);
        }

        if (hasTriggerAttackEvent)
            return;

        hasTriggerAttackEvent = true;
        hero.triggerOnAttack(target);
        hero.triggerAttack(target, attackRate, source, sourceParam);
    }

    protected virtual UnitHurtParameters changeHealthWithTarget(
        HealthUnit target, double attackRate, UnitHurtSource source, int sourceId = 0, UnitHurtType hurtType = UnitHurtType.Normal, UnitHurtSource weaponSource = UnitHurtSource.Normal)
    {
        var hit = getHurtParameters(hurtType);
        hit.change = -(ins.realAttack * attackRate);
        hit.addHurtSource(source);
        hit.addHurtSource(UnitHurtSource.Normal);
        if (weaponSource != UnitHurtSource.Normal)
            hit.addHurtSource(weaponSource);
        hit.sourceParam = sourceId;
        hit.targetUnit = target;
        hit.hurt();
        return hit;
    }

    protected virtual UnitHurtParameters getHurtParameters(UnitHurtType hurtType = UnitHurtType.Normal)
    {
        var hit = new UnitHurtParameters(hurtType) { sourceUnit = hero };
        hit.addCrit(hero.finalCritChance, hero.critDamageRate);
        if (hero.chargeObject is { inCharge: true })
            hit.addHurtType(UnitHurtType.Charge);
        return hit;
    }

    protected double HitflyRate => hero.curWeaponData?.hitflyDamageRate ?? 1;

    /// <summary>Shows cracks in the ground where a foe lands.</summary>
    protected void ShowLanding(Foe target) =>
        hero.AddEffect("eft_skill_46", Core.SortingLayer.GroundEffect, target.groundCenter)?.runRemoveActionByAnimationAsINode("skill");

    private void Enter(Phase next)
    {
        CurrentPhase = next;
        switch (next)
        {
            case Phase.Anime:
                StartMoving();
                hero.currentAttackDelay = PlayStrike() - hero.aniDelay;
                Clock.Start(hero.aniDelay);
                OnStarted();
                break;

            case Phase.AnimeOver:
                StopMoving();
                hero.currentAttackDelay -= hero.overDelay;
                Clock.Start(hero.overDelay);
                if (hero.overDelay <= 0)
                    Enter(Phase.NextOver);
                break;

            case Phase.NextOver:
                Clock.Start(hero.currentAttackDelay);
                break;

            case Phase.Over:
                OnOver();
                machine.TryEnter(HeroHold);
                break;
        }
    }

    private void StartMoving()
    {
        if (!moving)
            moved = 0;
        moving = true;
    }

    private void StopMoving() => moving = false;

    private void updateMove(float dt)
    {
        if (skinIns.config.melee is not { } melee)
            return;

        if (moveTargetFoe is { assailable: true } target)
            CloseInOn(target, melee.MoveSpeed * dt);

        var push = moveTargetFoe == null ? ins.stepbackRate * LungeAtNobody : moveTargetFoe.foeConfig.isStatic ? 0 : 1;
        moved += dt;
        var time = Math.Min(dt, Clock.Length - moved);
        hero.movePosition(new(hero.node.x + push * time * hero.scaleX * melee.AttackStrength, hero.footCenter.Y));
    }

    private void CloseInOn(Foe target, float step)
    {
        var (own, aim) = (hero.footCenter, target.groundCenter);
        var apart = hero.moveGap + hero.size.X / 2 + (target.isDaodi ? 0 : target.size.X / 2) + (target.isBoss ? BossRoom : 0);
        if (MathF.Abs(own.X - aim.X) > apart)
            aim.X += own.X > aim.X ? apart : -apart;
        else
            aim.X = own.X;
        aim.Y -= InFront;
        var way = aim - own;
        var length = way.Length();
        if (length > 1e-5f)
            hero.movePosition(own + way * (Math.Min(length, step) / length));
    }

    private void ListenAnew()
    {
        StopListening();
        heard = hero.heroNode.sa?.state;
        heard?.EventReached += OnAnimationEvent;
    }

    private void StopListening()
    {
        heard?.EventReached -= OnAnimationEvent;
        heard = null;
    }
}
