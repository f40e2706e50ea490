namespace Game.Battle;

/// <summary>Keeps a foe at a distance: whether it is too near or too far, and how far it has backed away.</summary>
public sealed class FoeRelativeDistance(Foe enemy)
{
    /// <summary>Within so much of its distance the foe stands still.</summary>
    private const float RangeOffset = 0.5f;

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

    /// <summary>What a foe does next. It is slower to begin something than to end it, so that it doesn't fidget at the limit.</summary>
    /// <param name="now">What it does now.</param>
    /// <param name="stays">It never backs away.</param>
    public FoeRelativeType Next(FoeRelativeType now, Unit target, float range, bool stays)
    {
        if (now == FoeRelativeType.Less && awayOver)
            return FoeRelativeType.More;

        var next = getRelativeType(
            target, range, now == FoeRelativeType.More ? 0 : RangeOffset, now == FoeRelativeType.Less ? 0 : RangeOffset);
        return stays && next == FoeRelativeType.Less ? FoeRelativeType.None : next;
    }

    /// <summary>Backs away to that place, or walks when the foe looks there.</summary>
    public void beginAway(Vector2 to)
    {
        AimAway(to);
        if ((to.X - awayBeginPos.X) * enemy.scaleX > 0)
            enemy.playWalkAnime();
        else
            enemy.playAwayAnime();
    }

    /// <summary>The same for a foe that keeps its animation.</summary>
    public void AimAway(Vector2 to) =>
        (awayBeginPos, awayEndPos, awayDistance) = (enemy.footCenter, to, Vector2.Distance(enemy.footCenter, to));
}

/// <summary>How far a foe is from its target, by the distance that it keeps: it stands, comes up, or backs away.</summary>
public enum FoeRelativeType
{
    None,
    More,
    Less,
}
