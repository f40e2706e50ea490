namespace Game.Battle;

/// <summary>
/// Two places are marked. Mud bursts out of one; the lady of the mud zigzags between them, and comes out of the other.
/// </summary>
public sealed class Foe90Attack11 : Foe90BaseDigAttack
{
    /// <summary>The height above and below the field's middle at which the foe turns.</summary>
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
