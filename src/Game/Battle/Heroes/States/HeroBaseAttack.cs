namespace Game.Battle;

/// <summary>What the hero's strikes have in common: he closes in on his target, and whom he hits is hurt and pushed.</summary>
public abstract class HeroBaseAttack : HeroBaseState
{
    protected const string StrikeBeat = "event.atk.trigger";
    private const string MoveStart = "atk.move.start";
    private const string MoveStop = "atk.move.stop";

    /// <summary>He stands a little before his target, so that both are seen.</summary>
    private const float InFront = 0.1f;

    /// <summary>A boss is wider than his body: he carries the props of his trade.</summary>
    private const float BossRoom = 0.35f;

    private const float LungeAtNobody = 6;

    // What strikes count as that follow something special; books ask for these numbers.
    private const int AfterCharge = 1001;
    private const int AfterCharge2 = 1002;
    private const int AfterStepBack = 1003;

    private Skeleton? heard;

    /// <summary>Of this very strike.</summary>
    private SkinSoundConfig? sound;

    // Seconds that the phase lasts, and has lasted.
    private float phaseLength;
    private float elapsed;

    /// <summary>Whether he closes in now.</summary>
    private bool moving;

    /// <summary>Seconds that he has moved.</summary>
    private float moved;

    private bool hasTriggerAttackEvent;
    private bool hasAttackRepulse;

    protected enum Phase
    {
        None,

        /// <summary>He closes in and strikes.</summary>
        Anime,
        AnimeOver,

        /// <summary>Anything may cut it short.</summary>
        NextOver,
        Over,
    }

    /// <summary>Whom he closes in on.</summary>
    public Foe? moveTargetFoe { get; private set; }

    public EquipmentSkill? currentESkill { get; protected set; }

    public override string sourceStateType => Attack;

    public override CheckNextStateType checkNextStateType => CheckNextStateType.Unvalid;

    public override bool canMix => false;

    public override bool stopHurtAnime => true;

    /// <summary>Whether the player's next tap is heard already.</summary>
    public abstract bool canEnterNextAttack { get; }

    /// <summary>Multiplies the hero's attack.</summary>
    public virtual double attackRate => hero.curWeaponData?.weapon?.config.attackRate ?? 1;

    public virtual float moveRate => 1;

    protected Phase CurrentPhase { get; private set; }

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
        if (CurrentPhase is not (Phase.None or Phase.Over) && (elapsed += dt) >= phaseLength)
            Enter(CurrentPhase + 1);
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

    /// <returns>Seconds of the animation.</returns>
    protected abstract float PlayStrike();

    /// <summary>Nothing has cut the strike short.</summary>
    protected virtual void OnOver() { }

    /// <summary>His strike touches somebody.</summary>
    protected virtual void OnReached(Unit unit) { }

    /// <summary>The next one before him, unless it is too far away.</summary>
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

    /// <summary>One strike at one foe. If that one still flies, it is thrown up once more.</summary>
    protected void triggerDamageWithTarget(Foe? target)
    {
        if (target == null)
            return;

        if (!hero.isShadow && !hero.isAIOnlyAtk && target.checkAgainHitfly())
        {
            hero.triggerEnemyHitflyAction?.Invoke(new ESkillEffectParameters { enemy = target, hitflyEnemys = [target] });
            changeHealthWithTarget(target, HitflyRate, 0, 0, UnitHurtType.Hitfly, hero.weaponSource);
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

    protected virtual void triggerDamageWithSource(Foe target, int source, int sourceParam)
    {
        if (!hasTriggerAttackEvent)
            hero.prepareTriggerAttack(target, attackRate, source, sourceParam);
        changeHealthWithTarget(target, attackRate, source, sourceParam, UnitHurtType.Normal, hero.weaponSource);
        if (!hasAttackRepulse)
        {
            hasAttackRepulse = true;
            var isStatic = moveTargetFoe is { foeConfig.isStatic: true };
            target.triggerRepulseSkill(isStatic ? 0 : hero.scaleX * (skinIns.config.melee?.AttackStrength ?? 0) * phaseLength);
        }

        if (hasTriggerAttackEvent)
            return;

        hasTriggerAttackEvent = true;
        hero.triggerOnAttack(target);
        hero.triggerAttack(target, attackRate, source, sourceParam);
    }

    /// <param name="source">One of <see cref="UnitHurtSource"/>.</param>
    protected virtual UnitHurtParameters changeHealthWithTarget(
        HealthUnit target, double attackRate, int source, int sourceId = 0, int hurtType = -1, int weaponSource = 0)
    {
        var hit = getHurtParameters(hurtType);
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
        if (hero.chargeObject is { inCharge: true })
            hit.addHurtType(UnitHurtType.Charge);
        return hit;
    }

    protected double HitflyRate => hero.curWeaponData?.hitflyDamageRate ?? 1;

    /// <summary>The ground cracks where a foe comes down.</summary>
    protected void ShowLanding(Foe target) =>
        hero.AddEffect("eft_skill_46", Core.SortingLayer.GroundEffect, target.groundCenter)?.runRemoveActionByAnimationAsINode("skill");

    private void Enter(Phase next)
    {
        CurrentPhase = next;
        elapsed = 0;
        switch (next)
        {
            case Phase.Anime:
                StartMoving();
                hero.currentAttackDelay = PlayStrike() - (phaseLength = hero.aniDelay);
                break;

            case Phase.AnimeOver:
                StopMoving();
                hero.currentAttackDelay -= phaseLength = hero.overDelay;
                if (phaseLength <= 0)
                    Enter(Phase.NextOver);
                break;

            case Phase.NextOver:
                phaseLength = hero.currentAttackDelay;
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
        var time = Math.Min(dt, phaseLength - moved);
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
