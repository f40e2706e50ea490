namespace Game.Battle;

/// <summary>The lady of the mud lobs lumps of mud, and comes up under one of them when it bursts.</summary>
public sealed class Foe90Attack10 : Foe90BaseDigAttack
{
    /// <summary>With more seconds than this, the foe first digs away from the hero for half of the time.</summary>
    private const float ShortDig = 1;

    public new Foe90Attack10Config config => (Foe90Attack10Config)base.config;

    public override void eventAtkTrigger() => enemyData.addCooldownIndex();

    protected override IEnumerable<AttackStep> Burrow()
    {
        yield return GoUnder();
        var lumps = config.bulletConfig.Select((con, index) =>
        {
            var way = FoeShots.Lob(con!, Shots.Hand, enemy.footCenter + config.pos[index] * new Vector2(enemy.direction, 1));
            Shots.Fly(con!, Shots.Hand, way);
            return (Fuse: con!.warningTime, Place: way.targetVec);
        }).ToList();
        var (fuse, place) = config.digTime > 0 ? lumps.FirstOrDefault(lump => lump.Fuse == config.digTime, lumps[0]) : lumps.getRandomOne();
        var seconds = config.digTime > 0 ? config.digTime : fuse;
        if (seconds > ShortDig)
            yield return Dig.Tunnel(enemy.getAwayTargetPos(attackTarget ?? enemy, config.moveRange, resetDirection: false), seconds /= 2);
        yield return Dig.Tunnel(place, seconds);
        yield return Dig.Surface();
        status = FoeAttackStatus.Over;
    }
}
