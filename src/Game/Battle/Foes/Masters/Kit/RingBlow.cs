namespace Game.Battle;

/// <summary>A blow on a ring around a foe. Who stands in its hole is spared.</summary>
/// <param name="Inner">The width of the hole.</param>
/// <param name="Outer">The width of the whole.</param>
public readonly record struct RingBlow(float Inner, float Outer)
{
    /// <param name="widths">As configuration writes a ring: inner, outer.</param>
    public static RingBlow Of(IReadOnlyList<float> widths) => new(widths[0], widths[1]);

    public static void StateLimits(AttackLimits limits, List<List<float>> ranges) => limits.That(
        ranges.Count > 0 && ranges.TrueForAll(static ring => ring is [>= 0 and var inner, var outer] && outer > inner),
        "ranges must be pairs of an inner and a greater outer width");

    /// <summary>Marks the ring around the unit of the warning.</summary>
    /// <param name="within">Above 0, the ring fills within a marked circle of that width.</param>
    public void Warn(UnitWarningObject warning, float seconds, float within = 0)
    {
        var width = within > 0 ? within : Outer;
        warning.rangeType = within > 0 ? FoeRangeType.hollowPart : FoeRangeType.hollow;
        warning.hollowRate = Inner / width;
        warning.showWarning(seconds, width);
        warning.maxRate = Outer / width;
    }

    public bool Reaches(Foe foe, Unit target) =>
        foe.inAttackRange(target, Outer, FoeRangeType.circle) && !foe.inAttackRange(target, Inner, FoeRangeType.circle);
}
