namespace Game.Battle;

/// <summary>
/// A unit with health: the hero, foes and allies. This file has its start and end; each of the others has one ability that all of
/// them share. What starts when the unit enters the field is stopped in reverse order when it leaves.
/// </summary>
public partial class HealthUnit : InsUnit
{
    public HealthUnitCategory category { get; set; }

    public bool isNormal => category == HealthUnitCategory.Normal;

    public bool isAI => category is HealthUnitCategory.AI or HealthUnitCategory.AIOnlyAtk;

    public bool isAIOnlyAtk => category == HealthUnitCategory.AIOnlyAtk;

    public bool isShadow => category is HealthUnitCategory.Shadow or HealthUnitCategory.ShadowOnlyAtk;

    public HealthUnitIns healthIns { get; private set; } = null!;

    /// <summary>The unit that takes this one's hits: itself, unless it shares another unit's health.</summary>
    public virtual HealthUnit healthUnit => this;

    /// <summary>A factor on all damage that the unit takes.</summary>
    public float damageRecieve { get; set; } = 1;

    /// <summary>Seconds since the unit was last hidden.</summary>
    public float showTime { get; protected set; }

    public override bool active => base.active && healthUnit.healthIns is { active: true };

    public override bool assailable => active && !isHidden;

    public override bool inScene => active && !isHidden;

    public override bool needStateMachine => true;

    /// <summary>
    /// Only the collider at the feet is solid, which keeps the unit from walking through walls. All others just report contacts.
    /// </summary>
    public override bool sensor(string userData) => userData != Lowercase.LandBody;

    public override Vector2 bodyCenter
    {
        get => xy + HalfHeight;
        set => xy = value - HalfHeight;
    }

    public override Vector2 damageCenter
    {
        get => bodyCenter;
        set => bodyCenter = value;
    }

    private Vector2 HalfHeight => nodeExist ? new Vector2(0, node.height / 2) : Vector2.Zero;

    public override void pause()
    {
        base.pause();
        timeScale = 0;
    }

    public override void resume()
    {
        base.resume();
        timeScale = paused ? 0 : 1;
    }

    protected override void prepareCreate()
    {
        base.prepareCreate();
        category = (HealthUnitCategory)config.intValue("category");
        prepareHeadNode();
        prepareProperty();
        prepareText();
        prepareDot();
    }

    protected override void prepareUnitIns()
    {
        base.prepareUnitIns();
        healthIns = (unitIns as HealthUnitIns)!;
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        category = (HealthUnitCategory)config.intValue("category");
    }

    protected override void popFixture()
    {
        base.popFixture();
        createHurtBody();
        createLandBody();
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        hiddenCount = 0;
        hideUICount = 0;
        showTime = 0;
        damageRecieve = 1;
        hurtImpactAnimes = [];
        startInvincible();
        startFace();
        startAnime();
        startCounter();
        startProperty();
        startHeadNode();
        startContact();
        startShow();
        startShadow();
        startText();
        startSkill();
        startBuff();
        startDot();
        startHitFly();
        startSound();
        startSign();
        startStun();
        startLock();
    }

    protected override void pushExtraParts(bool dispose)
    {
        stopLock();
        stopStun();
        stopSign();
        stopSound();
        stopBullet();
        stopHitFly();
        stopDot();
        stopBuff();
        stopSkill();
        stopText();
        stopShadow();
        stopShow();
        stopContact();
        stopHeadNode();
        stopProperty();
        stopCounter();
        stopAnime();
        stopFace();
        stopInvincible();
        base.pushExtraParts(dispose);
    }

    protected override void pushFixture()
    {
        removeHurtBody();
        removeLandBody();
        destroyAllFixtures();
        base.pushFixture();
    }

    protected override void deleteExtraParts()
    {
        hideUIChangedEvent = null;
        unitOnAttackedEvent = null;
        hiddenChangedEvent = null;
        changeHeadUIEvent = null;
        triggerDodgeEvent = null;
        healthIns?.clear();
        base.deleteExtraParts();
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        updateInvincible(dt);
        updateDot(dt);
        textObject.update(dt);
        updateSign(dt);
        if (!isHidden)
            showTime += dt;
    }

    protected override void enableFixUpdate(float dt)
    {
        base.enableFixUpdate(dt);
        updateTargetFace(dt);
    }
}
