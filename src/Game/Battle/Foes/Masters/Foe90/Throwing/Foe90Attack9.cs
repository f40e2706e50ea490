namespace Game.Battle;

/// <summary>The lady of the mud lobs a series of lumps ahead of her. The next strike begins a new series.</summary>
public sealed class Foe90Attack9 : Foe90BaseThrow
{
    private AttackRoutine? series;

    public new Foe90Attack9Config config => (Foe90Attack9Config)base.config;

    protected override void Throw()
    {
        series?.Stop();
        if (config.bulletConfig.Count == 0)
            return;

        var lumps = config.bulletConfig.InDrawnOrder(config.seq);
        series = Perform(AttackStep.Series(lumps.Count, config.interval, index =>
            Shots.Lob(lumps[index]!, enemy.footCenter + config.pos.Cycled(index) * new Vector2(enemy.direction, 1))));
    }
}
