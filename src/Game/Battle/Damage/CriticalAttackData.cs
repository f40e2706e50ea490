namespace Game.Battle;

/// <summary>Counts a unit's attacks and says which of them are critical ones, and how hard they are.</summary>
public sealed class CriticalAttackData
{
    /// <summary>The current attack is a critical one.</summary>
    public bool triggered { get; set; }

    /// <summary>So many attacks for each draw.</summary>
    public int triggerCount { get; set; }

    public float probability { get; set; }

    /// <summary>Of attacks that are no critical ones.</summary>
    public float attackRate { get; set; }

    /// <summary>Critical ones lie between this and <see cref="maxAttackRate"/>.</summary>
    public float minAttackRate { get; set; }

    public float maxAttackRate { get; set; }

    /// <summary>Attacks since the last draw.</summary>
    public int attackCount { get; set; }

    /// <summary>Critical attacks that are saved up.</summary>
    public int criticalCount { get; set; }

    public string? type { get; set; }

    /// <summary>One of <see cref="CriticalType"/>.</summary>
    public int criticalType { get; set; }

    /// <summary>Of the current attack.</summary>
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
