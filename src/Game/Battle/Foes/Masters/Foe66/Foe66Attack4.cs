namespace Game.Battle;

/// <summary>The sweeper sweeps, and rows of leaf heaps burst around the hero.</summary>
public class Foe66Attack4 : Foe66Attack
{
    public new Foe66Attack4Config config => (Foe66Attack4Config)base.config;

    public override void prepare()
    {
        _atkCount = WithExtraStrikes(config.bulletGroup.count);
        base.prepare();
    }

    public override void runPrepareAction() =>
        Perform(Ceremony("atk5", Shots.Groups(config.bulletGroup, _atkCount, config.bulletConfig, turns: true)));

    public override void eventAtkTrigger() { }
}
