using static Game.Core.GameLib;

namespace Game.Battle;

/// <summary>The range of the unit's attacks.</summary>
public partial class Unit
{
    /// <summary>The height that attacks along the ground cover above and below the unit.</summary>
    private const float HalfRangeHeight = 0.7f;

    /// <param name="rangeType">One of <see cref="FoeRangeType"/>.</param>
    /// <param name="yOffset">The greatest difference in height to the target.</param>
    public virtual bool inAttackRange(Unit target, float range, int rangeType = FoeRangeType.rect, float yOffset = float.MaxValue) =>
        inAttackRange(groundCenter, target, range, rangeType, yOffset);

    public virtual bool inAttackRange(
        Vector2 start, Unit target, float range, int rangeType = FoeRangeType.rect, float yOffset = float.MaxValue) =>
        inAttackRange(start, target.footCenter, target.size, range, rangeType, yOffset);

    public bool inAttackRange(
        Vector2 start, Vector2 target, Vector2 targetSize, float range, int rangeType = FoeRangeType.rect, float yOffset = float.MaxValue)
    {
        if (!active || MathF.Abs(start.Y - target.Y) > yOffset)
            return false;

        var distance = Vector2.Distance(start, target);
        if (!IsAlongGround(rangeType))
            return distance <= range / 2 + targetSize.X / 2;

        var ahead = (target.X - start.X) * (isFaceRight ? 1 : -1);
        return ahead >= 0 && distance <= targetSize.X / 2 + size.X / 2 + range;
    }

    /// <summary>Whether something that flew from one point to another came within range.</summary>
    public bool intersectAttackRange(
        Vector2 center, Vector2 start, Vector2 end, Vector2 targetSize, float range, int rangeType = FoeRangeType.rect)
    {
        if (!active)
            return false;

        if (!IsAlongGround(rangeType))
            return GeometryHelper.intersectCircleLine(start, end, center, range / 2 + targetSize.X / 2);

        var reach = targetSize.X / 2 + size.X / 2 + range;
        var left = isFaceRight ? center.X : center.X - reach;
        return GeometryHelper.intersectLineRectangle(start, end, new Rect(left, center.Y - HalfRangeHeight, reach, HalfRangeHeight * 2));
    }

    /// <summary>Whether a point lies inside the unit.</summary>
    public virtual bool checkInArea(Vector2 point)
    {
        var corner = bodyCenter - size / 2;
        return corner.X <= point.X && point.X < corner.X + size.X && corner.Y <= point.Y && point.Y < corner.Y + size.Y;
    }

    private static bool IsAlongGround(int rangeType) => rangeType is FoeRangeType.rect or FoeRangeType.weakRect;
}
