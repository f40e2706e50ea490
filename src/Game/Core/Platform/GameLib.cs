namespace Game.Core;

public static class GameLib
{
    /// <summary>Geometry for the reach of attacks: lines, circles, rectangles and polygons.</summary>
    public static class GeometryHelper
    {
        /// <summary>Whether two line segments cross or touch. Parallel ones never do, even where they overlap.</summary>
        public static bool intersectLineLine(Vector2 a1, Vector2 a2, Vector2 b1, Vector2 b2)
        {
            var (a, b, between) = (a2 - a1, b2 - b1, a1 - b1);
            var d = Cross(a, b);
            return d != 0 && IsWithin(Cross(b, between) / d) && IsWithin(Cross(a, between) / d);
        }

        /// <summary>Whether a line segment enters a circle. One that only touches its edge does not.</summary>
        public static bool intersectCircleLine(Vector2 a1, Vector2 a2, Vector2 c, float r)
        {
            var way = a2 - a1;
            var a = way.LengthSquared();
            var b = 2 * Vector2.Dot(way, a1 - c);
            var delta = b * b - 4 * a * (Vector2.DistanceSquared(a1, c) - r * r);
            if (delta <= 0)
                return false;

            // Where the infinite line enters and leaves the circle, as fractions of the segment.
            var enters = (-b - MathF.Sqrt(delta)) / (2 * a);
            var leaves = (-b + MathF.Sqrt(delta)) / (2 * a);
            return enters <= 1 && leaves >= 0;
        }

        /// <summary>Whether a line segment crosses the rectangle's edge. One that lies wholly inside does not.</summary>
        public static bool intersectLineRectangle(Vector2 a1, Vector2 a2, Rect rect)
        {
            var (low, high) = (rect.Position, rect.Position + rect.Size);
            var (topLeft, bottomRight) = (new Vector2(low.X, high.Y), new Vector2(high.X, low.Y));
            return intersectLineLine(a1, a2, topLeft, high)
                || intersectLineLine(a1, a2, high, bottomRight)
                || intersectLineLine(a1, a2, bottomRight, low)
                || intersectLineLine(a1, a2, low, topLeft);
        }

        /// <summary>Whether a point lies in a polygon.</summary>
        public static bool testPoint(Vector2 point, IReadOnlyList<Vector2> polygon)
        {
            var inside = false;
            for (var i = 0; i < polygon.Count; i++)
            {
                var (to, from) = (polygon[i], polygon[i == 0 ? polygon.Count - 1 : i - 1]);
                if (point.Y < from.Y != point.Y < to.Y
                    && point.X < to.X + (point.Y - to.Y) * (from.X - to.X) / (from.Y - to.Y))
                    inside = !inside;
            }
            return inside;
        }

        /// <summary>Whether a point lies on the segment from a to b.</summary>
        public static bool testPoint(Vector3 point, Vector3 a, Vector3 b)
        {
            var (way, whole) = (point - a, b - a);
            var along = Vector3.Dot(way, whole);
            return FloatConvert.isAbsZero(Vector3.Cross(way, whole).Length()) && along >= 0 && along <= whole.LengthSquared();
        }

        /// <summary>
        /// The point at which a ray enters a rectangle, or leaves it if it starts inside. A ray along an axis is tested in both directions.
        /// </summary>
        public static bool rayCast(Vector2 pos, Vector2 direction, Rect rect, out Vector2 intersection)
        {
            intersection = default;
            var (isUpright, isLevel) = (direction.X == 0, direction.Y == 0);
            if (isUpright && isLevel)
                return false;

            var x = Sides(rect.X, rect.Width, pos.X, direction.X);
            var y = Sides(rect.Y, rect.Height, pos.Y, direction.Y);
            float t;
            if (isUpright)
            {
                if (pos.X < rect.X || pos.X > rect.X + rect.Width)
                    return false;
                t = y.IsBetween ? y.Far : y.Near;
            }
            else if (isLevel)
            {
                if (pos.Y < rect.Y || pos.Y > rect.Y + rect.Height)
                    return false;
                t = x.IsBetween ? x.Far : x.Near;
            }
            else
            {
                var (near, far) = (MathF.Max(x.Near, y.Near), MathF.Min(x.Far, y.Far));
                if (far < 0 || far < near)
                    return false;
                t = x.IsBetween && y.IsBetween ? far : near;
            }

            intersection = pos + direction * t;
            return true;
        }

        public static float rayCast(Vector3 point, SceneObject go) => 0;

        /// <summary>The distance from a point to the edge of a rectangle, on the way to its centre.</summary>
        public static float distanceTowardCenterFromPoint(Vector2 point, Rect rect)
        {
            var direction = Vector2Convert.Normalized(rect.Center - point);
            return rayCast(point, direction, rect, out var edge) ? Vector2.Distance(point, edge) : 0;
        }

        private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

        private static bool IsWithin(float share) => share is >= 0 and <= 1;

        /// <summary>When a ray passes the two sides across one axis, and whether it starts between them.</summary>
        private static (float Near, float Far, bool IsBetween) Sides(float side, float width, float from, float speed)
        {
            var (one, other) = ((side - from) / speed, (side + width - from) / speed);
            return (MathF.Min(one, other), MathF.Max(one, other), one * other < 0);
        }
    }
}
