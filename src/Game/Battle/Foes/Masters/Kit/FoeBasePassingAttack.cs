namespace Game.Battle;

/// <summary>
/// An attack during which the foe passes through other bodies. It counts for the foe's cooldown as soon as it begins.
/// </summary>
public abstract class FoeBasePassingAttack : FoeBaseAttack
{
    public override int atkRangeType => config.rangeType;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    public override bool needAddCooldownIndexByEnter => true;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.updateFixturesSensor(true);
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            enemy.resetFixturesSensor();
        base.WillExit(next, disposed);
    }
}
