namespace Game.Core;

partial class Vector2Convert
{
    public static Vector2 normalVector(Vector2 vec)
    {
        var along = Normalized(vec);
        return new Vector2(-along.Y, along.X);
    }

    /// <summary>The intersection of two infinite lines, each given by two points. It is not finite for parallel lines.</summary>
    public static Vector2 lineIntersection(Vector2 p1, Vector2 p2, Vector2 p3, Vector2 p4)
    {
        var t = ((p1.Y - p3.Y) * (p4.X - p3.X) - (p1.X - p3.X) * (p4.Y - p3.Y))
            / ((p2.X - p1.X) * (p4.Y - p3.Y) - (p2.Y - p1.Y) * (p4.X - p3.X));
        return p1 + (p2 - p1) * t;
    }
}
