namespace Game.Battle;

/// <summary>Places that a foe goes to: where it enters the field, and where it keeps its distance.</summary>
public partial class Foe
{
    private const int LargestFan = 3;

    /// <summary>How many places of its entrance configuration the foe has used, which take turns.</summary>
    public int prepareMoveIndex { get; set; }

    /// <summary>The side of its target to which the foe keeps, "left" or "right". Null: the side on which it stands.</summary>
    public string? relativeLocation { get; set; }

    /// <summary>The side to which the foe runs away, "left" or "right". Null: the one in its configuration.</summary>
    public string? leaveDirection { get; set; }

    /// <summary>Mirrors the place of the foe's entrance.</summary>
    public bool flipPrepareX { get; set; }

    /// <summary>The y to which the foe keeps; 0 for none.</summary>
    public float forceTargetY { get; set; }

    private Rect Field => battleObject.edge.moveRect;

    /// <summary>The next place of the foe's entrance. Also sets <see cref="FoeIns.prepareDelay"/>.</summary>
    public Vector2 getFoePreparePos()
    {
        var config = ins.prepareConfig;
        ins.prepareDelay = 0;
        var from = (movePendUnit ?? this).footCenter;
        if (config.point.Count == 0)
            return getMovePosition(from + new Vector2(NextDistance(config), 0));

        var target = (targetUnit ?? this).footCenter;
        var (point, anchor) = config.type switch
        {
            FoeHiddenType.Random => (config.point.getRandomOne(), null),
            FoeHiddenType.TargetBase => FindAnchor(config),
            _ => (NextPoint(config), null),
        };
        if (point == null)
            return getMovePosition(target);

        var radius = Of(point.range);
        var angle = Of(point.angle);
        ins.prepareDelay = Of(point.delay);
        var pos = config.type != FoeHiddenType.TargetBase ? Around(from, point, radius, angle)
            : anchor != null ? Beside(anchor, point, radius, angle)
            : target;
        return getMovePosition(KeepSpace(pos, point.space, from, target));
    }

    /// <summary>A place at a distance from the target. The foes on one side of the target spread into a fan.</summary>
    /// <param name="resetDirection">Keeps the place within the field's height.</param>
    /// <param name="groupMove">Leaves the fan out of account.</param>
    /// <param name="loc">"left" or "right" of the target.</param>
    public Vector2 getAwayPos(Unit targetUnit, float range, bool resetDirection = true, bool groupMove = false, string? loc = null)
    {
        var (target, foot) = (targetUnit.footCenter, footCenter);
        var right = loc != Lowercase.Left && (loc == Lowercase.Right || foot.X > target.X);
        var (place, size) = groupMove ? (0, 1) : PlaceInFan(target, right);

        Vector2 way;
        if (!string.IsNullOrEmpty(loc) || size == 1)
        {
            way = foot - target;
            if (loc == Lowercase.Left && foot.X > target.X || loc == Lowercase.Right && foot.X < target.X)
                way = -way;
        }
        else
        {
            var angle = (place + 1f) / (Math.Min(size, LargestFan) + 1) * 180 - 90;
            if (!right)
                angle = angle > 0 ? 180 - angle : -180 - angle;
            way = new Vector2(target.X, Field.Center.Y) + range * FloatConvert.toV2(FloatConvert.toRadian(angle)) - target;
        }

        var pos = target + range * (way == Vector2.Zero ? new Vector2(right ? 1 : -1, 0) : Vector2.Normalize(way));
        return !resetDirection || Field.Contains(pos) ? pos : OntoHeight(Field, target, pos, range);
    }

    /// <summary>As <see cref="getAwayPos"/>, on ground that the foe may walk on.</summary>
    public Vector2 getAwayTargetPos(Unit targetUnit, float range, bool resetDirection = true, bool groupMove = false)
    {
        var pos = getAwayPos(targetUnit, range, resetDirection, groupMove, relativeLocation);
        var ground = Ground;
        if (!ground.Contains(pos))
            pos = resetDirection ? OtherSide(ground, targetUnit.footCenter, range) : Clamp(ground, Vector2.Zero);
        return forceTargetY == 0 ? pos : pos with { Y = forceTargetY };
    }

    /// <summary>The place at a distance from the target in a direction, as near as the ground allows.</summary>
    public Vector2 getMoveTargetPos(Unit targetUnit, float range, float radian)
    {
        var (ground, target) = (Ground, targetUnit.footCenter);
        var pos = target + range * FloatConvert.toV2(radian);
        if (!ground.Contains(pos))
            pos = OntoHeight(ground, target, pos, range);
        if (!ground.Contains(pos))
            pos = OtherSide(ground, target, range);
        return getMovePosition(pos);
    }

    // Texts and marks stand at the skeleton's own points. The body's size doesn't tell where the head is.
    public override Vector2 getHeadXY(UIObject target, Vector2 offset = default) => foeNode.getHeadPos(target) - offset;

    public override Vector2 getHeadXY(INode target, Vector2 offset = default) => foeNode.getHeadPos(target) + offset;

    public override Vector2 getHurtXY(UIObject target, Vector2 offset = default) => foeNode.getHurtPos(target) - offset;

    public override Vector2 getHurtXY(INode target, Vector2 offset = default) => foeNode.getHurtPos(target) + offset;

    public override Vector2 getFootXY(INode target, Vector2 offset = default) => foeNode.getFootPos(target) + offset;

    private Rect Ground => moveRects.Count > 0 ? moveRects[0] : Field;

    private static Vector2 Clamp(Rect rect, Vector2 pos) => Vector2.Clamp(pos, new(rect.X, rect.Y), new(rect.Right, rect.FarY));

    /// <summary>Turns the place around the target until it is no longer above or below the ground.</summary>
    private static Vector2 OntoHeight(Rect ground, Vector2 target, Vector2 pos, float range)
    {
        if (range <= 0)
            return pos;

        var below = pos.Y < target.Y;
        var height = Math.Clamp((below ? target.Y - ground.Y : ground.FarY - target.Y) / range, -1, 1);
        var slant = MathF.Acos(height);
        var angle = pos.X < target.X ? MathF.PI / 2 + slant : MathF.PI / 2 - slant;
        return target + range * FloatConvert.toV2(below ? -angle : angle);
    }

    /// <summary>A place on the side of the target that has room, a little above or below it.</summary>
    private Vector2 OtherSide(Rect ground, Vector2 target, float range)
    {
        var foot = footCenter;
        var right = foot.X > target.X ? target.X + range < ground.Right : target.X - range <= ground.X;
        return new Vector2(target.X + (right ? range : -range), target.Y + (foot.Y > ground.Center.Y ? -1 : 1));
    }

    private float NextDistance(FoePrepareConfig config)
    {
        if (config.distance.Count == 0)
            return 0;
        if (config.type == FoeHiddenType.Random)
            return config.distance.getRandomOne();

        if (prepareMoveIndex >= config.distance.Count)
            prepareMoveIndex = 0;
        return config.distance[prepareMoveIndex++];
    }

    private FoePointConfig NextPoint(FoePrepareConfig config)
    {
        if (config.select == FoeSelectAttackType.loopPart)
            return config.point[FoeIns.PartIndex(config.loopPart, prepareMoveIndex++, config.point.Count)];

        if (prepareMoveIndex >= config.point.Count)
            prepareMoveIndex = 0;
        return config.point[prepareMoveIndex++];
    }

    /// <summary>The first of the entrance's units that is on the field, and the point that goes with it.</summary>
    private (FoePointConfig? Point, Unit? Anchor) FindAnchor(FoePrepareConfig config)
    {
        foreach (var named in config.targetBase)
        {
            Unit? anchor = named.target switch
            {
                FoePrepareBaseType.Foe => OtherFoe(static foe => !foe.ins.isGroupCtrl),
                FoePrepareBaseType.Hero => battleObject.hero,
                FoePrepareBaseType.Same =>
                    group == UnitGroup.Hero ? battleObject.hero : OtherOf(ins.foeConfig.basic.propertyId, main: false),
                FoePrepareBaseType.Main => group == UnitGroup.Hero ? battleObject.hero : OtherOf(named.property, main: true),
                _ => null,
            };
            if (anchor != null)
                return (named.point >= 0 && named.point < config.point.Count ? config.point[named.point] : null, anchor);
        }

        return default;
    }

    private Foe? OtherOf(int propertyId, bool main) => OtherFoe(foe =>
        !foe.ins.isGroupCtrl && foe.ins.foeConfig.basic.propertyId == propertyId && (!main || foe.ins.mainTimeline));

    private Vector2 Beside(Unit anchor, FoePointConfig point, float radius, float angle)
    {
        var foot = anchor.footCenter;
        var facing = anchor.isFaceRight ? 1 : -1;
        return point.type switch
        {
            FoeHiddenType.Front => foot + new Vector2(radius * facing, 0),
            FoeHiddenType.Back => foot - new Vector2(radius * facing, 0),
            FoeHiddenType.Balance => foot + new Vector2(foot.X < Field.Center.X ? radius : -radius, 0),
            _ => foot + radius * FloatConvert.toV2(FloatConvert.toRadian(angle)),
        };
    }

    private Vector2 Around(Vector2 from, FoePointConfig point, float radius, float angle)
    {
        var middle = Field.Center;
        switch (point.type)
        {
            case FoeHiddenType.Balance:
                angle = from.X > middle.X ? 0 : 180;
                break;
            case FoeHiddenType.EdgeAway:
                angle = from.X > middle.X ? 180 : 0;
                break;
            case FoeHiddenType.NoFoeSide:
                angle = MostStandRightOf(from.X) ? 180 : 0;
                break;
            case FoeHiddenType.MoreFoeSide:
                angle = MostStandRightOf(from.X) ? 0 : 180;
                break;
            case FoeHiddenType.TargetSide:
                var target = (targetUnit ?? this).footCenter;
                angle = target.X > from.X ? 0 : 180;
                radius = Math.Max(radius, MathF.Abs(target.X - from.X) + 2);
                break;
        }

        if (flipPrepareX)
            angle = angle >= 0 ? 180 - angle : -180 - angle;
        var pos = new Vector2(from.X, point.center ? middle.Y : from.Y) + radius * FloatConvert.toV2(FloatConvert.toRadian(angle));
        return point.type == FoeHiddenType.BalanceSide && from.X >= middle.X ? pos with { X = 2 * from.X - pos.X } : pos;
    }

    private Vector2 KeepSpace(Vector2 pos, float space, Vector2 from, Vector2 target)
    {
        if (space <= 0)
            return pos;
        if (pos.X > target.X && target.X - Field.X < space)
            return pos with { X = Field.X + space + (pos.X - from.X) };
        if (pos.X <= target.X && Field.Right - target.X < space)
            return pos with { X = Field.Right - space + (pos.X - target.X) };
        return pos;
    }

    private bool MostStandRightOf(float x)
    {
        var right = 0;
        foreach (var unit in unitMgr.activeEnemies())
        {
            if (unit is Foe { ins.isGroupCtrl: false } foe)
                right += foe.footCenter.X > x ? 1 : -1;
        }

        return right > 0;
    }

    /// <summary>The foe's place among the foes on that side of the target, counted from below.</summary>
    private (int Place, int Size) PlaceInFan(Vector2 target, bool right)
    {
        var (place, size) = (0, 0);
        var here = false;
        foreach (var unit in unitMgr.activeEnemies())
        {
            var foot = unit.footCenter;
            if (foot.X > target.X != right)
                continue;

            size++;
            here |= unit == this;
            if (unit != this && (foot.Y < footCenter.Y || foot.Y == footCenter.Y && unit.id < id))
                place++;
        }

        return (here ? place : -1, size);
    }

    private float Of(List<float> values) => values[ins.foeIndex % values.Count];
}
