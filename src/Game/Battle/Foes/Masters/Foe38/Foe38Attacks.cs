namespace Game.Battle;

/// <summary>The boy rolls up to the hero in his jar, strikes, and rolls back.</summary>
public class Foe38Attack1 : FoeFixedAttack
{
    /// <summary>The highest speed of a roll, as a multiple of the configured one.</summary>
    protected const float Haste = 1.5f;

    private Action<float>? roll;

    public new Foe38Attack1Config config => (Foe38Attack1Config)base.config;

    protected Vector2 _startPos { get; private set; }

    public override void prepare() => Perform(RollIn());

    public override void runStayOverAction()
    {
        if (attackCountOver)
            Perform(RollOut());
        else
            status = FoeAttackStatus.Prepare;
    }

    public override void FoeMoveObject_UpdateStay(float dt) => roll?.Invoke(dt);

    /// <returns>Moves the foe by one step on its way back.</returns>
    protected virtual Action<float> WayOut()
    {
        var radian = Vector2Convert.radian(enemy.footCenter, _startPos);
        return _ => enemy.updateLinearVelocity(config.rollSpeed, radian);
    }

    private IEnumerable<AttackStep> RollIn()
    {
        enemy.removeLinearVelocity();
        _startPos = enemy.footCenter;
        var way = Shots.TargetFoot + config.pos.getRandomOne() * new Vector2(Shots.Side, 1) - _startPos;
        var velocity = way.Length() > 1e-5f
            ? Vector2.Normalize(way) * Math.Min(way.Length() / config.moveTime, Haste * config.rollSpeed)
            : default;
        roll = dt => enemy.updatePosition(velocity * dt, attackTarget, dt, ignoreTarget: true);
        yield return enemy.playRoll1Anime();
        roll = null;
        enemy.resetDirection();
        status = FoeAttackStatus.Prepare;
    }

    private IEnumerable<AttackStep> RollOut()
    {
        LeavePhase();
        enemy.removeLinearVelocity();
        roll = WayOut();
        yield return enemy.playRoll2Anime();
        status = FoeAttackStatus.Over;
    }
}

/// <summary>
/// A boy with a master rolls away to the master's other side, farther each time. Without a master he rolls back.
/// </summary>
public sealed class Foe38Attack2 : Foe38Attack1
{
    private const float Farther = 2;

    public new Foe38Attack2Config config => (Foe38Attack2Config)base.config;

    protected override Action<float> WayOut()
    {
        if (enemy.mainFoe is not { } master)
            return base.WayOut();

        var (x, step) = (enemy.avatarOffset.X, master.ins.moveRange + Farther);
        enemy.avatarOffset = enemy.avatarOffset with { X = -x + (x > 0 ? -step : step) };
        var way = Math.Max(config.moveRange, Vector2.Distance(enemy.footCenter, Place()));
        var speed = Math.Clamp(way / config.moveTime, config.rollSpeed, Haste * config.rollSpeed);
        return _ => enemy.updateLinearVelocity(speed, Place());

        Vector2 Place() => enemy.getMovePosition(master.footCenter + enemy.avatarOffset);
    }
}
