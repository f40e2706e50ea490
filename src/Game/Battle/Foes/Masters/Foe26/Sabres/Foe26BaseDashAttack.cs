namespace Game.Battle;

/// <summary>The escort chief dashes to a place beside the hero before he strikes.</summary>
public abstract class Foe26BaseDashAttack : FoeBombAttack
{
    /// <summary>
    /// A dash of this length takes <c>stayTime</c> seconds; one without any length takes <see cref="ShortestDash"/> seconds.
    /// </summary>
    private const float UsualDistance = 7;
    private const float ShortestDash = 0.17f;

    private Vector2 targetPos;
    private float _moveSpeed;

    public new Foe26Attack4Config config => (Foe26Attack4Config)base.config;

    protected override bool MovesByTime => true;

    public override void prepare() => Perform(Steps());

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(_moveSpeed, targetPos);

    protected abstract IEnumerable<AttackStep> Steps();

    /// <param name="offset">Where the dash ends, counted from the target's feet.</param>
    protected IEnumerable<AttackStep> Dash(Vector2 offset)
    {
        targetPos = enemy.getMovePosition(Shots.TargetFoot + offset);
        var distance = Vector2.Distance(enemy.footCenter, targetPos);
        _moveSpeed = distance / config.moveTime;
        enemy.timeScaleRate = 1;
        enemy.playDashAnime();
        yield return distance / UsualDistance * (config.stayTime - ShortestDash) + ShortestDash;

        // The ground is marked from where the foe stops, so this waits for the end of the movement.
        yield return AttackStep.Until(() => _moveObject!.baseStatus == FoeAttackMoveStatus.None, config.moveTime);
    }

    /// <returns>Seconds that the wind-up takes.</returns>
    protected float WindUpAhead(string anime, float seconds, float warningTime)
    {
        enemy.resetDirection();
        BeginWindUp();
        enemy.disableHitFlyByState = true;
        WarnAhead(warningTime, attackRange);
        return Play(anime, seconds);
    }

    protected IEnumerable<AttackStep> Strike(string anime)
    {
        resetHurtId();
        GameSoundManager.playSFX("MonsterAttack", 1);
        var length = Play(anime);
        yield return config.atkTime > 0 && !attackCountOver ? config.atkTime : length;
        _currentCount++;
        enemy.disableHitFlyByState = false;
    }
}
