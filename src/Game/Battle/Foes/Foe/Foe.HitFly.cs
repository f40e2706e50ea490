namespace Game.Battle;

/// <summary>
/// Whether hits can launch a foe into the air, and the values of its flight. The flight itself is the state
/// <see cref="FoeHitFly"/>.
/// </summary>
public partial class Foe
{
    private const float FlightHeight = 4.5f;
    private const float RiseTime = 2 / 3f;
    private const float FallTime = 0.5f;

    /// <summary>How often a foe that is still in the air can be launched again. 0, because no ability does that yet.</summary>
    private const int LongestAgain = 0;

    private bool _disableHitFlyByState;
    private bool _ignoreHitFly;
    private int _ignoreHitFlyCount;
    private int _currentHitFlyCount;
    private float _ignoreHitFlyDelay;
    private float _currentIgnoreHitFlyDelay;
    private FoeCanTriggerDaodiAtkStatus _canTriggerDaodiAtkStatus;

    public bool disableHitFly => disableHitFlyCount > 0;

    /// <summary>How many callers forbid launching the foe into the air.</summary>
    public int disableHitFlyCount { get; set; }

    /// <summary>The current state forbids launching the foe. Counts as one caller in <see cref="disableHitFlyCount"/>.</summary>
    public bool disableHitFlyByState
    {
        set => disableHitFlyCount += Vote(ref _disableHitFlyByState, value);
    }

    public int hitflyAgainCount { get; set; }

    /// <summary>The foe can be targeted and hit again as soon as it begins to fall.</summary>
    public bool canNextHitflyAgain { get; set; }

    public FoeHitflySpeedObject speedUpObj { get; private set; } = null!;

    public FoeHitflySpeedObject speedDownObj { get; private set; } = null!;

    /// <summary>The y of the ground below the flying foe.</summary>
    public float hitflyY { get; set; }

    public BoolObject canBeAgainHitflyObj { get; private set; } = null!;

    public FoeCanTriggerDaodiAtkStatus canTriggerDaodiAtkStatus
    {
        get => _canTriggerDaodiAtkStatus;
        set
        {
            _canTriggerDaodiAtkStatus = value;
            currentCanTriggerDaodiAtkDelay = 0;
        }
    }

    public FoeDaodiStatus daodiStatus { get; set; }

    public float currentCanTriggerDaodiAtkDelay { get; private set; }

    public float canTriggerDaodiAtkDelay { get; private set; }

    /// <summary>Seconds that the foe lies longer after its next landing, because it was stunned.</summary>
    public float extraStunTime { get; set; }

    /// <summary>The foe shows the stars of a stun when it lands.</summary>
    public bool hitflyStun { get; set; }

    /// <summary>Seconds that the foe lies longer after its next landing, without being stunned.</summary>
    public float extraDaodiTime { get; set; }

    public void StunOnLanding(float seconds) => (extraStunTime, hitflyStun) = (Math.Max(seconds, extraStunTime), true);

    /// <summary>Stuns the foe. One that flies or lies can't be stunned: it stays down longer instead.</summary>
    public void StunNowOrOnLanding(float seconds)
    {
        var time = Math.Max(seconds, extraStunTime);
        if (!enterStunState(time))
            StunOnLanding(time);
    }

    public virtual bool isDaodi => daodiStatus == FoeDaodiStatus.Stay;

    public bool canTriggerDaodiAtk => canTriggerDaodiAtkStatus == FoeCanTriggerDaodiAtkStatus.Stay;

    public float remainCanTriggerDaodiAtkDelay => canTriggerDaodiAtkDelay - currentCanTriggerDaodiAtkDelay;

    public void increaseDisableHitFly() => disableHitFlyCount++;

    public void decreaseDisableHitFly() => disableHitFlyCount--;

    public override void startHitFly()
    {
        base.startHitFly();
        var basic = ins.foeConfig.basic;
        _ignoreHitFly = false;
        _disableHitFlyByState = false;
        disableHitFlyCount += invincible ? 1 : 0; // a shield that it comes with has counted already
        _ignoreHitFlyCount = basic.ignoreHitFly ? basic.ignoreHitFlyCount : int.MaxValue;
        _ignoreHitFlyDelay = basic.ignoreHitFlyDelay;
        _currentHitFlyCount = 0;
        _currentIgnoreHitFlyDelay = 0;
        hitflyAgainCount = 0;
        canNextHitflyAgain = true;
        speedUpObj = new FoeHitflySpeedObject(FlightHeight, RiseTime, FoeHitflySpeedYStatus.Up);
        speedDownObj = new FoeHitflySpeedObject(FlightHeight, FallTime, FoeHitflySpeedYStatus.Down);
        hitflyY = 0;
        canBeAgainHitflyObj = new BoolObject(false);
        canTriggerDaodiAtkStatus = FoeCanTriggerDaodiAtkStatus.None;
        canTriggerDaodiAtkDelay = 0.5f;
        daodiStatus = FoeDaodiStatus.None;
        extraStunTime = 0;
        hitflyStun = false;
        invincibleChangedEvent += foe_invincibleChangedEvent;
    }

    public override void stopHitFly()
    {
        invincibleChangedEvent -= foe_invincibleChangedEvent;
        canBeAgainHitflyObj?.clear();
        disableHitFlyCount = 0;
        _ignoreHitFly = false;
        speedUpObj?.stop();
        speedDownObj?.stop();
        base.stopHitFly();
    }

    /// <summary>
    /// Counts a launch. After <c>ignoreHitFlyCount</c> of them the foe can't be launched for <c>ignoreHitFlyDelay</c> seconds.
    /// </summary>
    public void triggerHitFly()
    {
        if (_ignoreHitFly || ++_currentHitFlyCount < _ignoreHitFlyCount)
            return;

        _ignoreHitFly = true;
        _currentHitFlyCount = 0;
        _currentIgnoreHitFlyDelay = 0;
        increaseDisableHitFly();
    }

    public void updateHitFly(float dt)
    {
        if (_ignoreHitFly && (_currentIgnoreHitFlyDelay += dt) >= _ignoreHitFlyDelay)
        {
            _ignoreHitFly = false;
            decreaseDisableHitFly();
        }

        if (canTriggerDaodiAtk && (currentCanTriggerDaodiAtkDelay += dt) >= canTriggerDaodiAtkDelay)
            canTriggerDaodiAtkStatus = FoeCanTriggerDaodiAtkStatus.None;
    }

    /// <summary>Launches the foe once more when the hero hits it in the air.</summary>
    /// <returns>False, and nothing happens, when it can't be launched again.</returns>
    public virtual bool checkAgainHitfly()
    {
        if (!canBeAgainHitflyObj || !isAir || hitflyAgainCount >= LongestAgain)
            return false;

        hitflyAgainCount++;
        canNextHitflyAgain = hitflyAgainCount < LongestAgain;
        forceEnterHitflyState();
        return true;
    }

    public void forceEnterHitflyState() => stateMachine.Enter(ins.hitFlyStateType);

    public void foe_invincibleChangedEvent(bool result)
    {
        if (result)
            increaseDisableHitFly();
        else
            decreaseDisableHitFly();
    }
}
