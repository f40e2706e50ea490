namespace Game.Battle;

/// <summary>Two spots are marked. Mud bursts out of one; she zigzags between them, and bursts out of the other.</summary>
public sealed class Foe90Attack11 : Foe90BaseDigAttack
{
    /// <summary>Her turns lie so high and so low on the field.</summary>
    private const float Swing = 2.5f;

    public new Foe90Attack11Config config => (Foe90Attack11Config)base.config;

    protected override IEnumerable<AttackStep> Burrow()
    {
        yield return GoUnder();
        var first = Shots.TargetFoot + config.pos.getRandomOne();
        var second = first + new Vector2(config.distance, 0);
        if (Vector2.DistanceSquared(enemy.getMovePosition(second), second) >= 1e-10f)
            second = first - new Vector2(config.distance, 0);
        var (mud, own) = IntConvert.toCCRandomIndex(2) == 0 ? (first, second) : (second, first);
        Shots.Put(config.bulletConfig!, mud, burst => burst.ani = Foe90Bullet.AnyLook());
        WarnAt(own, config.warningTime);
        for (var leg = 1; leg <= config.moveCount; leg++)
        {
            var turn = new Vector2((mud.X + own.X) / 2, leg % 2 == 1 ? Swing : -Swing);
            yield return Dig.Tunnel(leg < config.moveCount ? turn : own, config.warningTime / config.moveCount);
        }

        yield return Dig.Surface();
        status = FoeAttackStatus.Over;
    }
}
