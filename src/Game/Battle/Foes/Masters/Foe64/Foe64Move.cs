namespace Game.Battle;

/// <summary>The clerk's walk. Each of his attacks, in turn, has a distance of its own at which he stops and attacks.</summary>
public sealed class Foe64Move : FoeMove
{
    public override float triggerAttackRange => range;

    public override void changeRangeAction(FoeRangeConfig? con, int count) => range = config.range.Cycled(enemyData.attackCount);
}
