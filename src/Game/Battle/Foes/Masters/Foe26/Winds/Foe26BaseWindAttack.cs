namespace Game.Battle;

/// <summary>The escort chief winds up, sends out whirlwinds at random angles from a list, and comes to a stop.</summary>
public abstract class Foe26BaseWindAttack : FoeBaseAttack
{
    /// <summary>Width of the dangerous ground around the foe.</summary>
    protected const float DangerWidth = 6;

    /// <summary>Angles, in degrees, that haven't been drawn yet.</summary>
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

    /// <returns>Seconds that the wind-up takes; 0 when the skeleton has no animation for it.</returns>
    protected float WindUp() =>
        HasPrepareAnime ? Play(enemy.attackPrepareAnime(config), config.prepareTime) + Math.Max(config.waitingTime, 0) : 0;

    /// <summary>
    /// Removes a random angle from the list, and mirrors it towards the target. An empty list gives straight ahead.
    /// </summary>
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
