namespace Game.Battle;

/// <summary>
/// The foe dashes to a few places around its target, and nothing can hit it while it moves. Then the phases of the attack begin.
/// The skeleton's animation "dash" must have the events "atk.move.start" and "atk.move.stop".
/// </summary>
public class DashVolleyAttack : FoeAttack
{
    /// <summary>The largest angle above or below the target at which a dash ends, in radians.</summary>
    private const float Scatter = MathF.PI / 6;

    private Vector2 _targetPos;
    private float _moveSpeed;

    public new DashVolleyConfig config => (DashVolleyConfig)base.config;

    protected virtual bool LeavesTrail => true;

    protected override bool KeepsFacing => false;

    protected override bool MovesByTime => true;

    public override void prepare()
    {
        if (canAtkNow)
            base.prepare();
        else
            Perform(DashVolley());
    }

    public override void atkMoveStart()
    {
        BeOutOfReach(true);
        base.atkMoveStart();
    }

    public override void atkMoveStop()
    {
        base.atkMoveStop();
        BeOutOfReach(false);
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(_moveSpeed, _targetPos, fixAngle: _moveSpeed > 0);

    /// <returns>The number of strikes, sometimes with the configured extra ones.</returns>
    protected int WithExtraStrikes(int count) => count + (config.extraAtk?.Roll() ?? 0);

    /// <summary>Puts a bullet that faces from the target to the foe, or the other way.</summary>
    protected Bullet? PutFacing(BulletConfig con, Vector2 place, bool towardsFoe)
    {
        var bullet = Shots.Put(con, place);
        bullet?.fixAngle(Shots.Side < 0 == towardsFoe ? MathF.PI : 0);
        return bullet;
    }

    /// <summary>
    /// Replaces the phases: plays the animation "name-1", then "name-2" in a loop while the steps run, then "name-3".
    /// </summary>
    protected IEnumerable<AttackStep> Ceremony(string name, IEnumerable<AttackStep> deed)
    {
        BeginWindUp();
        LeavePhase();
        enemy.disableHitFlyByState = true;
        yield return Play($"{name}-1");
        resetHurtId();
        enemy.playAnime($"{name}-2", true);
        yield return AttackStep.Of(deed);
        yield return Play($"{name}-3");
        status = FoeAttackStatus.Over;
    }

    private IEnumerable<AttackStep> DashVolley()
    {
        enemy.removeLinearVelocity();
        enemy.timeScaleRate = 1;
        var count = config.moveCount + (config.extraMove?.Roll() ?? 0);
        for (var index = 0; index < count && attackTarget is { } target; index++)
        {
            yield return Dash(target, index);
            _moveSpeed = 0; // otherwise the strike's own step would lead back to the goal of the dash
            if (index + 1 == count)
                break;

            enemy.resetDirection();
            enemy.playHoldAnime();
            yield return config.interval;
        }

        enemy.resetDirection();
        status = FoeAttackStatus.Prepare;
    }

    /// <returns>Seconds that the dash takes.</returns>
    private float Dash(HealthUnit target, int index)
    {
        var radian = FloatConvert.toCCRandomMINUS11(Scatter);
        if (config.direction.Cycled(index) < 0)
            radian = radian < 0 ? -(radian + MathF.PI) : MathF.PI - radian;
        _targetPos = enemy.getMoveTargetPos(target, config.moveRange.AtOrLast(enemyData.attackCount), radian);

        var way = _targetPos - enemy.footCenter;
        var rate = config.speedRate * (index < config.moveCount ? 1 : config.extraMove!.speedRate);
        var length = enemy.playDashAnime();
        _moveSpeed = way.Length() / config.moveTime * rate;
        enemy.timeScaleRate = rate;
        if (LeavesTrail)
            FoeEffects.Streak(enemy, enemy.footCenter, _targetPos, sa?.timeScale ?? 1);
        return (config.stayTime > 0 ? config.stayTime : length) / rate;
    }
}
