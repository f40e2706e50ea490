namespace Game.Core;

/// <summary>Reads position, scale and rotation relative to the parent.</summary>
public static partial class TransformGetter
{
    public static Vector2 getXY(Transform tf) => new(tf.LocalPosition.X, tf.LocalPosition.Y);
}
