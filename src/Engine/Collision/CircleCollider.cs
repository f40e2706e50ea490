/*
 * Rebuilds the collider's piece through SetCircle whenever the radius changes; zero or less leaves
 * none.
 */
namespace Engine.Collision;

public sealed class CircleCollider : Collider
{
    private float radius;

    public float Radius
    {
        get => radius;
        set
        {
            if (radius == value)
                return;

            radius = value;
            SetCircle(value);
        }
    }
}
