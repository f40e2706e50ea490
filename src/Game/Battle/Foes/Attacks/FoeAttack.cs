namespace Game.Battle;

/// <summary>
/// The usual attack: the foe winds up and marks the ground, strikes as often as its configuration says, and is done. Others override the
/// phases that they do in another way.
/// </summary>
public partial class FoeAttack : FoeBaseAttack
{
    /// <summary>How far above and below the foe a strike along the ground reaches.</summary>
    private const float HalfBlowHeight = 0.7f;

    private bool _reloadAnime;

    public FoeAttackStatus status
    {
        get => Phase.Current;
        set => Phase.Current = value;
    }

    private Phases<FoeAttackStatus> Phase => field ??= new(EnterPhase, Clock);

    public bool attackCountOver => _currentCount >= _atkCount;

    public override int atkRangeType => config.rangeType;

    public override bool needAttackObject => true;

    public override bool needMoveObject => true;

    public override Vector2 speed => new(enemy.isFaceRight ? config.speed : -config.speed, 0);

    public override FoeMoveType moveType => FoeMoveType.Normal;

    /// <summary>The mark on the ground disappears with the last strike.</summary>
    public virtual bool hideWarningByState => true;

    public virtual float hitflyWarningTime => config.hitflyWarningTime;

    /// <summary>The wind-up animation plays faster or slower, so that it takes the configured time.</summary>
    public virtual bool timeScaleByTime => true;

    /// <summary>Each strike has a wind-up, not only the first.</summary>
    protected virtual bool WindsUpAgain => false;

    /// <summary>Strikes made so far, and strikes of the whole attack.</summary>
    protected int _currentCount { get; set; }

    protected int _atkCount { get; set; }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _currentCount = 0;
        _reloadAnime = false;
        _atkCount = config.count;
        prepare();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        switch (status)
        {
            case FoeAttackStatus.Prepare:
                updatePrepareAction(dt);
                break;
            case FoeAttackStatus.Stay:
                updateStayAction(dt);
                break;
            case FoeAttackStatus.StayOver:
                updateStayOverAction(dt);
                break;
            case FoeAttackStatus.Over:
                updateOverAction(dt);
                break;
        }
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (hideWarningByState && !disposed)
            warningObject.hideWarning();
        exitWhenPrepare |= status is FoeAttackStatus.None or FoeAttackStatus.Prepare;
        LeavePhase();
        if (!disposed)
            enemy.removeLinearVelocity();
        base.WillExit(next, disposed);
    }

    public virtual void prepare() => status = FoeAttackStatus.Prepare;

    /// <summary>Winds up. A foe whose skeleton has no animation for that strikes at once.</summary>
    public virtual void runPrepareAction()
    {
        BeginFirmWindUp();
        if (config.resetHitflyState)
            enemy.disableHitFlyByState = config.ignoreHitfly;
        if (HasPrepareAnime)
        {
            WindUp(PrepareTime, config.waitingTime);
            triggerCounterPrepare();
        }
        else
        {
            status = FoeAttackStatus.Stay;
        }

        runWarningAction();
    }

    public virtual void playAttackPrepareAnime() => Clock.Start(enemy.playAttackPrepareAnime(config));

    public virtual void runWarningAction()
    {
        if (config.warningTime > 0)
            WarnAhead(Capped(config.warningTime), attackRange);
    }

    /// <summary>Makes one strike.</summary>
    public virtual void runAtkAction()
    {
        BeginStrike();
        if (config.atkTime > 0)
        {
            FitAnimation(Clock.Length, config.atkTime);
            Clock.Start(config.atkTime);
        }
    }

    public virtual void playAttackAnime()
    {
        if (stopHurtAnime)
            stopHurtMixAnime();
        Clock.Start(enemy.playAttackAnime(config));
    }

    public virtual void runStayOverAction() =>
        status = attackCountOver ? FoeAttackStatus.Over : WindsUpAgain ? FoeAttackStatus.Prepare : FoeAttackStatus.Stay;

    public virtual void runOverAction()
    {
        if (hideWarningByState)
            warningObject.hideWarning();
        enemy.timeScaleRate = 1;
        enemy.disableHitFlyByState = false;
        enemy.isCounter = false;
        stateOver();
    }

    public virtual void updatePrepareAction(float dt) => GoOn(dt, FoeAttackStatus.Stay);

    public virtual void updateStayAction(float dt) => GoOn(dt, FoeAttackStatus.StayOver);

    public virtual void updateStayOverAction(float dt) { }

    public virtual void updateOverAction(float dt) { }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        var hit = enemy.group == UnitGroup.Npc
            ? StrikeFoes(enemyData.atkSkillObj.damageRange)
            : StrikeTarget(config.rangeType == FoeRangeType.rect ? HalfBlowHeight : float.MaxValue);
        _currentAtkIndex++;
        return hit;
    }

    public override void FoeMoveObject_UpdateStay(float dt) =>
        enemy.updatePosition(speed * dt, attackTarget, dt, config.moveIgnoreTarget);

    public override void eventAtkingTrigger() => FoeAttackAtkObject_TriggerAttackEvent();

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        FoeAttackAtkObject_TriggerAttackEvent();
        if (hideWarningByState && attackCountOver)
            warningObject.hideWarning();
    }

    /// <summary>Seconds of winding up; 0 for as long as the animation takes.</summary>
    protected virtual float PrepareTime => config.prepareTime;

    /// <summary>Shortens the wind-up of a boss that strikes back as soon as it gets up.</summary>
    protected virtual float Capped(float time) => canAtkNow ? Math.Min(time, hitflyWarningTime) : time;

    protected void BeginWindUp()
    {
        enemy.removeLinearVelocity();
        enemy.isCounter = true;
        Clock.Elapsed = 0;
    }

    /// <summary>The same, for an attack during which hits may not launch the foe, if its settings say so.</summary>
    protected void BeginFirmWindUp()
    {
        BeginWindUp();
        if (config.ignoreHitfly)
            enemy.disableHitFlyByState = true;
    }

    /// <param name="time">Seconds; 0 for as long as the animation takes.</param>
    /// <param name="waitingTime">Further seconds before the foe strikes.</param>
    protected void WindUp(float time, float waitingTime = 0)
    {
        playAttackPrepareAnime();
        var length = Clock.Length;
        Clock.Start(Capped(time > 0 ? time : length));
        if (timeScaleByTime)
            FitAnimation(length, Clock.Length);
        else
            enemy.timeScaleRate = 1;
        if (!canAtkNow)
            Clock.Length += Math.Max(waitingTime, 0);
    }

    /// <summary>Begins the next strike, with its animation at normal speed.</summary>
    protected void BeginStrike()
    {
        _currentAtkIndex = 0;
        _currentCount++;
        resetHurtId();
        enemy.disableHitFlyByState = true;
        playAttackAnime();
        enemy.timeScaleRate = 1;
    }

    /// <summary>Leaves the current phase without running the action of another one.</summary>
    protected void LeavePhase()
    {
        Phase.Reset(FoeAttackStatus.None);
        Clock.Elapsed = 0;
    }

    /// <param name="halfHeight">How much higher or lower than the attacker a foe may stand.</param>
    protected bool StrikeFoes(float halfHeight)
    {
        var hit = false;
        foreach (var unit in unitMgr.activeEnemies())
        {
            if (!enemy.inAttackRange(unit, halfHeight))
                continue;

            hurtAttackTarget((HealthUnit)unit);
            hit = true;
        }

        return hit;
    }

    protected bool StrikeTarget(float halfHeight) => StrikeIf(target => enemy.inAttackRange(target, halfHeight));

    /// <summary>Strikes the target with a reach and shape other than the attack's own.</summary>
    protected bool StrikeWithin(float range, int rangeType)
    {
        var halfHeight = rangeType == FoeRangeType.rect ? HalfBlowHeight : float.MaxValue;
        return StrikeIf(target => enemy.inAttackRange(target, range, rangeType, halfHeight));
    }

    private void GoOn(float dt, FoeAttackStatus next)
    {
        if (Clock.Passed(dt))
            status = next;
    }

    /// <summary>Chooses the next attack animation, once for each strike.</summary>
    private void NextStrikeAnime()
    {
        if (_reloadAnime)
            return;

        enemy.reloadAtkAniName();
        _reloadAnime = true;
    }

    private void EnterPhase(FoeAttackStatus phase)
    {
        switch (phase)
        {
            case FoeAttackStatus.Prepare:
                NextStrikeAnime();
                runPrepareAction();
                break;
            case FoeAttackStatus.Stay:
                GameSoundManager.playSFX("MonsterAttack", 1);
                NextStrikeAnime();
                runAtkAction();
                _reloadAnime = false;
                break;
            case FoeAttackStatus.StayOver:
                runStayOverAction();
                break;
            case FoeAttackStatus.Over:
                runOverAction();
                break;
        }
    }
}

public enum FoeAttackStatus
{
    None,
    Prepare,
    Stay,
    StayOver,
    Over,
}
