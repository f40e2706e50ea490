namespace Game.Battle;

/// <summary>The directions of foes' dashes and rolls.</summary>
internal static class FoeBursts
{
    /// <summary>The direction to the foe's target, of length 1.</summary>
    public static Vector2 AtTarget(Foe foe) => Foe.Heading(foe.footCenter, (foe.targetUnit ?? foe).footCenter);

    /// <summary>
    /// The direction away from the foe's target. A foe with a wall behind it is cornered, and goes past the target instead.
    /// </summary>
    /// <param name="room">Distance that the foe needs behind it.</param>
    /// <param name="radian">A fixed direction, in place of the one away from the target.</param>
    public static (Vector2 Way, bool Cornered) Away(Foe foe, float room, float? radian = null)
    {
        var (x, field) = (foe.footCenter.X, foe.battleObject.edge.moveRect);
        var way = radian is { } own ? FloatConvert.toV2(own) : new Vector2(foe.targetUnit?.footCenter.X > x ? -1 : 1, 0);
        var cornered = (way.X < 0 ? x - field.X : field.Right - x) < room;
        return (cornered ? way with { X = -way.X } : way, cornered);
    }

    /// <summary>The direction of a leap backwards. A cornered foe turns round for it, so that it still leaps backwards.</summary>
    public static Vector2 TurnForBackStep(Foe foe, float room)
    {
        foe.resetDirection();
        var (way, cornered) = Away(foe, room);
        if (cornered)
            foe.updateScaleX(-way.X);
        return way;
    }

    /// <summary>A random diagonal direction to one side, up or down.</summary>
    public static float Slant(bool toTheLeft) => (toTheLeft ? 3 : 1) * MathF.PI / 4 * (FloatConvert.toCCRandomMINUS11(1) > 0 ? 1 : -1);
}
