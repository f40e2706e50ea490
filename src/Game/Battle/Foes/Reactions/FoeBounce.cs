namespace Game.Battle;

/// <summary>Turns a foe that runs straight ahead off the walls of the field.</summary>
public sealed class FoeBounce(Foe enemy)
{
    /// <summary>Two touches within so many seconds are one.</summary>
    private const float ContactDelay = 0.1f;

    private float curContactDelay = ContactDelay;

    public void Update(float dt) => curContactDelay += dt;

    /// <param name="radian">Where it ran.</param>
    /// <returns>Where it runs now; none when it goes on as before.</returns>
    public float? Off(Contact2D contact, float radian)
    {
        if (contact is not { colliderName: "landBody", otherColliderName: "body" } || curContactDelay < ContactDelay)
            return null;

        curContactDelay = 0;
        return Edge.Reflect(enemy.footCenter, radian);
    }
}
