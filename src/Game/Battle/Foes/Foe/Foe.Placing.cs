namespace Game.Battle;

/// <summary>Which way a foe faces, and where it is placed.</summary>
public partial class Foe
{
    private HealthUnit? _movePendUnit;

    public FoeResetDirectionType resetDirectionType { get; set; }

    /// <summary>The unit from which the foe's place is counted: its target, unless its entrance names another one.</summary>
    public HealthUnit? movePendUnit
    {
        get => _movePendUnit ?? targetUnit;
        set => _movePendUnit = value;
    }

    /// <summary>Turns the foe to its target.</summary>
    public virtual void resetDirection()
    {
        if (hasTarget)
            resetDirection(targetUnit!.xy);
    }

    public virtual void resetDirection(Vector2 comparePos)
    {
        if (resetDirectionType is FoeResetDirectionType.Normal or FoeResetDirectionType.Group)
            updateScaleX(comparePos.X < LookingFrom() ? -1 : 1);
    }

    /// <summary>A place beside a target.</summary>
    /// <param name="type">"back", "front", "random", "faceback" (beyond it, where the foe looks), or none for its right side.</param>
    public Vector2 getTargetPosition(Unit attackTarget, float distance, string? type)
    {
        var offset = type switch
        {
            "back" => attackTarget.isFaceRight ? -distance : distance,
            "front" => attackTarget.isFaceRight ? distance : -distance,
            "random" => FloatConvert.toCCRandomMINUS11(1) < 0 ? -MathF.Abs(distance) : MathF.Abs(distance),
            "faceback" => isFaceRight ? distance : -distance,
            _ => distance,
        };
        return getMovePosition(attackTarget.xy + new Vector2(offset, 0));
    }

    public void resetPosition(Unit attackTarget, float distance, string? type) =>
        resetPosition(getTargetPosition(attackTarget, distance, type), attackTarget.xy);

    public void resetPosition(Vector2 pos, Vector2 comparePos)
    {
        xy = pos;
        updateScaleX(comparePos.X <= node.x ? -1 : 1);
    }

    public void resetMovePendUnit() => _movePendUnit = ins.prepareConfig.movePendType switch
    {
        FoeMovePendType.Boss => OtherFoe(static foe => foe.isBoss) ?? OtherFoe(static foe => !foe.ins.isGroupCtrl),
        FoeMovePendType.Hero => battleObject.hero,
        _ => null,
    };

    public Vector2 getResetPos() => getResetPos(out _);

    /// <summary>The place at which the foe appears.</summary>
    /// <param name="relativePos">The same place, counted from <see cref="movePendUnit"/>.</param>
    /// <param name="atNamedPlace">Use <see cref="FoeIns.preparePos"/> in every stage, not only in the first one.</param>
    public Vector2 getResetPos(out Vector2 relativePos, bool atNamedPlace = false)
    {
        if (ins.shapeObj is { } shape && targetUnit is { } target)
        {
            var place = shape.getMovePoint(this, target);
            relativePos = place with { X = place.X - target.footCenter.X };
            return place;
        }

        var named = atNamedPlace || ins.preparePos.LengthSquared() >= 1e-10f && ins.stage == 1;
        var pos = named ? getMovePosition(ins.preparePos) : getFoePreparePos();
        relativePos = pos - (movePendUnit ?? this).footCenter;
        return pos;
    }

    public void resetPos(bool atNamedPlace = false)
    {
        footCenter = getResetPos(out var relativePos, atNamedPlace);
        moveTargetNode?.xy = footCenter;
        if (movePendUnit is { } other)
            updateScaleX(footCenter.X < other.xy.X ? 1 : -1);
        targetVec = footCenter;
        relativeVec = relativePos;
    }

    private float LookingFrom()
    {
        if (resetDirectionType == FoeResetDirectionType.Normal || mainFoe == null)
            return node.x;

        var (sum, count) = (node.x, 1);
        foreach (var other in mainFoe.avatarFoes.Array)
        {
            if (other == this)
                continue;
            sum += other.node.x;
            count++;
        }

        return sum / count;
    }

    private Foe? OtherFoe(Func<Foe, bool> fits)
    {
        foreach (var unit in unitMgr.activeEnemies())
        {
            if (unit is Foe foe && foe != this && fits(foe))
                return foe;
        }

        return null;
    }
}
