namespace Game.Battle;

/// <summary>
/// An attack: its configuration, what its damage brings with it, and what follows. Those that wind up and strike are
/// <see cref="Battle.FoeAttack"/>s.
/// </summary>
public abstract partial class FoeBaseAttack : FoeBaseState
{
    /// <summary>The attack that follows at once.</summary>
    public string? nextAttackKey { get; private set; }

    /// <summary>The attack was broken off before the first strike.</summary>
    public bool exitWhenPrepare { get; protected set; }

    public State? previousState { get; private set; }

    public FoeAttackConfig config { get; private set; } = null!;

    /// <summary>Ends the foe when it has attacked for long enough.</summary>
    public FoeSuicideObject? suicideObject { get; private set; }

    /// <summary>The attack's timed shots. They begin when the attack sets their <c>needUpdate</c>.</summary>
    public FoeCreateAttackBulletObject? createBulletObject { get; private set; }

    /// <summary>Lets the foe vanish and come back.</summary>
    public FoeBlinkObject? blinkObject { get; private set; }

    /// <summary>Damage over time for those whom the attack hits.</summary>
    public Dictionary<string, UnitDotCreateObject> dotObjects { get; private set; } = null!;

    public override string sourceStateType => Attack;

    public override bool canMix => false;

    public override bool stopHurtAnime => true;

    public override bool needWarningObject => true;

    public override float attackRange => enemyData.atkSkillObj.damageRange;

    public override string nextStateType =>
        enemy.active && suicideObject is { isSuicide: true } ? enemyData.suicideStateType : base.nextStateType;

    public override string _nextStateType => string.IsNullOrEmpty(nextAttackKey) ? enemyData.dullStateType : enemyData.attackStateType;

    /// <summary>A boss that gets up strikes back at once.</summary>
    public virtual bool canAtkNow => enemyData.foeConfig.isBoss && hitflyAttack;

    public bool hitflyAttack => previousState?.stateType == FoeHitFly;

    public bool counterAttack => enemyData.attackType == FoeAttackType.Counter;

    /// <summary>The attack has timed shots.</summary>
    public virtual bool needCreateBulletObject => false;

    /// <summary>
    /// The timed shots end with the attack, unless another foe runs them. If this is false, shots that have begun go on to the
    /// last.
    /// </summary>
    public virtual bool needRemoveCreateBulletObject => true;

    public virtual IReadOnlyList<BulletConfig>? createBulletConfigs => null;

    /// <summary>One of <see cref="FoeVolleyPattern"/>.</summary>
    public virtual string? createBulletSkillClass => null;

    /// <summary>The foe that runs the timed shots. An avatar leaves that to its main foe.</summary>
    public virtual Foe createBulletEnemy => enemy;

    public virtual bool needBlink => config.blink;

    /// <summary>The attack itself ends the foe's reappearance.</summary>
    public virtual bool blinkCustomAppear => false;

    /// <summary>The attack itself chooses where the foe appears.</summary>
    public virtual bool blinkCustomMove => false;

    public virtual FoeBlinkObjectBlinkTiming BlinkTiming => FoeBlinkObjectBlinkTiming.Wait;

    public virtual string blinkDisappearAnime => "disappear";

    public virtual string blinkAppearAnime => "appear";

    public virtual float blinkWaitDelay => 0;

    public virtual bool needIgnoreStun => config.ignoreStun;

    public virtual bool needIgnoreLock => config.ignoreLock;

    public virtual bool needAddCooldownIndexByEnter => false;

    public virtual bool needAddCooldownIndexByExit => false;

    public virtual double attackRate => (enemy.attackRate + 1) * config.attackRate;

    /// <summary>The offset from a place on the field to a point high above it.</summary>
    public static Vector2 airXY => new(0, 8);

    /// <summary>How many entries of <c>moveDistance</c> the foe's next blink moves on. Some attacks count as two blinks.</summary>
    protected virtual int CountedBlinks => 0;

    /// <summary>Whether the skeleton has an animation for winding up.</summary>
    protected bool HasPrepareAnime =>
        enemy.getAnimeString(enemy.attackPrepareAnime(config)) is { Length: > 0 } name && enemy.checkSaAnimeByKey(name);

    protected int _currentAtkIndex { get; set; }

    private float StunTime => config.stun?.duration ?? 0;

    /// <summary>Another attack can only follow when this one names it.</summary>
    public override bool IsValidNextState(State? next) =>
        next != null && (!string.IsNullOrEmpty(nextAttackKey) || next.stateType != enemyData.attackStateType);

    public override void loadConfig()
    {
        config = (FoeAttackConfig)enemyData.atkSkillObj.attackConfig!.getProbilityConfig();
        dotObjects = enemy.MakeDots(config.dot);
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _currentAtkIndex = 0;
        nextAttackKey = null;
        canConvert = false;
        previousState = previous;
        exitWhenPrepare = false;
        enemy.resetAttackDelay();
        if (config.suicide is { } suicide)
        {
            suicideObject = new FoeSuicideObject(suicide, stateOver);
            suicideObject.start(enemy.otherData.suicideDelay);
        }

        if (needCreateBulletObject)
            StartVolley();
        if (needBlink)
            StartBlink();
        if (needIgnoreStun)
            enemyData.ignoreStun = true;
        if (needIgnoreLock)
            enemyData.ignoreLock = true;
        if (needAddCooldownIndexByEnter)
            enemyData.addCooldownIndex();
        enemy.triggerCounterStart(enemyData.atkSkillObj);
        StartKit();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        suicideObject?.update(dt);
        blinkObject?.update(dt);
        UpdateRoutines(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.otherData.blinkCount += CountedBlinks;
        StopKit(next, disposed);
        enemy.triggerCounterStop();
        if (suicideObject != null)
            enemy.otherData.suicideDelay = suicideObject.currentDelay;
        suicideObject = null;
        blinkObject?.stop();
        blinkObject = null;
        StopVolley(next);
        if (needIgnoreStun)
            enemyData.ignoreStun = false;
        if (needIgnoreLock)
            enemyData.ignoreLock = false;
        if (needAddCooldownIndexByExit)
            enemyData.addCooldownIndex();
        enemyData.resetAttack();
        canConvert = true;
        nextAttackKey = null;
        base.WillExit(next, disposed);
    }

    public override void stateOver()
    {
        nextAttackKey = config.nextAttack;
        if (!string.IsNullOrEmpty(nextAttackKey))
            enemyData.setAttack(FoeAttackType.Normal, nextAttackKey);
        enemy.triggerAttackStateOverEvent();
        base.stateOver();
    }

    public override UnitHurtParameters getHurtParameters()
    {
        var parameters = base.getHurtParameters();
        parameters.dots = dotObjects;
        parameters.change = -enemyData.attack * attackRate;
        (enemy as Npc)?.beforeCreateNpcBulletAction?.Invoke(null, parameters, _currentAtkIndex);
        return parameters;
    }

    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1)
    {
        var data = base.createBulletInstance(con, pos, damageRate);
        data.dots = dotObjects;
        data.stunTime = StunTime;
        data.signCount = config.signCount;
        return data;
    }

    public override MeleeBullet? createMeleeBullet(
        float duration = float.MaxValue, DamageType damageType = DamageType.MultipleOnce, bool isNormal = false, double damageRate = 1)
    {
        var bullet = base.createMeleeBullet(duration, damageType, isNormal, damageRate);
        if (bullet?.instanceData is not { } data)
            return bullet;

        data.dots = dotObjects;
        data.stunTime = StunTime;
        return bullet;
    }

    /// <summary>Strikes the target if this blow reaches it.</summary>
    protected bool StrikeIf(Func<HealthUnit, bool> isReached)
    {
        if (attackTarget is not { } target || !isReached(target))
            return false;

        hurtAttackTarget(target);
        return true;
    }

    public virtual void hurtAttackTarget(HealthUnit unit)
    {
        hurtTargetUnit(unit);
        stunTargetUnit(unit);
    }

    public virtual void hurtTargetUnit(HealthUnit unit)
    {
        var parameters = getHurtParameters();
        parameters.targetUnit = unit;
        parameters.signCount += config.signCount;
        parameters.signRate = 1;
        parameters.hurt();
    }

    public void stunTargetUnit(HealthUnit unit)
    {
        if (config.stun != null && unit is Hero { isStun: false } hero)
            hero.enterStunState(StunTime);
    }

    /// <summary>Tells the skills that watch the foe that it winds up.</summary>
    public void triggerCounterPrepare() => enemy.triggerCounterPrepare(enemyData.atkSkillObj);

    /// <summary>Called in every frame after the last of the timed shots.</summary>
    public virtual void CreateBulletObject_UpdateOverEvent() { }

    /// <summary>Called with each unit that the timed shots create.</summary>
    public virtual void CreateBulletObject_CreateUnitEvent(Unit unit) { }

    // For attacks that do something more while the foe vanishes, stays away, appears, and stands there again.
    public virtual void BlinkObject_RunDisappearAction() { }

    public virtual void BlinkObject_RunWaitAction() { }

    public virtual void BlinkObject_RunAppearAction() { }

    public virtual void BlinkObject_RunStayAction() { }

    public virtual void BlinkObject_UpdateDisappearAction(float dt) { }

    public virtual void BlinkObject_UpdateWaitAction(float dt) { }

    public virtual void BlinkObject_UpdateAppearAction(float dt) { }

    public virtual void BlinkObject_UpdateStayAction(float dt) { }

    /// <summary>Marks the ground ahead of the foe that is about to be struck.</summary>
    protected void WarnAhead(float time, float range)
    {
        warningObject.targetVec = enemy.footCenter + new Vector2(enemy.direction * range, 0);
        warningObject.showWarning(time, range, UnitWarningFollowType.None, 0, UnitGroup.Foe);
    }

    private void StartVolley()
    {
        var volley = createBulletObject = new FoeCreateAttackBulletObject
        {
            createBulletConfigs = createBulletConfigs ?? [],
            attackConfig = config,
            enemy = createBulletEnemy,
            attackEnemy = enemy,
            attackTarget = attackTarget,
            skillClass = createBulletSkillClass,
        };
        volley.updateOverEvent += CreateBulletObject_UpdateOverEvent;
        volley.createUnitEvent += CreateBulletObject_CreateUnitEvent;
        volley.enemy.addCreateBullet(volley);
        volley.start();
    }

    private void StopVolley(State? next)
    {
        if (createBulletObject is not { } volley)
            return;

        createBulletObject = null;
        volley.updateOverEvent -= CreateBulletObject_UpdateOverEvent;
        volley.createUnitEvent -= CreateBulletObject_CreateUnitEvent;
        if (needRemoveCreateBulletObject)
            volley.needUpdate = volley.enemy != enemy && next?.stateType != FoeStun;
        volley.Release();
    }

    private void StartBlink()
    {
        var blink = blinkObject = new FoeBlinkObject(enemy, attackTarget!, config)
        {
            customAppear = blinkCustomAppear,
            customBlinkMove = blinkCustomMove,
            blinkTiming = BlinkTiming,
        };
        blink.start();
        blink.statusActions[FoeBlinkObjectStatus.Disappear] += BlinkObject_RunDisappearAction;
        blink.statusActions[FoeBlinkObjectStatus.Wait] += BlinkObject_RunWaitAction;
        blink.statusActions[FoeBlinkObjectStatus.Appear] += BlinkObject_RunAppearAction;
        blink.statusActions[FoeBlinkObjectStatus.Stay] += BlinkObject_RunStayAction;
        blink.updateActions[FoeBlinkObjectStatus.Disappear] += BlinkObject_UpdateDisappearAction;
        blink.updateActions[FoeBlinkObjectStatus.Wait] += BlinkObject_UpdateWaitAction;
        blink.updateActions[FoeBlinkObjectStatus.Appear] += BlinkObject_UpdateAppearAction;
        blink.updateActions[FoeBlinkObjectStatus.Stay] += BlinkObject_UpdateStayAction;
        blink.disappearAnime = blinkDisappearAnime;
        blink.appearAnime = blinkAppearAnime;
        blink.waitDelay = blinkWaitDelay;
    }
}
