using EducationUI;

namespace Game.Battle;

/// <summary>
/// Whatever takes part in a battle: hero, foes, bullets, even the room. A unit is made by the <see cref="UnitManager"/>, which also
/// runs it and takes it away. Its life has two halves, so that a kind of units may be used again: what is made once (createX,
/// deleteX) and what is done each time it enters and leaves the field (popX, pushX). Kinds override the steps they need.
/// </summary>
public partial class Unit : NSObject
{
    private int _pauseCount;
    private float _timeScale = 1;
    private float _timeScaleRate = 1;

    /// <summary>Told once, when the unit leaves the field.</summary>
    public Action<Unit>? pushAction { get; set; }

    /// <summary>One of <see cref="UnitGroup"/>.</summary>
    public int group { get; private set; }

    /// <summary>A new one each time the unit enters the field.</summary>
    public int id { get; private set; }

    public EducationNode mainNode { get; set; } = null!;

    public EducationData mainData => mainNode.mainData;

    public UnitManager unitMgr => mainNode.unitMgr;

    public BattleScene battleScene => mainNode.battleScene;

    public CCNode battleNode => battleScene.container;

    public BattleObject battleObject => mainNode.battleObject;

    public NotificationCenter noticeCenter => mainNode.noticeCenter;

    /// <summary>What the unit was made from, for as long as it is on the field.</summary>
    public Dictionary<string, object?>? config { get; private set; }

    public UnitOtherData otherData { get; private set; } = null!;

    /// <summary>On the field.</summary>
    public bool enable { get; private set; }

    /// <summary>Goes for good at the end of the frame.</summary>
    public bool deleteLater { get; protected set; }

    /// <summary>Goes at the end of the frame, and waits to be used again.</summary>
    public bool pushLater { get; protected set; }

    public bool paused { get; private set; }

    /// <summary>So many want the unit to stand still.</summary>
    public int pauseCount
    {
        get => _pauseCount;
        set
        {
            _pauseCount = value;
            paused = value > 0;
        }
    }

    /// <summary>How fast the unit's figure plays; the product of both counts.</summary>
    public float timeScale
    {
        get => _timeScale;
        set
        {
            _timeScale = value;
            updateTimeScale(_timeScale * _timeScaleRate);
        }
    }

    public float timeScaleRate
    {
        get => _timeScaleRate;
        set
        {
            _timeScaleRate = value;
            updateTimeScale(_timeScale * _timeScaleRate);
        }
    }

    /// <summary>What others call it; their contact handlers are named after it.</summary>
    public virtual string unitType => "Unit";

    public bool activeSelf => enable && !deleteLater && !pushLater;

    /// <summary>Takes part in the fight.</summary>
    public virtual bool active => activeSelf;

    /// <summary>May be attacked now.</summary>
    public virtual bool assailable => !paused;

    public virtual bool inScene => !deleteLater;

    public virtual Dictionary<string, SkillConfigObject> skillConfigPlist => DataUtils.Instance.unitSkillConfig;

    /// <summary>The unit who is behind it: the archer of an arrow.</summary>
    public virtual Unit sourceUnit => this;

    public virtual int sourceUnitGroup => sourceUnit.group;

    public virtual double baseAttack => 0;

    public virtual double attack => baseAttack;

    /// <summary>Makes a unit and puts it on the field.</summary>
    /// <param name="className">What class it is of.</param>
    /// <param name="userInfo">Kept as its <see cref="config"/>.</param>
    public static Unit getUnit(EducationNode mainNode, int group, string className, Dictionary<string, object?>? userInfo)
    {
        var unit = DataUtils.Instance.getObject<Unit>(className)
            ?? throw new ArgumentException($"'{className}' is no unit", nameof(className));
        unit.group = group;
        unit.create();
        unit.mainNode = mainNode;
        try
        {
            unit.createNow(userInfo);
        }
        catch
        {
            unit.Abandon(); // nobody would ever take away what is there of it
            throw;
        }

        return unit;
    }

    public void create() => awake();

    /// <summary>What every unit object needs once, before it knows anything of the battle.</summary>
    protected virtual void awake()
    {
        skillManager = new SkillManager(skillConfigPlist) { unit = this };
        initState();
        currentLayerDirty = true;
        colliderTable = [];
        contactDelegates = [];
        deleteLater = false;
        pushLater = false;
        enterStack = false;
        otherData = new UnitOtherData();
    }

    public virtual void createNow(Dictionary<string, object?>? parameters)
    {
        config = parameters;
        prepareCreate();
        createNode();
        createBody();
        createFixture();
        createExtraParts();
    }

    protected virtual void prepareCreate()
    {
        prepareUnitIns();
        if (needSkeletonBody)
            skeletonBody = new UnitSkeletonBody { unit = this, ignoreBody = needSkeletonIgnoreBody };
        prepareUnitObject();
    }

    protected virtual void prepareUnitIns() { }

    protected virtual void createFixture() { }

    protected virtual void createExtraParts() => pop(config);

    /// <summary>Enters the field.</summary>
    public virtual void pop(Dictionary<string, object?>? parameters)
    {
        config = parameters;
        currentLayerDirty = true;
        enable = true;
        visible = true;
        pushLater = false;
        pauseCount = 0;
        pushAction = null;
        popPrepare();
        popStack();
        popNode();
        popBody();
        popFixture();
        popExtraParts();
    }

    protected virtual void popPrepare() => id = unitMgr.getUnitId();

    protected virtual void popNode() { }

    protected virtual void popBody() { }

    /// <summary>Makes the unit's colliders; they go each time it leaves the field.</summary>
    protected virtual void popFixture() { }

    protected virtual void popExtraParts()
    {
        otherData.reset();
        timeScale = 1;
        timeScaleRate = 1;
        speedRate = Vector2.One;
        startHealth();
        startUnitObject();
        startMove();
        startSkeletonBody();
        startSortGroup();
        startShader();
        startState();
    }

    /// <summary>Leaves the field.</summary>
    /// <param name="dispose">For good.</param>
    public virtual void push(bool dispose = false)
    {
        if (!enable && !dispose)
            return;

        if (nodeExist)
            visible = false;
        if (enable)
        {
            pushExtraParts(dispose);
            pushFixture();
            pushBody();
            pushNode();
        }

        pushStack(dispose);
        pushOver(dispose);
        enable = false;
        pauseCount = 0;
        DataUtils.Instance.pushDict(config);
        config = null;
    }

    protected virtual void pushExtraParts(bool dispose)
    {
        triggerPush();
        skillManager.removeAllSkills(dispose);
        stopHealth();
        stopState();
        stopUnitObject();
        stopMove();
        stopSkeletonBody();
        destroyAllFixtures(true);
        stopSortGroup();
    }

    protected virtual void pushFixture() { }

    protected virtual void pushBody() { }

    protected virtual void pushNode() { }

    protected virtual void pushOver(bool dispose) { }

    protected virtual void triggerPush()
    {
        var told = pushAction;
        pushAction = null;
        told?.Invoke(this);
    }

    /// <summary>Takes the unit out of the battle; it is gone at the end of the frame.</summary>
    public virtual void deleteDirty()
    {
        if (supportStack)
            pushLater = true;
        else
            deleteLater = true;
    }

    /// <summary>Only for the <see cref="UnitManager"/>: others may still hold the unit in this frame.</summary>
    public virtual void deleteNow()
    {
        try
        {
            deleteExtraParts();
        }
        finally
        {
            deleteFixture();
            deleteBody();
            deleteNode();
            mainNode = null!;
            deleteLater = true;
            pushLater = true;
            onDelete();
        }
    }

    protected virtual void deleteExtraParts()
    {
        push(true);
        skillManager.stop(true);
        skeletonBody?.removeAllGroup();
    }

    protected virtual void deleteFixture() => forceDestroyAllFixtures();

    /// <summary>The last thing that a unit does.</summary>
    protected virtual void onDelete() { }

    public virtual void pause() => pauseCount++;

    public virtual void resume() => pauseCount--;

    public virtual void updateTimeScale(float ts)
    {
        if (sa.IsAlive())
            sa.timeScale = ts;
    }

    public void update(float dt)
    {
        if (!paused && activeSelf)
            enableUpdate(dt);
    }

    public void fixedUpdate(float dt)
    {
        if (!paused && activeSelf)
            enableFixUpdate(dt);
    }

    /// <summary>Each frame, unless the unit is paused or about to go.</summary>
    protected virtual void enableUpdate(float dt)
    {
        updateUnitObject(dt);
        skillManager.update(dt);
        updateState(dt);
    }

    /// <summary>Before each step of physics, unless the unit is paused or about to go.</summary>
    protected virtual void enableFixUpdate(float dt)
    {
        updateMove(dt);
        skillManager.fixedUpdate(dt);
        fixUpdateState(dt);
    }

    /// <summary>Each frame, after all units were updated, also while the unit is paused.</summary>
    public virtual void midUpdate(float dt)
    {
        skillManager.midUpdate(dt);
        updateShader(dt);
    }

    /// <summary>At the end of each frame, when all figures stand as they will be seen.</summary>
    public virtual void lateUpdate(float dt)
    {
        if (needSkeletonBody)
            skeletonBody.update(dt);
        lateUpdateState(dt);
    }

    private void Abandon()
    {
        try
        {
            deleteNow();
        }
        catch (Exception)
        {
            // Half of it was never made; what made that fail is told by the caller.
        }
    }
}
