using Engine.Collision;

namespace Game.Battle;

/// <summary>Places around the hero for which foes head, so that they don't all come along one line.</summary>
public partial class Hero
{
    private const int PathsOfASide = 4;
    private const float Spread = 30;
    private const int FoesOnAPath = 3;

    /// <summary>Foes within this distance of the hero step aside, in metres.</summary>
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

    /// <param name="angle">The middle direction, in degrees.</param>
    /// <param name="turnAngle">The greatest angle to both sides of it, in degrees.</param>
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

    /// <summary>Assigns an approaching foe to the best place.</summary>
    /// <param name="currPathObj">The foe's place so far.</param>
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

    /// <summary>
    /// The nearest free place on the foe's side. If there is none, the place with the fewest foes, on the side that has fewer.
    /// </summary>
    public TrackPathObject getTrackPathObj(Vector2 xy1, Vector2 xy2, List<TrackPathObject> os1, List<TrackPathObject> os2)
    {
        var free = os1.Where(static path => path.trackUnits.Count == 0).MinBy(path => Vector2.DistanceSquared(xy1, xy2 + path.offset));
        if (free != null)
            return free;

        var side = os1.Sum(static path => path.trackUnits.Count) < os2.Sum(static path => path.trackUnits.Count) ? os1 : os2;
        return side.MinBy(static path => path.trackUnits.Count)!;
    }
}
