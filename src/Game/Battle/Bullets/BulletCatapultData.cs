namespace Game.Battle;

/// <summary>A chain of leaps from one foe to the next. Each leap is a bullet of its own with a copy of this data.</summary>
public sealed class BulletCatapultData
{
    /// <summary>Damage of the current bullet as a share of the shot's <see cref="BulletInstanceData.originAttack"/>.</summary>
    public float attackRate { get; set; } = 1;

    /// <summary>Added to <see cref="attackRate"/> at each bullet, including the first.</summary>
    public float increaseAttackRate { get; set; }

    /// <summary>The number of bullets left, including the current one.</summary>
    public int count { get; set; }

    /// <summary>The greatest distance of a leap.</summary>
    public float range { get; set; }

    /// <summary>The unit that was hit last.</summary>
    public Unit? contactUnit { get; set; }

    public List<Unit> contactUnits { get; private init; } = [];

    /// <summary>How often each unit was hit.</summary>
    public Dictionary<Unit, int> unitCounts { get; private init; } = [];

    /// <summary>Whether the chain avoids units that it has already hit.</summary>
    public bool needRecordContactUnit { get; set; }

    /// <summary>Whether units that were hit may be hit again when nobody else is left.</summary>
    public bool needClearRecordContactUnit { get; set; }

    public int singleUnitCount { get; set; } = 1;

    /// <summary>Whether half of the leaps that are left at the end of the chain are added to the last hit's rate.</summary>
    public bool needAddRemainCount { get; set; }

    public BulletCatapultData copy() => new()
    {
        attackRate = attackRate,
        increaseAttackRate = increaseAttackRate,
        count = count,
        range = range,
        contactUnit = contactUnit,
        contactUnits = [.. contactUnits],
        unitCounts = new Dictionary<Unit, int>(unitCounts),
        needRecordContactUnit = needRecordContactUnit,
        needClearRecordContactUnit = needClearRecordContactUnit,
        singleUnitCount = singleUnitCount,
        needAddRemainCount = needAddRemainCount,
    };
}
