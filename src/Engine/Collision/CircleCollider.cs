using System.Numerics;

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
            Reshaped();
        }
    }

    // A circle stays a circle: on an object that is stretched one way it grows by the larger factor.
    private protected override void Fit(Fixtures fixtures, Matrix3x2 toBody) => fixtures.SetCircle(
        toBody.Translation,
        radius * MathF.Max(new Vector2(toBody.M11, toBody.M12).Length(), new Vector2(toBody.M21, toBody.M22).Length()));
}
