/*
 * Writes transform values for callers that hold a scene object or a component. Each method passes
 * the argument's Transform and the numbers on to the TransformSetter method of the same name,
 * without checking or changing them. The object must not be null.
 */
namespace Game.Core;

/// <summary>Sets position, scale and rotation of a scene object or a component's object.</summary>
public static class GameObjectSetter
{
    /// <summary>
    /// Leaving out z passes 0, not the present depth, so a caller that needs another depth has to
    /// give it.
    /// </summary>
    public static void setPosition(SceneObject go, float x, float y, float z = 0) =>
        TransformSetter.setPosition(go.Transform, x, y, z);

    public static void setPosition(Component go, float x, float y, float z = 0) =>
        TransformSetter.setPosition(go.Transform, x, y, z);

    /// <summary>
    /// One number selects this uniform version, which passes no separate z. Two numbers select the
    /// overload with x, y and z, where an omitted z is passed as 0.
    /// </summary>
    public static void setScale(SceneObject go, float s) => TransformSetter.setScale(go.Transform, s);

    public static void setScale(Component go, float s) => TransformSetter.setScale(go.Transform, s);

    public static void setScale(SceneObject go, float x, float y, float z = 0) => TransformSetter.setScale(go.Transform, x, y, z);

    public static void setScale(Component go, float x, float y, float z = 0) => TransformSetter.setScale(go.Transform, x, y, z);

    public static void setScaleX(SceneObject go, float x) => TransformSetter.setScaleX(go.Transform, x);

    public static void setScaleX(Component go, float x) => TransformSetter.setScaleX(go.Transform, x);

    public static void setScaleY(SceneObject go, float y) => TransformSetter.setScaleY(go.Transform, y);

    public static void setScaleY(Component go, float y) => TransformSetter.setScaleY(go.Transform, y);

    /// <summary>
    /// Takes degrees; setRadian takes the angle in radians.
    /// </summary>
    public static void setRotation(SceneObject go, float degrees) => TransformSetter.setRotation(go.Transform, degrees);

    public static void setRotation(Component go, float degrees) => TransformSetter.setRotation(go.Transform, degrees);

    public static void setRadian(SceneObject go, float radian) => TransformSetter.setRadian(go.Transform, radian);

    public static void setRadian(Component go, float radian) => TransformSetter.setRadian(go.Transform, radian);
}
