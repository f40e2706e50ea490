namespace Game.Battle;

/// <summary>
/// Before its attack, the foe dashes from the distance that it keeps to the one from which it strikes: nearer, or farther away.
/// </summary>
public class FoeFastMove : FoeBaseBurstMove
{
    public FoeFastMoveConfig moveConfig => (FoeFastMoveConfig)config;
    public FoeFastMoveStatus status { get; private set; }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status == FoeFastMoveStatus.None || !Clock.Passed(dt))
            return;

        enemy.resetDirection();
        status = FoeFastMoveStatus.None;
        baseStatus = FoeRelativeMoveStatus.Attack;
    }

    public override void WillExit(State? next, bool disposed)
    {
        status = FoeFastMoveStatus.None;
        base.WillExit(next, disposed);
    }

    public override void runAttackPrepareAction()
    {
        if (range > enemyData.attackRange)
        {
            status = FoeFastMoveStatus.Prepare;
            DashAtTarget(moveConfig.fastSpeed);
        }
        else if (range < enemyData.attackRange)
        {
            status = FoeFastMoveStatus.Away;
            var (way, cornered) = FoeBursts.Away(enemy, range);
            Burst(moveConfig.fastSpeed * way, cornered ? enemy.playDashAnime() : enemy.playBackAnime());
        }
        else
        {
            base.runAttackPrepareAction();
        }
    }
}

public enum FoeFastMoveStatus
{
    None,

    /// <summary>The foe dashes to its target.</summary>
    Prepare,

    /// <summary>The foe dashes away from its target.</summary>
    Away = 3,
}
