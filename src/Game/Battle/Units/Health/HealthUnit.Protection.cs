namespace Game.Battle;

/// <summary>
/// Invincibility, flight, locks and stuns. Several callers can want the same at once: each raises a counter and lowers it again.
/// The time of a lock or a stun only runs while the skill that caused it calls its update.
/// </summary>
public partial class HealthUnit
{
    private int _invincibleCount;
    private bool _airByState;

    /// <summary>The wanted animations in the order of their first request.</summary>
    private List<(string Key, int Count)> hurtImpactAnimes = [];

    public event Action<bool>? invincibleChangedEvent;

    /// <summary>Raised when the unit should be invincible for <see cref="invincibleTime"/>.</summary>
    public event Action? triggerInvincibleEvent;

    /// <summary>Raised when a hit did nothing because the unit is invincible.</summary>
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

    public bool invincible { get; set => Watched.Set(ref field, value, invincibleChangedEvent); }

    /// <summary>Seconds.</summary>
    public float invincibleTime { get; private set; }

    /// <summary>Whether a hit has thrown the unit into the air.</summary>
    public bool isAir => airCount > 0;

    public int airCount { get; set; }

    /// <summary>Whether the unit's current state keeps it in the air.</summary>
    public bool airByState
    {
        set => airCount += Vote(ref _airByState, value);
    }

    /// <summary>Whether the unit is held in place.</summary>
    public bool isLock { get; private set; }

    /// <summary>Seconds until the lock ends.</summary>
    public float lockTime { get; set; }

    public bool lockPaused { get; set; }

    public bool isStun { get; private set; }

    /// <summary>Seconds until the stun ends.</summary>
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

    /// <summary>Makes the unit show an animation when it is hit, until <see cref="removeHurtImpactAnime"/>.</summary>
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

    /// <returns>The animation that was requested first.</returns>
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
