namespace Game.Battle;

/// <summary>The porter vanishes, and his shades charge in his place. He comes back when the last shade is gone.</summary>
public sealed class Foe104Attack1 : FoeBlinkAttack
{
    public new Foe104Attack1Config config => (Foe104Attack1Config)base.config;

    public override void prepare() => Perform(SendShades());

    private IEnumerable<AttackStep> SendShades()
    {
        yield return Blink.Vanish(config.disappearTime, config.disappearAni);
        yield return AttackStep.Series(config.bulletConfig.Count, config.interval, createBullet);
        yield return AttackStep.Until(() => !Shots.Out.Any(), float.MaxValue);
        Blink.MoveBesideTarget();
        yield return Blink.Appear();
        status = FoeAttackStatus.Over;
    }

    private void createBullet(int index) => Shots.Put(config.bulletConfig[index]!, Shots.TargetFoot + config.pos[index], data =>
    {
        data.targetUnit = attackTarget;
        data.followWarning = config.followWarning;
    });
}
