/*
 * Gives scene objects and components the same set of transform readings. Each method passes the
 * Transform of its argument to the TransformGetter method of the same name, so a change to how a
 * value is worked out belongs there. Nothing is stored here, and the argument must not be null.
 */
namespace Game.Core;

/// <summary>Reads position, scale and rotation of a scene object or a component's object.</summary>
public static class GameObjectGetter
{
    public static Vector3 getPosition(SceneObject go) => TransformGetter.getPosition(go.Transform);

    public static Vector3 getPosition(Component go) => TransformGetter.getPosition(go.Transform);

    public static Vector3 getScale(SceneObject go) => TransformGetter.getScale(go.Transform);

    public static Vector3 getScale(Component go) => TransformGetter.getScale(go.Transform);

    public static float getScaleX(SceneObject go) => TransformGetter.getScaleX(go.Transform);

    public static float getScaleX(Component go) => TransformGetter.getScaleX(go.Transform);

    public static float getScaleY(SceneObject go) => TransformGetter.getScaleY(go.Transform);

    public static float getScaleY(Component go) => TransformGetter.getScaleY(go.Transform);

    /// <summary>
    /// Rotation and radian are separate readings; pair this one with GameObjectSetter.setRotation,
    /// whose argument is in degrees, and getRadian with setRadian.
    /// </summary>
    public static float getRotation(SceneObject go) => TransformGetter.getRotation(go.Transform);

    public static float getRotation(Component go) => TransformGetter.getRotation(go.Transform);

    public static float getRadian(SceneObject go) => TransformGetter.getRadian(go.Transform);

    public static float getRadian(Component go) => TransformGetter.getRadian(go.Transform);
}
