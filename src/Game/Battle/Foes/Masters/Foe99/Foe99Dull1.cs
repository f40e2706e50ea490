/*
 * Adds a series of lobbed shells to the leap back. runBackStayAction starts the routine, Update
 * advances it, and DidEnter stops whatever an earlier use left running.
 */
namespace Game.Battle;

/// <summary>After too many hits in his pause, the cracker maker leaps back and lobs shells along his way.</summary>
public sealed class Foe99Dull1 : FoeBackDull
{
    private readonly AttackRoutine shells = new();

    public new Foe99Dull1Config config => (Foe99Dull1Config)base.config!;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.disableHitFlyByState = true;
        shells.Stop();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        shells.Update(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.disableHitFlyByState = false;
        base.WillExit(next, disposed);
    }

    public override void runBackStayAction()
    {
        base.runBackStayAction();
        // A repeated call doesn't restart a series in progress, and without a bulletConfig the foe
        // only leaps.
        if (!shells.IsRunning && config.bulletConfig is { } con)
            shells.Start(AttackStep.Of(MineTheWay(con)));
    }

    private IEnumerable<AttackStep> MineTheWay(BulletConfig con)
    {
        var place = enemy.footCenter;
        for (var shell = 1; ; shell++)
        {
            // Read anew for each shell, because the foe may have moved since the last one.
            var hand = enemyNode.getShootPos(enemy.parentNode);
            var data = createBulletInstance(con, hand, config.attackRate);
            data.locus = FoeShots.Lob(con, hand, place);
            enemy.createBullet(data);
            // Checked after the throw, so at least one shell flies and no wait follows the last.
            if (shell >= config.bulletCount)
                yield break;

            // From x 10 with direction 1 and gap 3, the shells land at 10, 7 and 4.
            place.X -= enemy.direction * config.gap;
            yield return config.interval;
        }
    }
}
