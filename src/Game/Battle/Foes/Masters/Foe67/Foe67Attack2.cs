namespace Game.Battle;

/// <summary>The sweeper's wife first dashes or steps back to a place on her side of the hero.</summary>
public sealed class Foe67Attack2 : Foe67Attack1
{
    /// <summary>
    /// Seconds of a move without any length. One as long as <see cref="FullWay"/> takes the configured <c>stayTime</c>.
    /// </summary>
    private const float ShortestStay = 0.17f;

    private const float FullWay = 7;

    private Vector2 targetPos;
    private float _moveSpeed;

    public new Foe67Attack2Config config => (Foe67Attack2Config)base.config;

    protected override float ShortBy => 1.5f;

    protected override bool MovesByTime => true;

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        if (_moveSpeed > 0)
            enemy.updateLinearVelocity(_moveSpeed, targetPos);
    }

    protected override void Begin() => Perform(TakePlace());

    private IEnumerable<AttackStep> TakePlace()
    {
        if (config.pos.Count > 0 && !config.forbiddenBlink)
        {
            targetPos = enemy.getMovePosition(Shots.TargetFoot + config.pos.Picked(config.select, 0) * new Vector2(Shots.Side, 1));
            var way = targetPos - enemy.footCenter;
            (_moveSpeed, enemy.timeScaleRate) = (way.Length() / config.moveTime, 1);
            enemy.resetDirection();
            _ = enemy.direction * way.X > 0 ? enemy.playDashAnime() : enemy.playBackAnime();
            yield return way.Length() / FullWay * (config.stayTime - ShortestStay) + ShortestStay;
        }

        _moveSpeed = 0;
        enemy.resetDirection();
        base.Begin();
    }
}
