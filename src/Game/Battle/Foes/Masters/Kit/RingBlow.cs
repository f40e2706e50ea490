namespace Game.Battle;

/// <summary>A strike on a ring around a foe. It doesn't hurt those who stand in the hole.</summary>
/// <param name="Inner">The width of the hole.</param>
/// <param name="Outer">The width of the whole ring.</param>
public readonly record struct RingBlow(float Inner, float Outer)
{
    /// <param name="widths">The inner and the outer width, as in configuration.</param>
    public static RingBlow Of(IReadOnlyList<float> widths) => new(widths[0], widths[1]);

    public static void StateLimits(AttackLimits limits, List<List<float>> ranges) => limits.That(
        ranges.Count > 0 && ranges.TrueForAll(static ring => ring is [>= 0 and var inner, var outer] && outer > inner),
        "ranges must be pairs of an inner and a greater outer width");

    /// <summary>Marks the ring around the warning's unit.</summary>
    /// <param name="within">Above 0, the width of a marked circle within which the ring fills.</param>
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
