namespace Game.Battle;

/// <summary>One strike calls a group of bolts down around the hero. The foe waits until the last bolt is gone.</summary>
public class BoltGroupAttack : DashVolleyAttack
{
    /// <summary>How far above or below its place a bolt may land.</summary>
    private const float MostScatter = 2;

    public new BoltGroupConfig config => (BoltGroupConfig)base.config;

    protected virtual string ClosingAnime => "atkover1";

    public override void runStayOverAction() => Perform(Close());

    public override void eventAtkTrigger()
    {
        var free = config.pos.ToList();
        createBullet(Shots.TargetFoot, _ => free.getRandomOneByRemove());
    }

    /// <param name="offsetOf">Returns the offset for each bolt of the group, by its index.</param>
    protected void createBullet(Vector2 middle, Func<int, Vector2> offsetOf)
    {
        foreach (var (index, con) in config.bulletConfig.InDrawnOrder(config.seq).Index())
        {
            var offset = offsetOf(index);
            offset.Y += FloatConvert.toCCRandomMINUS11(Math.Min(offset.X, MostScatter));
            PutFacing(con!, enemy.getMovePosition(middle + offset), towardsFoe: true);
        }
    }

    private IEnumerable<AttackStep> Close()
    {
        yield return Play(ClosingAnime);
        yield return HoldWhile(() => Shots.Out.Any());
        status = FoeAttackStatus.Over;
    }
}
