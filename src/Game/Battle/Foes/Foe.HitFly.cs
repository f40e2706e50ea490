namespace Game.Battle;

/// <summary>Whether blows can knock a foe into the air, and how it flies. The flight itself is a state, <see cref="FoeHitFly"/>.</summary>
public partial class Foe
{
    private const float FlightHeight = 4.5f;
    private const float RiseTime = 2 / 3f;
    private const float FallTime = 0.5f;

    /// <summary>So often a foe in the air can be knocked up once more. Nobody can do that yet.</summary>
    private const int LongestAgain = 0;

    private bool _disableHitFlyByState;
    private bool _ignoreHitFly;
    private int _ignoreHitFlyCount;
    private int _currentHitFlyCount;
    private float _ignoreHitFlyDelay;
    private float _currentIgnoreHitFlyDelay;
    private int _disableHitFlyCount;
    private FoeCanTriggerDaodiAtkStatus _canTriggerDaodiAtkStatus;

    public bool disableHitFly { get; set; }

    /// <summary>So many forbid it.</summary>
    public int disableHitFlyCount
    {
        get => _disableHitFlyCount;
        set
        {
            _disableHitFlyCount = value;
            disableHitFly = value > 0;
        }
    }

    /// <summary>The vote of its current state.</summary>
    public bool disableHitFlyByState
    {
        get => _disableHitFlyByState;
        set
        {
            if (_disableHitFlyByState == value)
                return;

            _disableHitFlyByState = value;
            disableHitFlyCount += value ? 1 : -1;
        }
    }

    public int hitflyAgainCount { get; set; }

    /// <summary>It can be found and hit again as soon as it falls.</summary>
    public bool canNextHitflyAgain { get; set; }

    public FoeHitflySpeedObject speedUpObj { get; private set; } = null!;

    public FoeHitflySpeedObject speedDownObj { get; private set; } = null!;

    /// <summary>The ground below its flight.</summary>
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

    /// <summary>It lies so much longer the next time.</summary>
    public float extraStunTime { get; set; }

    /// <summary>It sees stars when it lands.</summary>
    public bool hitflyStun { get; set; }

    /// <summary>It lies so much longer the next time, without being stunned.</summary>
    public float extraDaodiTime { get; set; }

    public void StunOnLanding(float seconds) => (extraStunTime, hitflyStun) = (Math.Max(seconds, extraStunTime), true);

    /// <summary>One that flies or lies cannot be stunned: it stays down for longer.</summary>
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

    /// <summary>It was knocked into the air. After so many times that can't happen for a while.</summary>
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

    /// <summary>The hero strikes it in the air.</summary>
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
