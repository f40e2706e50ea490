/*
 * Lets callers convert points with a scene object or a component in hand, without fetching the
 * transform themselves. Each method takes the Transform of its argument and leaves the calculation
 * to the TransformConvert method of the same name. The argument must not be null, since its
 * Transform is read first.
 */
namespace Game.Core;

/// <summary>Converts points between the world and the space of a scene object or a component's object.</summary>
public static class GameObjectConvert
{
    public static Vector2 convertToNodeSpace(SceneObject go, float x, float y) =>
        TransformConvert.convertToNodeSpace(go.Transform, x, y);

    public static Vector2 convertToNodeSpace(Component go, float x, float y) =>
        TransformConvert.convertToNodeSpace(go.Transform, x, y);

    /// <summary>
    /// A Vector3 argument selects the version that keeps three coordinates; the overloads with
    /// separate x and y return a Vector2.
    /// </summary>
    public static Vector3 convertToNodeSpace(SceneObject go, Vector3 point) =>
        TransformConvert.convertToNodeSpace(go.Transform, point);

    public static Vector3 convertToNodeSpace(Component go, Vector3 point) =>
        TransformConvert.convertToNodeSpace(go.Transform, point);

    public static Vector2 convertToWorldSpace(SceneObject go, float x, float y) =>
        TransformConvert.convertToWorldSpace(go.Transform, x, y);

    public static Vector2 convertToWorldSpace(Component go, float x, float y) =>
        TransformConvert.convertToWorldSpace(go.Transform, x, y);

    public static Vector3 convertToWorldSpace(SceneObject go, Vector3 point) =>
        TransformConvert.convertToWorldSpace(go.Transform, point);

    public static Vector3 convertToWorldSpace(Component go, Vector3 point) =>
        TransformConvert.convertToWorldSpace(go.Transform, point);
}
