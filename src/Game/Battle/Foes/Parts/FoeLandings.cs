namespace Game.Battle;

/// <summary>Where a foe that jumps or walks off ends up.</summary>
internal static class FoeLandings
{
    public static float MiddleY(Foe foe) => foe.battleObject.edge.moveRect.Center.Y;

    /// <summary>1 when the foe stands right of the other one, else -1.</summary>
    public static int SideOf(Foe foe, Unit other) => foe.footCenter.X > other.footCenter.X ? 1 : -1;

    /// <summary>A place beside the other unit, on the foe's own side unless the field ends there.</summary>
    public static Vector2 Beside(Foe foe, Unit other, float range) => OnSide(foe, other, range, SideOf(foe, other));

    /// <summary>The same, but a foe that is nearer than <paramref name="range"/> lands on the other side of the unit.</summary>
    public static Vector2 Away(Foe foe, Unit other, float range)
    {
        var near = MathF.Abs(foe.footCenter.X - other.footCenter.X) < range;
        return OnSide(foe, other, range, near ? -SideOf(foe, other) : SideOf(foe, other));
    }

    /// <param name="type">One of <see cref="FoeMovePosType"/>, except for <c>targetPos</c> and <c>preparePos</c>.</param>
    public static Vector2 ByType(Foe foe, string type, float range)
    {
        var hero = foe.battleObject.hero;
        var target = foe.targetUnit ?? hero;
        switch (type)
        {
            case FoeMovePosType.shape when foe.ins.shapeObj is { } shape:
                return shape.getRefreshPoint(foe, target);
            case FoeMovePosType.follow when foe.mainFoe is { active: true } leader:
                return foe.getMovePosition(new Vector2(hero.footCenter.X + range * SideOf(leader, hero), foe.targetVec.Y));
            case FoeMovePosType.away or FoeMovePosType.follow or FoeMovePosType.shape:
                return Away(foe, hero, range);
            case FoeMovePosType.opposite:
                foe.relativeVec = foe.relativeVec with { X = -foe.relativeVec.X };
                return new Vector2(target.footCenter.X + (foe.relativeVec.X > 0 ? range : -range), foe.relativeVec.Y);
            default:
                return Vector2.Zero;
        }
    }

    /// <summary>One of these offsets at random; zero for an empty list.</summary>
    public static Vector2 AnyOf(List<Vector2> offsets) => offsets.Count == 0 ? Vector2.Zero : offsets.getRandomOne();

    /// <summary>Puts the foe there, as near as the ground allows, and turns it to its target.</summary>
    public static void Land(Foe foe, Vector2 place)
    {
        foe.movePosition(place);
        foe.resetDirection();
    }

    private static Vector2 OnSide(Foe foe, Unit other, float range, int side)
    {
        var place = new Vector2(other.footCenter.X + range * side, MiddleY(foe));
        return foe.getMovePosition(place) == place ? place : place with { X = other.footCenter.X - range * side };
    }
}
