namespace Game.Battle;

/// <summary>One shot marks whole lines from the captain's feet; along each, the arrows come down one after the other.</summary>
public class Foe19Attack8 : FoeAttack
{
    private AttackRoutine? lines;

    public new Foe19Attack8Config config => (Foe19Attack8Config)base.config;

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        lines?.Stop();
        lines = Perform(Lines());
    }

    public override void runStayOverAction() => enemy.playHoldAnime();

    public override void updateStayOverAction(float dt)
    {
        if (lines is not { IsRunning: true })
            status = FoeAttackStatus.Over;
    }

    /// <summary>The bullets of one line. Its shots take them in turn.</summary>
    protected virtual List<BulletConfig?> ArrowsOfLine() => [config.bulletConfig.getRandomOne()];

    private IEnumerable<AttackStep> Lines()
    {
        foreach (var line in config.bulletGroup.Draw(config.bulletGroup.count))
        {
            var arrows = ArrowsOfLine();
            for (var i = 0; i < line.pos.Count; i++)
            {
                var (con, later) = (arrows.Cycled(i)!, line.interval * i);
                var place = enemy.footCenter + line.pos[i] * new Vector2(Shots.Side, 1);
                Shots.Put(con, place, data => data.warningTime = con.warningTime + later);
            }

            yield return line.interval * line.pos.Count + config.bulletGroup.interval;
        }
    }
}

/// <summary>As <see cref="Foe19Attack8"/>, but the kind of arrow changes along a line.</summary>
public sealed class Foe19Attack11 : Foe19Attack8
{
    protected override List<BulletConfig?> ArrowsOfLine() => config.bulletConfig;
}
