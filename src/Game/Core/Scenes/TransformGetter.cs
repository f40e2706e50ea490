namespace Game.Core;

/// <summary>Where a thing is, how large and how far turned, relative to what it hangs on.</summary>
public static class TransformGetter
{
    public static Vector2 getXY(Transform tf) => new(tf.LocalPosition.X, tf.LocalPosition.Y);

    /// <summary>The place in the world.</summary>
    public static Vector2 getGlobalXY(Transform tf) => tf.Position;

    public static Vector3 getPosition(Transform tf) => tf.LocalPosition;

    public static Vector3 getScale(Transform tf) => tf.LocalScale;

    public static float getScaleX(Transform tf) => tf.LocalScale.X;

    public static float getScaleY(Transform tf) => tf.LocalScale.Y;

    public static float getRotation(Transform tf) => tf.LocalRotation;

    public static float getRadian(Transform tf) => FloatConvert.toRadian(tf.LocalRotation);
}
