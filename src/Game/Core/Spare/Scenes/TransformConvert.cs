namespace Game.Core;

/// <summary>Converts points between the world and the space of a transform. Depth stays unchanged.</summary>
public static class TransformConvert
{
    public static Vector2 convertToNodeSpace(Transform tf, float x, float y) => tf.PointToLocal(new Vector2(x, y));

    public static Vector3 convertToNodeSpace(Transform tf, Vector3 point) =>
        new(convertToNodeSpace(tf, point.X, point.Y), point.Z);

    public static Vector2 convertToWorldSpace(Transform tf, float x, float y) => tf.PointToWorld(new Vector2(x, y));

    public static Vector3 convertToWorldSpace(Transform tf, Vector3 point) =>
        new(convertToWorldSpace(tf, point.X, point.Y), point.Z);
}
