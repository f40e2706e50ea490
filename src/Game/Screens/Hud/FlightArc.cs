namespace Game.Screens;

/// <summary>The shorter way round a circle from one point to another.</summary>
public readonly record struct FlightArc(Vector2 arcCenter, float radius, float startRadian, float deltaRadian)
{
    /// <summary>Bent to one side or the other, by luck. The further off the middle of the circle, the flatter the way.</summary>
    /// <param name="offset">From the straight way to that middle, in lengths of the way.</param>
    /// <param name="spread">So much more or less.</param>
    public static FlightArc Between(Vector2 from, Vector2 to, float offset, float spread)
    {
        var side = IntConvert.toCCRandomIndex(2) == 1 ? 1 : -1;
        var (way, middle) = (to - from, (from + to) / 2);
        var center = middle + new Vector2(way.Y, -way.X) * side * (offset + FloatConvert.toCCRandomMINUS11(spread));
        var start = AngleOf(from - center);
        return new(center, Vector2.Distance(from, center), start, MathF.IEEERemainder(2 * (AngleOf(middle - center) - start), MathF.Tau));
    }

    /// <param name="share">0 at its start, 1 and more at its end.</param>
    public Vector2 At(float share)
    {
        var (sin, cos) = MathF.SinCos(startRadian + Math.Min(share, 1) * deltaRadian);
        return arcCenter + radius * new Vector2(cos, sin);
    }

    private static float AngleOf(Vector2 direction) => MathF.Atan2(direction.Y, direction.X);
}
