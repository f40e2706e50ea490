namespace Game.Battle;

/// <summary>Counts a unit's attacks and decides which of them are critical, and how much damage they do.</summary>
public sealed class CriticalAttackData
{
    /// <summary>Whether the current attack is critical.</summary>
    public bool triggered { get; set; }

    /// <summary>The number of attacks between two draws.</summary>
    public int triggerCount { get; set; }

    public float probability { get; set; }

    /// <summary>The rate of attacks that are not critical.</summary>
    public float attackRate { get; set; }

    /// <summary>The lowest rate of critical attacks; <see cref="maxAttackRate"/> is the highest.</summary>
    public float minAttackRate { get; set; }

    public float maxAttackRate { get; set; }

    /// <summary>The number of attacks since the last draw.</summary>
    public int attackCount { get; set; }

    /// <summary>The number of critical attacks that are in store.</summary>
    public int criticalCount { get; set; }

    public string? type { get; set; }

    public CriticalType criticalType { get; set; }

    public float currentAttackRate { get; set; }

    public bool inAttack { get; set; }

    public void addCriticalCount() => criticalCount++;

    public void resetAttackCount() => attackCount = 0;

    public void updateAttack(bool inAttack, float attackRate)
    {
        this.inAttack = inAttack;
        currentAttackRate = attackRate;
    }

    public void addAttackCount()
    {
        triggered = criticalType switch
        {
            CriticalType.Count => UseSaved(),
            CriticalType.Attack => inAttack,
            _ => Draw(),
        };

        if (!triggered)
            currentAttackRate = attackRate;
        else if (criticalType != CriticalType.Attack)
            currentAttackRate = maxAttackRate > 0 ? FC.GetRandom(minAttackRate, maxAttackRate) : attackRate;
    }

    private bool UseSaved()
    {
        var saved = criticalCount > 0;
        criticalCount = Math.Max(criticalCount - 1, 0);
        return saved;
    }

    private bool Draw()
    {
        attackCount++;
        if (attackCount < triggerCount)
            return false;

        attackCount = 0;
        return FloatConvert.toCCRandom01(1) <= probability;
    }
}
