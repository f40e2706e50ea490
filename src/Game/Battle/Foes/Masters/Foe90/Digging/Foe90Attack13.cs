namespace Game.Battle;

/// <summary>A member of the mud lady's family digs its way to its place beside her.</summary>
public sealed class Foe90Attack13 : Foe90BaseDigAttack
{
    /// <summary>The largest random offset from the place, and the distance at which the foe counts as arrived.</summary>
    private const float Slack = 0.5f;

    public new Foe90Attack13Config config => (Foe90Attack13Config)base.config;

    public override bool IsHarmful => false;

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();

    protected override IEnumerable<AttackStep> Burrow()
    {
        var offset = new Vector2(FloatConvert.toCCRandomMINUS11(Slack), FloatConvert.toCCRandomMINUS11(Slack));
        yield return GoUnder();
        yield return Dig.Steer(config.digTime, dt =>
        {
            var place = enemy.mainFoe is { } head ? head.footCenter + enemy.avatarOffset + offset : enemy.footCenter;
            if (Vector2.Distance(place, enemy.footCenter) >= Slack)
                Approach(place, config.moveSpeed * dt);
        });
        yield return Dig.Surface();
        status = FoeAttackStatus.Over;
    }
}
