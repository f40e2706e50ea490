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

    public virtual bool needIgnoreStun => config.ignoreStun;

    public virtual bool needIgnoreLock => config.ignoreLock;

    public virtual bool needAddCooldownIndexByEnter => false;

    public virtual bool needAddCooldownIndexByExit => false;

    public virtual double attackRate => (enemy.attackRate + 1) * config.attackRate;

    /// <summary>The offset from a place on the field to a point high above it.</summary>
    public static Vector2 airXY => new(0, 8);

    /// <summary>Whether the skeleton has an animation for winding up.</summary>
    protected bool HasPrepareAnime =>
        enemy.getAnimeString(enemy.attackPrepareAnime(config)) is { Length: > 0 } name && enemy.checkSaAnimeByKey(name);

    /// <summary>While it attacks, the foe turns round when its target has got behind it.</summary>
    protected virtual bool KeepsFacing => true;

    /// <summary>The animation's movement lasts for the configured <c>moveTime</c>, whatever its events say of the end.</summary>
    protected virtual bool MovesByTime => false;

    /// <summary>How many entries of <c>moveDistance</c> the foe's next blink moves on. Some attacks count as two blinks.</summary>
    protected virtual int CountedBlinks => 0;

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
        if (!KeepsFacing)
            enemy.checkResetDirection = false;
        if (MovesByTime)
            _moveObject!.StopAfter(config.moveTime);
        if (config.suicide is { } suicide)
        {
            suicideObject = new FoeSuicideObject(suicide, stateOver);
            suicideObject.start(enemy.otherData.suicideDelay);
        }

        StartVolley();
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
        UpdateBlink(dt);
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
        StopBlink();
        StopVolley(next);
        if (needIgnoreStun)
            enemyData.ignoreStun = false;
        if (needIgnoreLock)
            enemyData.ignoreLock = false;
        if (needAddCooldownIndexByExit)
            enemyData.addCooldownIndex();
        enemyData.resetAttack();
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

    /// <summary>Marks the ground ahead of the foe that is about to be struck.</summary>
    protected void WarnAhead(float time, float range)
    {
        warningObject.targetVec = enemy.footCenter + new Vector2(enemy.direction * range, 0);
        warningObject.showWarning(time, range, UnitWarningFollowType.None, 0, UnitGroup.Foe);
    }

    // Timed shots and a blink that any attack could have. None has them at present.
    partial void StartVolley();

    partial void StopVolley(State? next);

    partial void StartBlink();

    partial void UpdateBlink(float dt);

    partial void StopBlink();
}
