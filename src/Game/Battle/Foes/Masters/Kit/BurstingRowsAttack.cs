namespace Game.Battle;

/// <summary>The sweeper sweeps, and rows of leaf heaps burst around the hero.</summary>
public class BurstingRowsAttack : Foe66Attack
{
    public new BurstingRowsConfig config => (BurstingRowsConfig)base.config;

    public override void prepare()
    {
        _atkCount = WithExtraStrikes(config.bulletGroup.count);
        base.prepare();
    }

    public override void runPrepareAction() =>
        Perform(Ceremony("atk5", Shots.Groups(config.bulletGroup, _atkCount, config.bulletConfig, turns: true)));

    public override void eventAtkTrigger() { }
}
