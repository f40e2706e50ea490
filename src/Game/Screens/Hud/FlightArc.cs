namespace Game.Screens;

/// <summary>A circular arc from one point to another, along the shorter way.</summary>
public readonly record struct FlightArc(Vector2 arcCenter, float radius, float startRadian, float deltaRadian)
{
    /// <summary>An arc to a random side. The larger the offset of the circle's centre, the flatter the arc.</summary>
    /// <param name="offset">Distance of the centre from the straight line, as a multiple of the line's length.</param>
    /// <param name="spread">Random deviation of the offset.</param>
    public static FlightArc Between(Vector2 from, Vector2 to, float offset, float spread)
    {
        var side = IntConvert.toCCRandomIndex(2) == 1 ? 1 : -1;
        var (way, middle) = (to - from, (from + to) / 2);
        var center = middle + new Vector2(way.Y, -way.X) * side * (offset + FloatConvert.toCCRandomMINUS11(spread));
        var start = AngleOf(from - center);
        return new(center, Vector2.Distance(from, center), start, MathF.IEEERemainder(2 * (AngleOf(middle - center) - start), MathF.Tau));
    }

    /// <param name="share">0 at the start, 1 and more at the end.</param>
    public Vector2 At(float share)
    {
        var (sin, cos) = MathF.SinCos(startRadian + Math.Min(share, 1) * deltaRadian);
        return arcCenter + radius * new Vector2(cos, sin);
    }

    private static float AngleOf(Vector2 direction) => MathF.Atan2(direction.Y, direction.X);
}
