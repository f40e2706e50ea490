namespace Game.Battle;

/// <summary>Keeps a foe at a distance: tells whether it is too near or too far, and when it has backed away far enough.</summary>
public sealed class FoeRelativeDistance(Foe enemy)
{
    /// <summary>A foe within this much of its distance stands still.</summary>
    private const float RangeOffset = 0.5f;

    private Vector2 awayBeginPos;
    private float awayDistance;

    public Vector2 awayEndPos { get; private set; }

    public bool awayOver => Vector2.Distance(enemy.footCenter, awayBeginPos) >= awayDistance;

    /// <param name="moreOffset">How much farther away the foe may stand.</param>
    /// <param name="lessOffset">How much nearer the foe may stand.</param>
    public FoeRelativeType getRelativeType(Unit target, float range, float moreOffset, float lessOffset)
    {
        var distance = Vector2.Distance(target.footCenter, enemy.footCenter);
        return distance > range + moreOffset ? FoeRelativeType.More
            : distance < range - lessOffset ? FoeRelativeType.Less
            : FoeRelativeType.None;
    }

    /// <summary>
    /// What a foe does next. A movement begins later than it ends, so that the foe doesn't switch back and forth at the limit.
    /// </summary>
    /// <param name="now">What the foe does now.</param>
    /// <param name="stays">The foe never backs away.</param>
    public FoeRelativeType Next(FoeRelativeType now, Unit target, float range, bool stays)
    {
        if (now == FoeRelativeType.Less && awayOver)
            return FoeRelativeType.More;

        var next = getRelativeType(
            target, range, now == FoeRelativeType.More ? 0 : RangeOffset, now == FoeRelativeType.Less ? 0 : RangeOffset);
        return stays && next == FoeRelativeType.Less ? FoeRelativeType.None : next;
    }

    /// <summary>Starts to back away to a place. A foe that faces the place walks there.</summary>
    public void beginAway(Vector2 to)
    {
        AimAway(to);
        if ((to.X - awayBeginPos.X) * enemy.scaleX > 0)
            enemy.playWalkAnime();
        else
            enemy.playAwayAnime();
    }

    /// <summary>The same, without a change of animation.</summary>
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
