namespace Game.Core;

public static class Algorithm
{
    /// <summary>
    /// The angle in degrees at which something must be thrown to pass through the target. There are two: the flat throw
    /// and, with <paramref name="useHigherCurve"/>, the steep one. For a target out of reach it is the throw that comes nearest.
    /// </summary>
    public static float getAngleToPointByPara(
        Vector2 sourcePos, Vector2 targetPos, float speed, float gravity, bool useHigherCurve = false)
    {
        var way = targetPos - sourcePos;
        if (way.X == 0 || gravity == 0)
            return (FloatConvert.toAngle(MathF.Atan2(way.Y, way.X)) + 360) % 360;

        var k = way.X * gravity / (2 * speed * speed);
        var discriminant = 1 - 4 * k * (way.Y / way.X + k);
        var root = discriminant < 0 ? 0 : MathF.Sqrt(discriminant);
        var angle = FloatConvert.toAngle(MathF.Atan((useHigherCurve ? 1 + root : 1 - root) / (2 * k)));
        if (way.X < 0)
            angle += 180; // the arc tangent only knows directions to the right
        return (angle + 360) % 360;
    }
}
