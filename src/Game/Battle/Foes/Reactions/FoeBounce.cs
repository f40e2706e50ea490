namespace Game.Battle;

/// <summary>Changes the direction of a foe that runs straight ahead when it touches a wall of the field.</summary>
public sealed class FoeBounce(Foe enemy)
{
    /// <summary>Seconds within which several touches count as one.</summary>
    private const float ContactDelay = 0.1f;

    private float curContactDelay = ContactDelay;

    /// <summary>
    /// The nearest direction on the same side that is between 30 and 60 degrees from straight up or down, so that whoever takes it bounces
    /// through the whole field.
    /// </summary>
    public static float Slanted(float radian)
    {
        var upright = radian > 0 ? FC.PI_2 : -FC.PI_2;
        var slant = Math.Clamp(MathF.Abs(radian - upright), FC.PI_6, FC.PI_3);
        return radian > upright ? upright + slant : upright - slant;
    }

    public void Update(float dt) => curContactDelay += dt;

    /// <param name="radian">The foe's direction so far.</param>
    /// <returns>The new direction; null when the foe goes on as before.</returns>
    public float? Off(Contact2D contact, float radian)
    {
        if (contact is not { colliderName: Lowercase.LandBody, otherColliderName: Lowercase.Body } || curContactDelay < ContactDelay)
            return null;

        curContactDelay = 0;
        return Edge.Reflect(enemy.footCenter, radian);
    }
}
