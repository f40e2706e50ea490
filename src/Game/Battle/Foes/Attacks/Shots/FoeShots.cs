namespace Game.Battle;

/// <summary>Where the shots of foes go, and by which way.</summary>
public static class FoeShots
{
    /// <summary>The least width of an arc.</summary>
    private const float ShortestLob = 1;

    /// <summary>Distance from the middle of the first group to that of the last.</summary>
    public static float SpanOf(BulletConfig con) => (con.bulletGroupCount - 1) * con.bulletGroupInterval;

    /// <summary>The x of each shot of each group, from left to right.</summary>
    public static IEnumerable<float> Spread(BulletConfig con, float middle)
    {
        for (var group = 0; group < con.bulletGroupCount; group++)
        {
            var center = middle - SpanOf(con) / 2 + group * con.bulletGroupInterval;
            for (var shot = 0; shot < con.bulletCount; shot++)
                yield return center + (shot - (con.bulletCount - 1) / 2f) * con.bulletInterval;
        }
    }

    /// <summary>A straight way to a place, where the shot ends.</summary>
    public static LocusData Line(BulletConfig con, Vector2 from, Vector2 to) => new()
    {
        targetVec = to,
        targetRange = Vector2.Distance(from, to),
        speed = con.speed,
        radian = from == to ? 0 : Vector2Convert.radian(to - from),
        deleteType = BulletDeleteType.rearchTarget,
    };

    /// <summary>An arc of the bullet's <c>height</c>, which ends the bullet's <c>offset</c> short of a place.</summary>
    public static LocusData Lob(BulletConfig con, Vector2 from, Vector2 to)
    {
        var way = new LocusData { speed = con.speed, startVec = from, deleteType = BulletDeleteType.rearchTarget };
        var end = Vector2.Distance(from, to) > way.moveRange ? from + Vector2.Normalize(to - from) * way.moveRange : to;
        end.X += from.X > to.X ? con.offset : -con.offset;
        if (MathF.Abs(end.X - from.X) < ShortestLob)
            end.X = from.X + (from.X < end.X ? ShortestLob : -ShortestLob);

        way.targetVec = end;
        way.vertex = new Vector2((from.X + end.X) / 2, from.Y + con.height);
        way.moveTime = Vector2.Distance(from, end) / con.speed;
        return way;
    }
}
