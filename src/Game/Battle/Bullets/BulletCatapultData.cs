namespace Game.Battle;

/// <summary>A bullet that leaps from one foe to the next. Each leap is a bullet of its own, with a copy of what was so far.</summary>
public sealed class BulletCatapultData
{
    /// <summary>Of the shot's <see cref="BulletInstanceData.originAttack"/>.</summary>
    public float attackRate { get; set; } = 1;

    /// <summary>Added at each bullet, also the first.</summary>
    public float increaseAttackRate { get; set; }

    /// <summary>Bullets that are left, this one included.</summary>
    public int count { get; set; }

    /// <summary>So far it leaps.</summary>
    public float range { get; set; }

    /// <summary>Who was hit last.</summary>
    public Unit? contactUnit { get; set; }

    public List<Unit> contactUnits { get; private init; } = [];

    /// <summary>How often each was hit.</summary>
    public Dictionary<Unit, int> unitCounts { get; private init; } = [];

    /// <summary>Keeps in mind who was hit, and goes for others.</summary>
    public bool needRecordContactUnit { get; set; }

    /// <summary>Begins anew with those who were hit when nobody else is left.</summary>
    public bool needClearRecordContactUnit { get; set; }

    public int singleUnitCount { get; set; } = 1;

    /// <summary>Half of the leaps that are left over add to the last hit.</summary>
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
