using System.Numerics;

namespace Game.Battle.Foes;

/// <summary>Keeps a foe at a distance: whether it is too near or too far, and how far it has backed away.</summary>
public sealed class FoeRelativeDistance(Foe enemy)
{
    private Vector2 awayBeginPos;
    private float awayDistance;

    public Vector2 awayEndPos { get; private set; }

    public bool awayOver => Vector2.Distance(enemy.footCenter, awayBeginPos) >= awayDistance;

    /// <param name="moreOffset">So much farther it may stand.</param>
    /// <param name="lessOffset">So much nearer.</param>
    public FoeRelativeType getRelativeType(Unit target, float range, float moreOffset, float lessOffset)
    {
        var distance = Vector2.Distance(target.footCenter, enemy.footCenter);
        return distance > range + moreOffset ? FoeRelativeType.More
            : distance < range - lessOffset ? FoeRelativeType.Less
            : FoeRelativeType.None;
    }

    /// <summary>Backs away to that place, or walks when the foe looks there.</summary>
    public void beginAway(Vector2 to)
    {
        awayBeginPos = enemy.footCenter;
        awayEndPos = to;
        awayDistance = Vector2.Distance(awayBeginPos, to);
        if ((to.X - awayBeginPos.X) * enemy.scaleX > 0)
            enemy.playWalkAnime();
        else
            enemy.playAwayAnime();
    }
}

/// <summary>How far a foe is from its target, by the distance that it keeps.</summary>
public enum FoeRelativeType
{
    None,
    More,
    Less,
}
