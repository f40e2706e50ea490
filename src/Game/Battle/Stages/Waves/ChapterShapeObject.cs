namespace Game.Battle;

/// <summary>
/// A formation in a running stage: tells each foe where around the hero it appears. Side, distance and points are drawn when a group
/// begins; the places are fixed when the first foe of a batch asks for its own.
/// </summary>
public sealed class ChapterShapeObject : EducationObject
{
    private static readonly FoeAroundType[] BothSides = [FoeAroundType.Left, FoeAroundType.Right];

    private readonly List<int> arounds = [];
    private readonly List<float> distances = [];
    private readonly List<List<ChapterPointConfig>> pointConfigs = [];
    private readonly List<Vector2> points = [];
    private readonly List<Foe> foes = [];

    private FoeAroundType[] curArounds = BothSides;
    private int timelineCount;
    private int pointCount;
    private int foeCount;
    private HealthUnit? targetUnit;
    private Vector2 basePos;

    public ChapterShapeConfig config { get; init; } = null!;

    /// <summary>Number of timelines that use the formation.</summary>
    public int refCount { get; set; }

    public FoeAroundType around { get; private set; }

    public float distance { get; private set; }

    /// <summary>The side of the hero on which the current batch appears.</summary>
    public FoeAroundType curAroundType { get; private set; }

    /// <summary>The points of the formation. One foe comes for each.</summary>
    public List<ChapterPointConfig> curPointConfigs { get; } = [];

    public override void start()
    {
        refCount = 0;
        foeCount = 0;
        Clear();
    }

    public override void update(float dt) => foes.RemoveAll(static foe => !foe.active);

    public override void stop() => Clear();

    public void addFoe(Foe foe) => foes.Add(foe);

    public void removeFoe(Foe foe) => foes.Remove(foe);

    /// <summary>Draws side, distance and points. Called when a group begins.</summary>
    public void reloadShape()
    {
        timelineCount = 0;
        distance = getDistance();
        around = (FoeAroundType)getAround();
        curArounds = around == FoeAroundType.None ? BothSides : [around];
        resetPoint(getPoints() ?? []);
    }

    public void resetPoint() => resetPoint(getPoints() ?? []);

    public void resetPoint(List<ChapterPointConfig> cons)
    {
        curPointConfigs.Clear();
        if (cons.Count == 0)
            return;

        var bag = new List<ChapterPointConfig>();
        for (var i = 0; i < (config.count < 1 ? cons.Count : config.count); i++)
            curPointConfigs.Add(config.type == FoeGroupType.random ? Draw(bag, cons)! : cons[i % cons.Count]);
    }

    /// <summary>Sets the places of the next batch. Called before it comes.</summary>
    public void reloadPoint()
    {
        points.Clear();
        foreach (var point in curPointConfigs)
            points.Add(point.vec with { X = distance + point.vec.X });
        curAroundType = curArounds[timelineCount % curArounds.Length];
        timelineCount++;
        pointCount = 0;
        targetUnit = null;
        basePos = default;
    }

    public float getDistance() => Draw(distances, config.distance);

    public int getAround() => Draw(arounds, config.around);

    public List<ChapterPointConfig>? getPoints() => Draw(pointConfigs, config.pointConfigs);

    /// <summary>The next free place of the batch. The last one serves all further foes.</summary>
    public Vector2 getPoint()
    {
        if (points.Count == 0)
            return default;

        var index = config.type == FoeGroupType.random ? IntConvert.toCCRandomIndex(points.Count) : 0;
        var point = points[index];
        if (points.Count > 1)
            points.RemoveAt(index);
        return point;
    }

    /// <summary>Where a foe of the batch appears.</summary>
    public Vector2 getMovePoint(HealthUnit unit, HealthUnit targetUnit)
    {
        if (this.targetUnit == null)
            reloadMovePoint(unit, targetUnit);

        var point = getPoint();
        var field = battleObject.edge!.moveRect;
        foeCount++;
        return unit.getMovePosition(config.posType switch
        {
            ShapePositionType.randomY => new Vector2(
                field.Center.X + point.X * (int)curAroundType, field.Center.Y + FC.GetRandom(-field.Height / 2, field.Height / 2)),
            ShapePositionType.center => field.Center,
            _ => new Vector2(basePos.X + point.X * (int)curAroundType, point.Y),
        });
    }

    /// <summary>Where a foe appears that was on the field before. When all foes have had their turn, the places change.</summary>
    public Vector2 getRefreshPoint(HealthUnit unit, HealthUnit targetUnit)
    {
        if (foes.Count > 0 && foeCount >= foes.Count)
        {
            pointCount++;
            if (pointCount >= config.resetCount)
                resetPoint();
            reloadPoint();
            foeCount = 0;
        }

        return getMovePoint(unit, targetUnit);
    }

    /// <summary>Draws from a bag that is filled again when it is empty, so that every entry has its turn.</summary>
    private static T? Draw<T>(List<T> bag, List<T> all)
    {
        if (bag.Count == 0)
            bag.AddRange(all);
        return bag.Count == 0 ? default : bag.getRandomOneByRemove();
    }

    private void reloadMovePoint(HealthUnit unit, HealthUnit targetUnit)
    {
        this.targetUnit = targetUnit;
        basePos = targetUnit.footCenter;
        switch (config.posType)
        {
            case ShapePositionType.relative:
                MoveOntoField(unit);
                break;
            case ShapePositionType.balance:
                curAroundType = basePos.X < battleObject.edge!.moveRect.Center.X ? FoeAroundType.Right : FoeAroundType.Left;
                break;
            case ShapePositionType.noFoeSide:
                curAroundType = MostAreRight() ? FoeAroundType.Left : FoeAroundType.Right;
                break;
            case ShapePositionType.moreFoeSide:
                curAroundType = MostAreRight() ? FoeAroundType.Right : FoeAroundType.Left;
                break;
        }
    }

    private void MoveOntoField(HealthUnit unit)
    {
        var correction = Vector2.Zero;
        foreach (var point in points)
        {
            var wanted = new Vector2(basePos.X + point.X, point.Y);
            var change = unit.getMovePosition(wanted) - wanted;
            if (change.LengthSquared() > correction.LengthSquared())
                correction = change;
        }

        for (var i = 0; i < points.Count; i++)
            points[i] += correction;
    }

    private bool MostAreRight()
    {
        var right = 0;
        foreach (var enemy in unitMgr.activeEnemies())
        {
            if (enemy is Foe foe && foe.ins is not { isGroupCtrl: true })
                right += foe.footCenter.X > basePos.X ? 1 : -1;
        }

        return right > 0;
    }

    private void Clear()
    {
        foes.Clear();
        pointConfigs.Clear();
        curPointConfigs.Clear();
    }
}
