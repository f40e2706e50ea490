namespace Game.Battle;

/// <summary>Where the unit may stand, and how it stands to other units.</summary>
public partial class HealthUnit
{
    /// <summary>The share of the unit's width, on each side of its middle, that stays within the walls.</summary>
    private const float WidthShare = 0.3f;

    private const float WallMargin = 0.1f;

    /// <summary>The areas that the unit cannot leave. If they contradict each other, the last one counts.</summary>
    public List<Rect> moveRects { get; private set; } = [];

    public void addMoveRect(Rect rect) => moveRects.Add(rect);

    public void removeMoveRect(Rect rect) => moveRects.Remove(rect);

    public override void movePosition(Vector2 position) => footCenter = getMovePosition(position);

    /// <summary>The nearest place where the unit may stand. Units in the air have no limits.</summary>
    public Vector2 getMovePosition(Vector2 pos)
    {
        if (xyType == UnitXYType.Air)
            return pos;

        foreach (var rect in moveRects)
            pos = new Vector2(WithinX(rect, pos.X), Within(pos.Y, rect.Y + WallMargin, rect.FarY - WallMargin));
        return pos;
    }

    public float getMovePositionX(float x)
    {
        foreach (var rect in moveRects)
            x = WithinX(rect, x);
        return x;
    }

    /// <summary>Shortens a movement in a direction so that it ends at the wall, if its end lies behind it.</summary>
    public Vector2 getMovePositionByRadian(Vector2 endPos, float radian)
    {
        if (xyType == UnitXYType.Air || moveRects is not [var rect, ..])
            return endPos;

        var margin = size.X * WidthShare;
        var (left, right) = (rect.X - margin, rect.Right + margin);
        var (bottom, top) = (rect.Y + WallMargin, rect.FarY - WallMargin);
        if (endPos.X >= left && endPos.X < right && endPos.Y >= bottom && endPos.Y < top)
            return endPos;

        var way = FloatConvert.toV2(radian);
        if (way.X != 0)
            endPos += way / way.X * (Within(endPos.X, left, right) - endPos.X);
        if (way.Y != 0)
            endPos += way / way.Y * (Within(endPos.Y, bottom, top) - endPos.Y);
        return getMovePosition(endPos);
    }

    /// <summary>Whether the unit faces another one.</summary>
    public bool isFrontTarget(Unit unit) =>
        unit.nodeExist && (isFaceRight ? node.x < unit.node.x : node.x > unit.node.x);

    /// <summary>Whether the other unit faces this one's back.</summary>
    public bool isBackToTarget(HealthUnit unit)
    {
        if (!nodeExist || !unit.nodeExist || direction * unit.direction <= 0)
            return false;

        return isFaceRight ? node.x > unit.node.x : node.x < unit.node.x;
    }

    /// <summary>Limits a movement to the place where the unit touches the target.</summary>
    public float getTargetX(float newX, Unit target)
    {
        var apart = (target.node.width + node.width) / 2;
        return isFaceRight ? Math.Min(newX, target.node.x - apart) : Math.Max(newX, target.node.x + apart);
    }

    /// <summary>Whether a strike from here reaches the target.</summary>
    /// <param name="range">The reach beyond the place where the two units touch.</param>
    /// <param name="angle">The angle in degrees that the strike covers, half above and half below the horizontal.</param>
    /// <param name="abs">Whether the target must be at exactly that distance, give or take <paramref name="absOffset"/>.</param>
    public bool canTriggerAttack(Unit target, float range = 0.05f, float angle = 180, bool abs = false, float absOffset = 1)
    {
        var (foot, targetFoot) = (footCenter, target.footCenter);
        var beyond = Vector2.Distance(foot, targetFoot) - ((node.width + target.node.width) / 2 + range);
        if (abs ? MathF.Abs(beyond) > absOffset : beyond > 0)
            return false;

        var fromUpwards = Vector2Convert.angle(foot, 0, 1, targetFoot);
        return MathF.Abs(fromUpwards - 90) <= angle / 2;
    }

    public override Vector2 getHeadXY(UIObject target, Vector2 offset = default) => getBodyOffsetXY(target, AtHeight(1), offset);

    public override Vector2 getHeadXY(INode target, Vector2 offset = default) => getBodyOffsetXY(target, AtHeight(1), offset);

    public override Vector2 getHurtXY(INode target, Vector2 offset = default) => getBodyOffsetXY(target, AtHeight(0.5f), offset);

    protected override void startMove()
    {
        base.startMove();
        moveRects = [];
    }

    protected override void stopMove()
    {
        moveRects.Clear();
        base.stopMove();
    }

    /// <summary>The point at a share of the unit's height.</summary>
    private Vector2 AtHeight(float share) => new(0, size.Y * share);

    private float WithinX(Rect rect, float x) => Within(x, rect.X + size.X * WidthShare, rect.Right - size.X * WidthShare);

    /// <summary>Keeps a value between two limits. If they contradict each other, the far one counts.</summary>
    private static float Within(float value, float near, float far) => Math.Min(Math.Max(value, near), far);
}
