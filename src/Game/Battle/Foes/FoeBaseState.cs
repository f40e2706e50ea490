namespace Game.Battle;

/// <summary>
/// One thing that a foe does: its entrance, its walk, an attack, the pause after it, or the way it goes. When it is over, the next role in the
/// cycle of prepare, move, attack and dull follows. Death, leaving and changes of shape may break in at any time.
/// </summary>
public abstract partial class FoeBaseState : UnitBaseState
{
    // What this state allows. Each "no" is a vote on the foe's flag, which is taken back when the state ends.
    private bool _canBeAttack = true;
    private bool _canBeAttackByNormal = true;
    private bool _canBeFind = true;
    private bool _canBeHitfly = true;
    private bool _canConvert = true;

    // The only one that is off as a rule.
    private bool _canBeAgainHitfly;
    private FoeMoveType _originMoveType;
    private Scope? scope;

    /// <summary>The id of the current strike. No target is hurt twice by the same one.</summary>
    public int hurtId { get; private set; }

    public Foe enemy { get; private set; } = null!;

    public FoeIns enemyData => enemy.ins;

    public FoeNode enemyNode => enemy.foeNode;

    public HealthUnit? attackTarget => enemy.targetUnit;

    public UnitWarningObject warningObject => enemy.warningObject;

    public override SkeletonAnimation? sa => enemyNode.sa;

    /// <summary>The foe can be hurt in this state.</summary>
    public bool canBeAttack
    {
        get => _canBeAttack;
        set => Vote(ref _canBeAttack, value, enemy.canBeAttackObj);
    }

    public bool canBeAttackByNormal
    {
        get => _canBeAttackByNormal;
        set => Vote(ref _canBeAttackByNormal, value, enemy.canBeAttackByNormalObj);
    }

    /// <summary>Others can choose the foe as their target.</summary>
    public bool canBeFind
    {
        get => _canBeFind;
        set => Vote(ref _canBeFind, value, enemy.canBeFindObj);
    }

    /// <summary>The foe falls, and a strike could launch it once more.</summary>
    public bool canBeAgainHitfly
    {
        get => _canBeAgainHitfly;
        set => Vote(ref _canBeAgainHitfly, value, enemy.canBeAgainHitflyObj);
    }

    public bool canBeHitfly
    {
        get => _canBeHitfly;
        set
        {
            if (_canBeHitfly == value)
                return;

            _canBeHitfly = value;
            if (value)
                enemy.decreaseDisableHitFly();
            else
                enemy.increaseDisableHitFly();
        }
    }

    /// <summary>The foe can enter another stage of its fight.</summary>
    public bool canConvert
    {
        get => _canConvert;
        set => Vote(ref _canConvert, value, enemy.canConvertObj);
    }

    public override string stateType => GetType().Name;

    public override string nextStateType =>
        !enemy.active ? enemy.deactiveStateType
        : enemyData.nextStateType is { Length: > 0 } forced ? forced
        : _nextStateType;

    public override bool needAnimationEvent => true;

    /// <summary>The state marks the ground that the foe strikes.</summary>
    public virtual bool needWarningObject => false;

    /// <summary>One of <see cref="FoeRangeType"/>.</summary>
    public virtual int atkRangeType => FoeRangeType.rect;

    /// <summary>Animation events tell when the foe strikes.</summary>
    public virtual bool needAttackObject => false;

    /// <summary>Animation events tell when the foe moves.</summary>
    public virtual bool needMoveObject => false;

    public virtual FoeMoveType moveType => FoeMoveType.Path;

    /// <summary>The state's listeners: <c>Scope.Listen(enemy.mainFoe, it => it.beginMoveEvent += OnMove)</c>. They end with it.</summary>
    protected Scope Scope => scope ??= new Scope();

    protected FoeAttackAtkObject? _attackObject { get; private set; }

    protected FoeAttackMoveObject? _moveObject { get; private set; }

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        enemy = (Foe)machine.unit;
        _moveObject = needMoveObject ? new FoeAttackMoveObject(FoeMoveObject_SetOver, FoeMoveObject_UpdateStay) : null;
        _attackObject = needAttackObject ? new FoeAttackAtkObject(FoeAttackAtkObject_TriggerAttackEvent) : null;
        validNextStates.UnionWith([
            enemyData.deathStateType, enemyData.leaveStateType, enemyData.suicideStateType, enemyData.disappearStateType,
            enemyData.transformStateType, enemyData.retransformStateType, enemyData.splitStateType, enemyData.combineStateType,
        ]);
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        startStatus();
        _moveObject?.start();
        _attackObject?.start();
        if (needWarningObject)
            warningObject.rangeType = atkRangeType;
        _originMoveType = enemy.foeMoveType;
        enemy.foeMoveType = moveType;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        _moveObject?.update(dt);
        _attackObject?.update();
    }

    public override void FixUpdate(float dt)
    {
        base.FixUpdate(dt);
        _moveObject?.fixUpdate(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        scope?.Clear();
        if (!disposed)
            enemy.foeMoveType = _originMoveType;
        _moveObject?.stop();
        _attackObject?.stop();
        stopStatus();
        base.WillExit(next, disposed);
    }

    public override void runStateStayAction()
    {
        base.runStateStayAction();
        enemyData.nextStateType = null;
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        switch (happened.Name)
        {
            case "atk.move.start" or "event.move.start" or "back.move.start" when needMoveObject:
                atkMoveStart();
                break;
            case "atk.move.stop" or "event.move.stop" or "back.move.stop" when needMoveObject:
                atkMoveStop();
                break;
            case "event.atk.start" when needAttackObject:
                eventAttackStart();
                break;
            case "event.atk.stop" when needAttackObject:
                eventAttackStop();
                break;
            case "event.atking.trigger" when needAttackObject:
                eventAtkingTrigger();
                break;
            case "event.atk.trigger" when needAttackObject:
                eventAtkTrigger();
                break;
            case var moment when IsShownBy(moment):
                HideByState(false);
                break;
        }
    }

    /// <summary>Makes one strike.</summary>
    /// <returns>Whether it hit anybody.</returns>
    public virtual bool FoeAttackAtkObject_TriggerAttackEvent() => false;

    /// <summary>Called when the movement of an animation ends.</summary>
    public virtual void FoeMoveObject_SetOver() => enemy.removeLinearVelocity();

    /// <summary>Called in each physics step of an animation's movement.</summary>
    public virtual void FoeMoveObject_UpdateStay(float dt) { }

    public virtual void atkMoveStart() => _moveObject!.baseStatus = FoeAttackMoveStatus.Prepare;

    public virtual void atkMoveStop()
    {
        if (!_moveObject!.stopByTime)
            _moveObject.baseStatus = FoeAttackMoveStatus.Over;
    }

    /// <summary>Strikes in each frame from now on, until a strike hits.</summary>
    public virtual void eventAttackStart() => _attackObject!.baseStatus = FoeAttackAtkStatus.Stay;

    public virtual void eventAttackStop() => _attackObject!.baseStatus = FoeAttackAtkStatus.None;

    /// <summary>The animation event for a further strike within the same attack.</summary>
    public virtual void eventAtkingTrigger() { }

    /// <summary>The animation event for the strike itself.</summary>
    public virtual void eventAtkTrigger() { }

    public virtual UnitHurtParameters getHurtParameters() => new()
    {
        id = hurtId,
        sourceUnit = enemy,
        targetUnit = attackTarget!,
        change = -enemyData.attack,
        tag = stateType,
    };

    /// <summary>
    /// Where the foe's way to the target ends. Foes that walk up to the hero each have a place of their own beside him.
    /// </summary>
    protected Vector2 PathTarget(HealthUnit to) => enemy.pathObj is { } path
        ? to.bodyCenter + path.offset - new Vector2(0, enemy.size.Y / 2)
        : to.footCenter;

    public virtual BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1) =>
        new(con, enemy, pos) { attackRate = con.attackRate * damageRate };

    public virtual MeleeBullet? createMeleeBullet(
        float duration = float.MaxValue, DamageType damageType = DamageType.MultipleOnce, bool isNormal = false, double damageRate = 1) =>
        enemy.createMeleeBullet(duration, damageType, isNormal, damageRate);

    /// <summary>Begins a new strike, which can hurt the same targets again.</summary>
    public void resetHurtId() => hurtId = battleObject.getHurtId();

    /// <summary>Allows everything again, at the beginning and end of the state, even if it is interrupted.</summary>
    public void startStatus() => canBeAttack = canBeAttackByNormal = canBeFind = canBeHitfly = canConvert = true;

    public void stopStatus() => startStatus();

    public void triggerInvincible(FoeInvincibleConfig config) => enemy.triggerInvincible(config.duration);

    /// <summary>Changes the speed of an animation so that it takes a given time.</summary>
    /// <param name="length">Seconds that the animation takes at normal speed.</param>
    protected void FitAnimation(float length, float time) => enemy.timeScaleRate = length > 0 && time > 0 ? length / time : 1;

    /// <summary>Whether an animation event shows the foe again, which the state has hidden.</summary>
    protected virtual bool IsShownBy(string moment) => false;

    /// <summary>Hides the foe and the UI over its head, or shows both again.</summary>
    protected void HideByState(bool hide)
    {
        enemy.hideUIByState = hide;
        enemy.hiddenByState = hide;
    }

    /// <summary>Marks the ground around the foe's feet, where it is about to come out.</summary>
    protected void MarkOwnGround(float seconds, float width)
    {
        warningObject.targetVec = enemy.footCenter;
        warningObject.showWarning(seconds, width);
    }

    /// <summary>The foe comes out of the marked ground: removes the mark, and hurts a target that stands on it.</summary>
    protected void StrikeMarkedGround(float width)
    {
        const float halfBlowHeight = 0.5f;
        warningObject.hideWarning();
        if (attackTarget is { } target && enemy.inAttackRange(target, width, FoeRangeType.circle, halfBlowHeight))
            getHurtParameters().hurt();
    }

    /// <summary>Shows earth flying up where the foe digs itself in or comes out.</summary>
    protected internal void ThrowUpEarth()
    {
        Put("appear_down", SortingLayer.Ground, 1000);
        Put("appear_up", SortingLayer.UnitEffect, 0);

        void Put(string anime, string layer, int order) =>
            enemy.parentNode.PutFigure("eft_enemy_1", enemy.footCenter, layer, order, sorted: true)
                ?.runRemoveActionByAnimationAsINode(anime);
    }

    /// <summary>While set, nothing can hurt the foe or aim at it.</summary>
    protected void BeUntouchable(bool untouchable) => canBeAttack = canBeFind = canBeAttackByNormal = !untouchable;

    /// <summary>While set, nothing can aim at the foe, and normal attacks can neither hurt nor launch it.</summary>
    protected void BeOutOfReach(bool away)
    {
        canBeFind = canBeAttackByNormal = !away;
        enemy.disableHitFlyByState = away;
    }

    /// <summary>Whether a state may interrupt any other: the foe's death, its leaving, and changes of shape.</summary>
    protected bool EndsOrReshapes(State? next) => next != null && validNextStates.Contains(next.stateType);

    protected FoeSummonObject? Summon(FoeSummonConfig? company) => company == null ? null : enemy.addSummonObject(company, attackTarget);

    private static void Vote(ref bool own, bool value, BoolObject flag)
    {
        if (own == value)
            return;

        own = value;
        flag.result = value;
    }
}
