namespace Game.Battle;

/// <summary>One dash to the place beside the target at which a foe wants to stand.</summary>
public sealed class FoeBlinkDash(Foe enemy)
{
    private const float TopSpeed = 40;

    /// <summary>The foe doesn't dash over shorter distances.</summary>
    private const float ShortestWay = 3;

    private readonly PhaseClock timer = new();
    private Vector2 targetPos;
    private float _moveSpeed;

    public bool Runs { get; private set; }

    /// <returns>Whether it dashes.</returns>
    public bool Start(float range, float moveTime)
    {
        if (enemy.targetUnit is not { footCenter: var target })
            return false;

        var startPos = enemy.footCenter;
        var offset = new Vector2(startPos.X < target.X ? -range : range, 0);
        targetPos = enemy.getMovePosition(target + offset);
        if (Vector2.DistanceSquared(targetPos, target + offset) >= 1e-10f)
            targetPos = enemy.getMovePosition(target - offset);

        var distance = Vector2.Distance(startPos, targetPos);
        if (distance < ShortestWay)
            return false;

        _moveSpeed = Math.Min(distance / moveTime, TopSpeed);
        enemy.resetDirection();
        timer.Start(enemy.isFaceRight == targetPos.X > startPos.X ? enemy.playDashAnime() : enemy.playBackAnime());
        return Runs = true;
    }

    public void Steer() => enemy.updateLinearVelocity(_moveSpeed, targetPos, fixAngle: false);

    /// <returns>Whether it has arrived just now.</returns>
    public bool Arrives(float dt)
    {
        if (!Runs || !timer.Passed(dt))
            return false;

        Stop();
        return true;
    }

    public void Stop() => Runs = false;
}
