using EducationUI;

namespace Game.Battle;

/// <summary>
/// Anything that takes part in a battle: the hero, foes, bullets, even the room. The <see cref="UnitManager"/> creates, updates
/// and removes units. So that units can be pooled, there are steps that run once (createX, deleteX) and steps that run each time
/// a unit enters or leaves the field (popX, pushX). Subclasses override the steps that they need.
/// </summary>
public partial class Unit : NSObject
{
    private float _timeScale = 1;
    private float _timeScaleRate = 1;

    /// <summary>Called once when the unit leaves the field.</summary>
    public Action<Unit>? pushAction { get; set; }

    /// <summary>One of <see cref="UnitGroup"/>.</summary>
    public int group { get; private set; }

    /// <summary>A new number each time the unit enters the field.</summary>
    public int id { get; private set; }

    public EducationNode mainNode { get; set; } = null!;

    public EducationData mainData => mainNode.mainData;

    public UnitManager unitMgr => mainNode.unitMgr;

    public BattleScene battleScene => mainNode.battleScene;

    public CCNode battleNode => battleScene.container;

    public BattleObject battleObject => mainNode.battleObject;

    /// <summary>The parameters with which the unit was created. They are kept while it is in the field.</summary>
    public Dictionary<string, object?>? config { get; private set; }

    public UnitOtherData otherData { get; private set; } = null!;

    /// <summary>Whether the unit is in the field.</summary>
    public bool enable { get; private set; }

    /// <summary>Whether the unit is deleted at the end of the frame.</summary>
    public bool deleteLater { get; protected set; }

    /// <summary>Whether the unit returns to its stack at the end of the frame.</summary>
    public bool pushLater { get; protected set; }

    public bool paused => pauseCount > 0;

    /// <summary>The number of callers that have paused the unit.</summary>
    public int pauseCount { get; set; }

    /// <summary>A factor on the speed of the unit's animations. It is multiplied with <see cref="timeScaleRate"/>.</summary>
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

    /// <summary>The unit's type as others know it; their contact handlers are named after it.</summary>
    public virtual string unitType => "Unit";

    public bool activeSelf => enable && !deleteLater && !pushLater;

    /// <summary>Whether the unit takes part in the fight.</summary>
    public virtual bool active => activeSelf;

    /// <summary>Whether the unit can be attacked at the moment.</summary>
    public virtual bool assailable => !paused;

    public virtual bool inScene => !deleteLater;

    public virtual Dictionary<string, SkillConfigObject> skillConfigPlist => DataUtils.Instance.unitSkillConfig;

    /// <summary>The unit that caused this one, such as the archer of an arrow.</summary>
    public virtual Unit sourceUnit => this;

    public virtual int sourceUnitGroup => sourceUnit.group;

    /// <summary>Creates a unit and adds it to the field.</summary>
    /// <param name="className">The unit's class name.</param>
    /// <param name="userInfo">The unit's parameters, which it keeps as its <see cref="config"/>.</param>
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
            unit.Abandon(); // it may have put parts on the field, which nobody else would remove
            throw;
        }

        return unit;
    }

    public void create() => awake();

    /// <summary>Runs once for each object, before it knows its battle.</summary>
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

    /// <summary>Adds the unit to the field.</summary>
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

    /// <summary>Creates the unit's colliders. They are removed each time it leaves the field.</summary>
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

    /// <summary>Removes the unit from the field.</summary>
    /// <param name="dispose">Whether it is removed for good.</param>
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

    /// <summary>Marks the unit; it is removed at the end of the frame.</summary>
    public virtual void deleteDirty()
    {
        if (supportStack)
            pushLater = true;
        else
            deleteLater = true;
    }

    /// <summary>
    /// Deletes the unit at once. Only the <see cref="UnitManager"/> may call it: others may still use the unit in this frame.
    /// </summary>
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

    /// <summary>Called last, when everything else of the unit is deleted.</summary>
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

    /// <summary>Runs in each frame, unless the unit is paused or marked for removal.</summary>
    protected virtual void enableUpdate(float dt)
    {
        updateUnitObject(dt);
        skillManager.update(dt);
        updateState(dt);
    }

    /// <summary>Runs before each physics step, unless the unit is paused or marked for removal.</summary>
    protected virtual void enableFixUpdate(float dt)
    {
        updateMove(dt);
        skillManager.fixedUpdate(dt);
        fixUpdateState(dt);
    }

    /// <summary>Runs in each frame after all units were updated, even while the unit is paused.</summary>
    public virtual void midUpdate(float dt)
    {
        skillManager.midUpdate(dt);
        updateShader(dt);
    }

    /// <summary>Runs at the end of each frame, when all figures have their final poses.</summary>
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
            // The unit was only partly created. The caller reports the original error.
        }
    }
}
