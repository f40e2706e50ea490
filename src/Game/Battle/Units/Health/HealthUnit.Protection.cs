namespace Game.Battle;

/// <summary>
/// What keeps it from being hurt, from moving or from striking. Several can want the same at once: whoever raises a count lowers it
/// again. The time of a lock or a stun runs only while the skill that brought it calls its update.
/// </summary>
public partial class HealthUnit
{
    private int _invincibleCount;
    private bool _invincible;
    private int _airCount;
    private bool _airByState;

    /// <summary>In the order in which they came: a map could give any of them as the first.</summary>
    private List<(string Key, int Count)> hurtImpactAnimes = [];

    public event Action<bool>? invincibleChangedEvent;

    /// <summary>Somebody wants the unit to be invincible for <see cref="invincibleTime"/>.</summary>
    public event Action? triggerInvincibleEvent;

    /// <summary>A hit came to nothing.</summary>
    public event Action? triggerInvincibleDefenseEvent;

    public event Action? beginLockEvent;

    public event Action? endLockEvent;

    public event Action? beginStunEvent;

    public event Action? endStunEvent;

    public int invincibleCount
    {
        get => _invincibleCount;
        set
        {
            if (_invincibleCount == value)
                return;

            _invincibleCount = value;
            invincible = value > 0;
        }
    }

    public bool invincible
    {
        get => _invincible;
        set
        {
            if (_invincible == value)
                return;

            _invincible = value;
            invincibleChangedEvent?.Invoke(value);
        }
    }

    /// <summary>Seconds.</summary>
    public float invincibleTime { get; private set; }

    /// <summary>Thrown into the air by a hit.</summary>
    public bool isAir { get; set; }

    public int airCount
    {
        get => _airCount;
        set
        {
            _airCount = value;
            isAir = value > 0;
        }
    }

    /// <summary>The vote of its current state.</summary>
    public bool airByState
    {
        get => _airByState;
        set
        {
            if (_airByState == value)
                return;

            _airByState = value;
            airCount += value ? 1 : -1;
        }
    }

    /// <summary>Held in place.</summary>
    public bool isLock { get; private set; }

    /// <summary>Seconds that are left.</summary>
    public float lockTime { get; set; }

    public bool lockPaused { get; set; }

    public bool isStun { get; private set; }

    /// <summary>Seconds that are left.</summary>
    public float stunTime { get; set; }

    public void triggerInvincible(float time)
    {
        invincibleTime = time;
        triggerInvincibleEvent?.Invoke();
    }

    public virtual void triggerInvincibleDefense()
    {
        triggerInvincibleDefenseEvent?.Invoke();
        if (group == UnitGroup.Hero)
            GameSoundManager.playSFX("Jinzhongzhaobeida", 1);
    }

    public virtual void startInvincible() => invincibleCount = 0;

    public virtual void stopInvincible()
    {
        invincibleChangedEvent = null;
        triggerInvincibleEvent = null;
        triggerInvincibleDefenseEvent = null;
    }

    public virtual void updateInvincible(float dt) { }

    public virtual void startHitFly()
    {
        _airByState = false;
        airCount = 0;
    }

    public virtual void stopHitFly()
    {
        _airByState = false;
        airCount = 0;
    }

    /// <summary>While anybody wants it, the unit shows that it is struck by such an animation.</summary>
    public void addHurtImpactAnime(string key)
    {
        var at = hurtImpactAnimes.FindIndex(anime => anime.Key == key);
        if (at < 0)
            hurtImpactAnimes.Add((key, 1));
        else
            hurtImpactAnimes[at] = (key, hurtImpactAnimes[at].Count + 1);
    }

    public void removeHurtImpactAnime(string key)
    {
        var at = hurtImpactAnimes.FindIndex(anime => anime.Key == key);
        if (at < 0)
            return;

        var count = hurtImpactAnimes[at].Count - 1;
        if (count > 0)
            hurtImpactAnimes[at] = (key, count);
        else
            hurtImpactAnimes.RemoveAt(at);
    }

    /// <returns>The one that has been wanted for the longest time.</returns>
    public string? getHurtImpactAnime() => hurtImpactAnimes is [var first, ..] ? first.Key : null;

    public void startLock()
    {
        isLock = false;
        lockTime = 0;
        lockPaused = false;
    }

    public void stopLock()
    {
        beginLockEvent = null;
        endLockEvent = null;
    }

    public void updateLock(float dt)
    {
        if (!lockPaused)
            lockTime = Math.Max(lockTime - dt, 0);
    }

    public virtual void beginLock()
    {
        isLock = true;
        beginLockEvent?.Invoke();
        battleObject.triggerUnitBeginLock(this);
    }

    public virtual void endLock()
    {
        isLock = false;
        endLockEvent?.Invoke();
        battleObject.triggerUnitEndLock(this);
    }

    public void startStun()
    {
        isStun = false;
        stunTime = 0;
    }

    public void stopStun()
    {
        beginStunEvent = null;
        endStunEvent = null;
    }

    public void updateStun(float dt) => stunTime = Math.Max(stunTime - dt, 0);

    public void beginStun()
    {
        isStun = true;
        beginStunEvent?.Invoke();
        battleObject.triggerUnitBeginStun(this);
    }

    public void endStun()
    {
        isStun = false;
        endStunEvent?.Invoke();
        battleObject.triggerUnitEndStun(this);
    }
}
