/*
 * Reads single values of a Transform. Here getGlobalXY takes the world position, while the other
 * getters return local values.
 */
namespace Game.Core;

partial class TransformGetter
{
    /// <summary>The position in the world.</summary>
    public static Vector2 getGlobalXY(Transform tf) => tf.Position;

    public static Vector3 getPosition(Transform tf) => tf.LocalPosition;

    public static Vector3 getScale(Transform tf) => tf.LocalScale;

    public static float getScaleX(Transform tf) => tf.LocalScale.X;

    public static float getScaleY(Transform tf) => tf.LocalScale.Y;

    public static float getRotation(Transform tf) => tf.LocalRotation;

    /// <summary>
    /// Passes the local rotation through FloatConvert.toRadian; getRotation returns it unconverted.
    /// </summary>
    public static float getRadian(Transform tf) => FloatConvert.toRadian(tf.LocalRotation);
}
