/*
 * Runs two timed series of bolts, one started by the wind-up and one by the strike event. Bolts of
 * the second are collected in a list, and the attack ends once none is active.
 */
namespace Game.Battle;

/// <summary>
/// From the wind-up on, bolts fall on the hero. With the strike, a second series begins at places ahead of the foe.
/// </summary>
public sealed class Foe56Attack4 : DashVolleyAttack
{
    private readonly List<Bullet> _bullets = [];

    public new Foe56Attack4Config config => (Foe56Attack4Config)base.config;

    public override void runPrepareAction()
    {
        // Bolts of an earlier run must not delay the end of this one.
        _bullets.Clear();
        base.runPrepareAction();
        Perform(AttackStep.Series(config.bulletConfig.Count, config.interval1, createBullet1));
    }

    /// <summary>
    /// Three places with a cycle of 2 give 6 bolts; a cycle of 0 still gives one round.
    /// </summary>
    public override void eventAtkTrigger() =>
        Perform(AttackStep.Series(config.pos.Count * Math.Max(config.cycle, 1), config.interval2, createBullet2));

    public override void runStayOverAction() => Perform(Close());

    private void createBullet1(int index) =>
        PutFacing(config.bulletConfig[index]!, Shots.TargetWithin(config.range / 2), towardsFoe: false);

    private void createBullet2(int index)
    {
        var place = enemy.footCenter + config.pos.Cycled(index) * new Vector2(-Shots.Side, 1);
        if (PutFacing(config.bullet1Config!, place, towardsFoe: false) is { } bolt)
            _bullets.Add(bolt);
    }

    private IEnumerable<AttackStep> Close()
    {
        yield return HoldWhile(() => _bullets.Exists(static bolt => bolt.active));
        status = FoeAttackStatus.Over;
    }
}
