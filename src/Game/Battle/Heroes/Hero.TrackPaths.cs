using Engine.Collision;

namespace Game.Battle;

/// <summary>Places around him that foes make for, so that they don't all come on one line.</summary>
public partial class Hero
{
    private const int PathsOfASide = 4;
    private const float Spread = 30;
    private const int FoesOnAPath = 3;

    /// <summary>Foes who stand so close to him step aside.</summary>
    private const float Elbows = 1.1f;

    private PathAgent? obstacle;

    public List<TrackPathObject> leftPathObjs { get; private set; } = [];

    public List<TrackPathObject> rightPathObjs { get; private set; } = [];

    public virtual void startPath()
    {
        leftPathObjs = [];
        rightPathObjs = [];
        addTrackPathObjs(180, PathsOfASide, Spread, leftPathObjs);
        addTrackPathObjs(0, PathsOfASide, Spread, rightPathObjs);
        obstacle = node.go.Add<PathAgent>();
        obstacle.Radius = Elbows;
        obstacle.CanMove = false;
    }

    public virtual void stopPath()
    {
        leftPathObjs.Clear();
        rightPathObjs.Clear();
        if (obstacle is { Destroyed: false })
            obstacle.Owner.Remove(obstacle);
        obstacle = null;
    }

    /// <param name="angle">The middle, in degrees.</param>
    /// <param name="turnAngle">So far they lie to both sides of it.</param>
    public void addTrackPathObjs(float angle, int count, float turnAngle, List<TrackPathObject> list)
    {
        for (var i = 0; i < count; i++)
        {
            var radian = FloatConvert.toRadian(angle - turnAngle + 2 * turnAngle / count * i);
            list.Add(new TrackPathObject
            {
                radian = radian,
                offset = new Vector2(MathF.Cos(radian), MathF.Sin(radian)) * size.X,
                max = FoesOnAPath,
            });
        }
    }

    /// <summary>The best place for a foe that comes up.</summary>
    /// <param name="currPathObj">The one that it has.</param>
    public TrackPathObject addTrackPathTarget(Unit unit, TrackPathObject? currPathObj)
    {
        var fromLeft = unit.footCenter.X < footCenter.X;
        var (own, other) = fromLeft ? (leftPathObjs, rightPathObjs) : (rightPathObjs, leftPathObjs);
        var path = getTrackPathObj(unit.footCenter, footCenter, own, other);
        if (path == currPathObj)
            return path;

        currPathObj?.trackUnits.Remove(unit);
        path.trackUnits.Add(unit);
        return path;
    }

    /// <summary>The nearest free one on the own side; else the one with the fewest foes, on the side with fewer.</summary>
    public TrackPathObject getTrackPathObj(Vector2 xy1, Vector2 xy2, List<TrackPathObject> os1, List<TrackPathObject> os2)
    {
        var free = os1.Where(static path => path.trackUnits.Count == 0).MinBy(path => Vector2.DistanceSquared(xy1, xy2 + path.offset));
        if (free != null)
            return free;

        var side = os1.Sum(static path => path.trackUnits.Count) < os2.Sum(static path => path.trackUnits.Count) ? os1 : os2;
        return side.MinBy(static path => path.trackUnits.Count)!;
    }
}
