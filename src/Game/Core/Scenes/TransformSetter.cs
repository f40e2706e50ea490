/*
 * Writes the local values of a Transform, either as a whole vector or as one component with the
 * others kept.
 */
namespace Game.Core;

/// <summary>Sets position, scale and rotation relative to the parent.</summary>
public static class TransformSetter
{
    public static void setXY(Transform tf, float x, float y) => setPosition(tf, x, y);

    /// <summary>
    /// Replaces z too: without a z argument, as from setXY, it becomes 0.
    /// </summary>
    public static void setPosition(Transform tf, float x, float y, float z = 0) => tf.LocalPosition = new Vector3(x, y, z);

    public static void setScale(Transform tf, float s) => setScale(tf, s, s);

    /// <summary>
    /// Replaces all three factors, so setScale(tf, 2) gives (2, 2, 0).
    /// </summary>
    public static void setScale(Transform tf, float x, float y, float z = 0) => tf.LocalScale = new Vector3(x, y, z);

    public static void setScaleX(Transform tf, float x) => tf.LocalScale = tf.LocalScale with { X = x };

    public static void setScaleY(Transform tf, float y) => tf.LocalScale = tf.LocalScale with { Y = y };

    public static void setRotation(Transform tf, float degrees) => tf.LocalRotation = degrees;

    /// <summary>
    /// LocalRotation holds degrees, hence the conversion.
    /// </summary>
    public static void setRadian(Transform tf, float radian) => tf.LocalRotation = FloatConvert.toAngle(radian);
}
