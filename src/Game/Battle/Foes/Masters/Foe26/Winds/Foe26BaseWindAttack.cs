namespace Game.Battle;

/// <summary>The escort chief winds up, lets whirlwinds loose at angles drawn from a pool, and catches himself.</summary>
public abstract class Foe26BaseWindAttack : FoeBaseAttack
{
    /// <summary>The width of the ground around him that is dangerous.</summary>
    protected const float DangerWidth = 6;

    /// <summary>Degrees that have not been drawn yet.</summary>
    protected List<float> _angle { get; } = [];

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _angle.Clear();
        resetHurtId();
        enemy.removeLinearVelocity();
        enemy.isCounter = true;
        Perform(Whole());
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
        {
            enemy.removeLinearVelocity();
            warningObject.hideWarning();
        }

        base.WillExit(next, disposed);
    }

    protected abstract IEnumerable<AttackStep> Steps();

    /// <returns>Seconds that it takes; none for a figure that can't.</returns>
    protected float WindUp() =>
        HasPrepareAnime ? Play(enemy.attackPrepareAnime(config), config.prepareTime) + Math.Max(config.waitingTime, 0) : 0;

    /// <summary>Takes an angle out of the pool, and mirrors it towards the target. An empty pool gives straight ahead.</summary>
    protected float DrawRadian()
    {
        var radian = FloatConvert.toRadian(_angle.getRandomOneByRemove());
        return enemy.footCenter.X < Shots.TargetFoot.X ? radian : (radian > 0 ? MathF.PI : -MathF.PI) - radian;
    }

    protected void createBullet(BulletConfig con, float seconds, bool ignoreEdgeCollid = false) => Shots.Fly(
        con, enemy.footCenter,
        new LocusData
        {
            speed = con.speed, moveTime = seconds, targetUnit = attackTarget, startRadian = DrawRadian(),
            ignoreEdgeCollid =
            ignoreEdgeCollid,
        });

    private IEnumerable<AttackStep> Whole()
    {
        yield return AttackStep.Of(Steps());
        yield return Play("atk6-3");
        stateOver();
    }
}
